/*
 * Joins a request with the player's values and keeps what the list needs from the two: chance,
 * whether it can be reserved or accepted, and the bits that filters test. The constructor and
 * Refresh compute these together, so they are only as recent as the last Refresh. Selection,
 * reservation and sprites are set from outside and survive a Refresh.
 */
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>One request as the list shows it.</summary>
public sealed class ResearchRequestListData
{
    /// <summary>
    /// A chance of exactly 10 still disables the request; 11 does not.
    /// </summary>
    const int HopelessChance = 10;

    /// <param name="isDisplayOnly">before a run: it has no chance and is never disabled</param>
    public ResearchRequestListData(IResearchRequest request, ResearchRequestListParamData player, bool isDisplayOnly)
    {
        // Must be set before Refresh, which reads it to decide whether a chance is computed at
        // all.
        IsDisplayOnly = isDisplayOnly;
        Refresh(request, player);
    }

    public IResearchRequest ResearchRequest { get; private set; } = null!;
    public Sprite? AreaLogo { get; set; }
    public Sprite? RequestIcon { get; set; }
    public bool IsDisplayOnly { get; }
    public bool IsSelected { get; set; }
    public bool IsReserve { get; set; }
    public bool IsDisabled { get; private set; }
    public bool IsEnableReserve { get; private set; }
    public bool IsEnableAccept { get; private set; }
    public int Probability { get; private set; }

    /// <summary>What it asks for: the main colour, then the lesser.</summary>
    public List<IAttributeValue> AttributeValues { get; private set; } = [];

    /// <summary>
    /// The filter flags place an enum value n at bit n - 1, to be tested against the bits chosen
    /// for the same category.
    /// </summary>
    public long FilterFlagClient => Bit((int)ResearchRequest.RequestType);
    /// <summary>
    /// A request that asks for two colours carries both bits, so a filter on either colour finds
    /// it. A colour asked at zero adds none.
    /// </summary>
    public long FilterFlagOrder =>
        AttributeValues.Where(static asked => asked.Value > 0).Aggregate(0L, static (all, asked) => all | Bit((int)asked.AttributeType));

    /// <summary>No filter names the bonus for support episodes.</summary>
    public long FilterFlagReward => ResearchRequest.RewardType switch
    {
        ResearchRequestRewardType.OnlyAttribureValue => Bit((int)FilterReward.Parameter),
        ResearchRequestRewardType.Chaoskill => Bit((int)FilterReward.SkillGet),
        ResearchRequestRewardType.PlaceLvUp => Bit((int)FilterReward.SpotLevel),
        ResearchRequestRewardType.ChaoskillLvUp => Bit((int)FilterReward.SkillLevelUp),
        ResearchRequestRewardType.BondUp => Bit((int)FilterReward.BondValue),
        _ => 0,
    };

    /// <summary>
    /// Outside display-only use, the player's AttributeValueSet must already be filled from a run,
    /// as the chance is computed from it.
    /// </summary>
    public void Refresh(IResearchRequest request, ResearchRequestListParamData player)
    {
        (ResearchRequest, AttributeValues) = (request, [request.Requirement.GetMainAttributeValue(), request.Requirement.GetSubAttributeValue()]);
        Probability = IsDisplayOnly ? 0 : request.GetSuccessProbability(player.AttributeValueSet!, player.Enegy, player.MentalType);
        // Also disabled once the request has been taken as often as it allows, whatever the
        // chance.
        IsDisabled = !IsDisplayOnly && (Probability <= HopelessChance || request.OrderCount >= request.OrderCountMax);
        // Reserving is for requests whose colours are not yet met. Accepting needs them met, so
        // the two are never enabled together.
        IsEnableReserve = !IsAccept(player.Red, player.Blue, player.Yellow, player.Green);
        IsEnableAccept = !IsEnableReserve && !IsDisabled;
    }

    public bool IsAccept(IAttributeValueSet values) => ResearchRequest.IsRequired(values);
    public bool IsAccept(int red, int blue, int yellow, int green) => ResearchRequest.IsRequired(red, blue, yellow, green);
    /// <summary>
    /// A colour the request does not name counts as zero, which hides its condition in the view.
    /// </summary>
    public int GetAttributeTargetValue(CAttributeType type) => AttributeValues.Find(asked => asked.AttributeType == type)?.Value ?? 0;

    /// <summary>
    /// Subtraction binds tighter than the shift: value 1 gives 1, value 3 gives 1 &lt;&lt; 2 = 4.
    /// </summary>
    static long Bit(int value) => 1L << value - 1;
}
