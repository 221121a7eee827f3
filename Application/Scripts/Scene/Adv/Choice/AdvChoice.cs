using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>An answer, which in a training run shows the first two kinds of reward that it brings.</summary>
public sealed class AdvChoice : AdvChoiceBase
{
    [Field] SceneObject _read = null!;
    [Field] OskorColorSetController _icon1 = null!, _icon2 = null!;

    /// <summary>The kinds of reward in the order in which they get an icon: skill, red, blue, yellow, green, energy, mood.</summary>
    public static IEnumerable<int> RewardKinds(ChoiceRewardInfo reward) =>
        from kind in ((bool[])
        [
            reward.RewardChaoskill.Count > 0,
            .. ((CAttributeType[])[CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow, CAttributeType.Green])
                .Select(color => reward.RewardAttribute.Exists(value => value.AttributeType == color)),
            reward.RewardEnergy.Count > 0, reward.RewardMental.Count > 0,
        ]).Index()
        where kind.Item
        select kind.Index;

    public void ReadIconEnable(bool enable) => _read.SetActive(enable);

    /// <param name="choiceNum">from 1</param>
    public void ChangeIconImage(int choiceNum)
    {
        int?[] kinds = AdvView.Instance.GetChoiceReward(choiceNum) is { } reward ? [.. RewardKinds(reward)] : [];
        SetIcon(_icon1, kinds.ElementAtOrDefault(0));
        SetIcon(_icon2, kinds.ElementAtOrDefault(1));
    }

    static void SetIcon(OskorColorSetController icon, int? kind)
    {
        icon.Object.SetActive(kind != null);
        if (kind is { } colorSet) icon.applyingColorSetIndex = colorSet;
    }
}
