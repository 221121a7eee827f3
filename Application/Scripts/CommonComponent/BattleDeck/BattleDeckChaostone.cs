/*
 * Holds what a deck screen needs to know about one slot, whichever source its stone comes from.
 * The three Set methods first go through Reset and then through Fill, which copies the common
 * values and works out Total; a lent stone passes through SetLent on the way. Which of the three
 * numbers differs from -1 tells the source, and equality rests on those numbers together with the
 * lender's id. A slot can be filled again, so its values and its hash code last only until the
 * next Set or Reset.
 */
using Pelso.Rules.Battle;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>One slot of a deck: blank, or with a stone of the player, of the story or of another player.</summary>
public sealed class BattleDeckChaostone
{
    /// <summary>
    /// Stands in AttributeType while the slot is blank, since that property is a plain int and
    /// cannot be null.
    /// </summary>
    const int NoAttribute = int.MinValue;

    IAttributeValueSet _attributeValues = null!;

    public BattleDeckChaostone(ChaostoneModel? stone) => Set(stone);

    public long ChaostoneNo { get; private set; }
    public long RentalChaostoneId { get; private set; }
    public long FriendChaostoneNo { get; private set; }
    public long CardId { get; private set; }
    public bool IsBlank { get; private set; }
    public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> Chaoskills { get; private set; } = [];
    public int AttributeType { get; private set; }

    /// <summary>Null in a blank slot.</summary>
    public CharaModel CharaModel { get; private set; } = null!;

    public string IconPath { get; private set; } = "";
    public string Sd01Path { get; private set; } = "";
    public bool HasChaostoneMovie { get; private set; }
    public string ChaostoneCutInPath { get; private set; } = "";
    public CChaostoneRank ChaostoneRank { get; private set; }
    /// <summary>
    /// Set from outside once the picture is there. Reset clears it, so it has to be assigned again
    /// after the slot has been filled anew.
    /// </summary>
    public Sprite? Sprite { get; set; }

    /// <summary>The four colours together, raised by the affinity that the hero had when the stone was put in.</summary>
    public int Total { get; private set; }

    public bool IsFavo => SelfChaostoneModel?.IsFavorite ?? false;
    public bool IsLock => SelfChaostoneModel?.IsLock ?? false;
    public long FriendId => FriendChaostoneInfo?.UserId ?? -1;
    public bool IsFriend => FriendChaostoneInfo?.IsFollowed ?? false;
    public APIFriendChaostone.FriendChaostoneInfo? FriendChaostoneInfo { get; private set; }
    public ChaostoneModel? SelfChaostoneModel { get; private set; }
    public bool IsSpecialEffect { get; private set; }
    public int SpecialEffectValue { get; private set; }

    /// <summary>A blank slot counts as the player's.</summary>
    public bool IsSelfData => RentalChaostoneId == -1 && FriendChaostoneNo == -1;

    /// <summary>
    /// Gives four slots in the deck's order; a place without a stone becomes a blank slot, so an
    /// index into the list matches the place in the deck.
    /// </summary>
    public static List<BattleDeckChaostone> SlotsOf(BattleDeckModel deck) =>
        [new(deck.ChaostoneModel1), new(deck.ChaostoneModel2), new(deck.ChaostoneModel3), new(deck.ChaostoneModel4)];

    /// <summary>The value of one colour; of all four for anything that is no colour.</summary>
    public static int CalcValueWithDearness(ChaostoneModel stone, CAttributeType attribute) =>
        CalcValueWithDearness(IsColour(attribute)
            ? stone.AttributeValueSet.GetAttributeValue(attribute).Value : Sum(stone.AttributeValueSet), stone.CharaModel);

    /// <summary>
    /// For a whole stone the four colours are added first and the sum is raised once, here and in
    /// Total alike, so the two follow the same rounding.
    /// </summary>
    public static int CalcValueWithDearness(int value, CharaModel chara) => BattlePower.Raised(value, chara.DearnessLv);

    public void Set(ChaostoneModel? stone)
    {
        // Comes first so that a lender's number, a sprite or an event effect of the stone before
        // does not stay with the new one. With null the slot is left blank.
        Reset();
        if (stone == null) return;
        (ChaostoneNo, SelfChaostoneModel, IconPath, Sd01Path) = (stone.ChaostoneNo, stone, stone.GetChaostone01Path(), stone.CardModel.GetSD01Path());
        Fill(stone.CardId, stone.CharaModel, stone.AttributeType, stone.Rank, stone.AcquiredChaoskillList, stone.AttributeValueSet);
        SetChaostoneCutInPath(stone.HasChaostoneMovie, stone.GetChaostone05Path, stone.GetChaostone08Path);
    }

    public void Set(APIFriendChaostone.RentalChaostoneInfo stone)
    {
        SetLent(stone);
        // Only after SetLent, whose Reset puts this number back to -1.
        RentalChaostoneId = stone.StoryChaostoneId;
    }

    /// <param name="skills">from the stone's details</param>
    public void Set(APIFriendChaostone.FriendChaostoneInfo stone, IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> skills)
    {
        // Fill takes the skills that the stone itself carries; the line after it replaces them
        // with those from the details, so the order matters.
        SetLent(stone);
        (FriendChaostoneNo, FriendChaostoneInfo, Chaoskills) = (stone.ChaostoneNo, stone, skills);
    }

    /// <summary>
    /// The numbers become -1, which means "none" to IsSelfData and to the identity. CharaModel is
    /// null from here until Fill, so ask IsBlank before using it.
    /// </summary>
    public void Reset()
    {
        (ChaostoneNo, RentalChaostoneId, FriendChaostoneNo, CardId, AttributeType, IsBlank) = (-1, -1, -1, -1, NoAttribute, true);
        (CharaModel, Sprite, FriendChaostoneInfo, SelfChaostoneModel) = (null!, null, null, null);
        (Chaoskills, IconPath, Total, IsSpecialEffect, SpecialEffectValue) = ([], "", 0, false, 0);
        _attributeValues = new AttributeValueSet(0, 0, 0, 0);
    }

    /// <summary>
    /// Null means that the attribute is no colour; a blank slot answers with a value of zero for a
    /// colour.
    /// </summary>
    public IAttributeValue? GetAttributeValue(CAttributeType attribute) => IsColour(attribute) ? _attributeValues.GetAttributeValue(attribute) : null;

    /// <summary>
    /// Only for a slot with a stone of the player's, because SelfChaostoneModel is null in blank
    /// and lent ones. It also sets the value back to 0, so call it before the shares are added, or
    /// they are lost.
    /// </summary>
    public void SetIsClassEventSpecialEffect(long eventId) => (IsSpecialEffect, SpecialEffectValue) = (SelfChaostoneModel!.HasEventSpecialEffect(eventId), 0);

    public void AddClassEventSpecialEffectValue(int share) => SpecialEffectValue += share;

    /// <summary>A lent stone's number is unique only among the stones of its lender.</summary>
    public override bool Equals(object? other) => other is BattleDeckChaostone slot && slot.Identity == Identity;

    /// <summary>
    /// Stone 7 lent by user 100 has the identity (-1, -1, 7, 100), so stone 7 of another lender
    /// differs from it. Two blank slots are equal. As the hash follows the present stone, a slot
    /// must not be refilled while it is a key in a set or dictionary.
    /// </summary>
    public override int GetHashCode() => Identity.GetHashCode();

    (long, long, long, long) Identity => (ChaostoneNo, RentalChaostoneId, FriendChaostoneNo, FriendId);

    /// <summary>
    /// Relies on the four colours lying side by side in the enum, from Red to Green.
    /// </summary>
    static bool IsColour(CAttributeType attribute) => attribute is >= CAttributeType.Red and <= CAttributeType.Green;
    static int Sum(IAttributeValueSet values) => values.Red.Value + values.Blue.Value + values.Yellow.Value + values.Green.Value;

    void SetLent(LentChaostoneInfo stone)
    {
        Reset();
        (IconPath, Sd01Path) = (stone.GetChaostone01Path(), stone.GetSD01Path());
        Fill(stone.CardId, stone.CharaModel, stone.AttributeType, stone.ChaostoneRank, stone.AcquiredChaoskillList,
            new AttributeValueSet(stone.Red, stone.Blue, stone.Yellow, stone.Green));
        SetChaostoneCutInPath(stone.HasChaostoneMovie, stone.GetChaostone05Path, stone.GetChaostone08Path);
    }

    void Fill(long cardId, CharaModel chara, CAttributeType attribute, CChaostoneRank rank, IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> skills,
        IAttributeValueSet values)
    {
        (CardId, CharaModel, AttributeType, ChaostoneRank, Chaoskills, IsBlank) = (cardId, chara, (int)attribute, rank, skills, false);
        // After CharaModel has been assigned, because the total is raised by that character's
        // affinity.
        ChaostoneValueSet(values);
    }

    void ChaostoneValueSet(IAttributeValueSet values) => (_attributeValues, Total) = (values, CalcValueWithDearness(Sum(values), CharaModel));

    /// <summary>
    /// The paths come as functions so that only the one that is needed gets built.
    /// </summary>
    void SetChaostoneCutInPath(bool hasMovie, Func<string> still, Func<string> movie) =>
        (HasChaostoneMovie, ChaostoneCutInPath) = (hasMovie, hasMovie ? movie() : still());
}
