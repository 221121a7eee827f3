/*
 * Builds the reward text of a request by choosing a numbered text for its reward type and filling
 * it with that type's own values, followed by the colour gains. A type without a text, or one
 * whose reward data is absent, gives an empty line.
 */
namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>What a request brings, in one line.</summary>
public static class RequestRewardLine
{
    /// <summary>
    /// Section names are numbered texts that start here: Small gives "Others15", and the next
    /// section value "Others16".
    /// </summary>
    const int FirstSectionName = 15;

    /// <param name="correction">percent by which the colours are raised</param>
    public static string Of(IResearchRequest request, int correction)
    {
        var reward = request.RequestReward;
        (int Text, object[] Values) line = request.RewardType switch
        {
            ResearchRequestRewardType.OnlyAttribureValue => (4, []),
            ResearchRequestRewardType.SupportEpOccurrenceBonus => (8, [Section()]),
            ResearchRequestRewardType.PlaceLvUp when reward.RewardPlaceLvList is [var raise, ..] =>
                (10, [DomainModelManager.GetPlaceModel((long)raise.ResearchPlace)!.Name, raise.AddLv]),
            ResearchRequestRewardType.Chaoskill when reward.RewardChaoskill is { } skill => (12, [skill.SkillName, skill.ChaoskillLv, Section()]),
            ResearchRequestRewardType.BondUp when reward.RewardBondList is [var bond, ..] => (14, [bond.AddBond, bond.Num]),
            ResearchRequestRewardType.ChaoskillLvUp => (16, [reward.ChaoskillLvUpNum]),
            _ => (0, []),
        };
        // Zero also stands for a place or bond reward with an empty list, or a skill reward
        // without a skill, since those cases fail their guards and fall to the default.
        if (line.Text == 0) return "";
        // At most two colours are named, each raised by the correction: a gain of 50 at 20 percent
        // shows 50 + 50 * 20 / 100 = 60.
        var gains = reward.RewardAttribute.Take(2).SelectMany(gain =>
            new object[] { gain.AttributeType.EmotionName(), gain.Value + gain.Value * correction / 100 });
        // Each kind has two neighbouring texts, the second for more than one colour, so a bond
        // reward uses 14 or 15.
        var text = reward.RewardAttribute.Count > 1 ? line.Text + 1 : line.Text;
        return StringCategory.ResearchRequestRewardDetail.Text($"ResearchRequestRewardDetail{text}", [.. line.Values, .. gains]);

        string Section() => Name(FirstSectionName + (request.RewardSection - ResearchRequestRewardSection.Small));
    }

    static string Name(int number) => StringCategory.Others.Text($"Others{number}");
}
