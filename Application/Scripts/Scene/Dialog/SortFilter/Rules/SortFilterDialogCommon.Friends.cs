/*
 * Sorts friends either by the leader card they show or by the chaos stone they lend, depending on
 * the sort type. FriendKeys picks the keys and SortStones applies them, so friends whose rental
 * stone has no colour come last in the order by attribute.
 */
namespace Pelso.Scene.Dialog.SortFilter;

using Key = Func<FriendModel, long>;

public static partial class SortFilterDialogCommon
{
    /// <summary>No filter applies to friends.</summary>
    public static List<FriendModel> GetFriendList(IEnumerable<FriendModel> friends, SortSetting sort) => GetSortedFriendList(friends, sort);

    public static List<FriendModel> GetSortedFriendList(IEnumerable<FriendModel> friends, SortSetting sort) =>
        [.. friends.SortStones(sort, FriendKeys(sort.SelectedSortType), static friend => friend.RentalChaostoneInfo.AttributeType)];

    /// <summary>
    /// Character means the leader card's character and ChaostoneCharacter the rental stone's.
    /// Rarity falls to the default, which orders by the leader's rarity and then its card id.
    /// </summary>
    static Key[] FriendKeys(SortType type)
    {
        Key rarity = static friend => (long)friend.LeaderCardInfo.CardModel.Rarity, card = static friend => friend.LeaderCardInfo.CardId;
        Key rank = static friend => (long)friend.RentalChaostoneInfo.ChaostoneRank, stoneCard = static friend => friend.RentalChaostoneInfo.CardId;
        Key stoneChara = static friend => friend.RentalChaostoneInfo.CardModel.CharaId;
        // The login date is negated so that ascending order begins with the latest: 200 and 100
        // ticks become -200 and -100, and -200 comes first. Emotion takes the score given with the
        // stone instead of adding up its colours.
        return type switch
        {
            SortType.Character => ByLeader(static friend => friend.LeaderCardInfo.CardModel.CharaModel.CharaGroupId),
            SortType.Level => ByLeader(static friend => friend.LeaderCardInfo.CardLv),
            SortType.Evolution => ByLeader(static friend => friend.LeaderCardInfo.Evolution),
            SortType.LoginDate => ByLeader(static friend => -friend.LastAccessDate.UtcTicks),
            SortType.Attribute => ByStone(static friend => (long)friend.RentalChaostoneInfo.AttributeType),
            SortType.Emotion => ByStone(static friend => friend.RentalChaostoneInfo.Score),
            >= SortType.Red and <= SortType.Green => ByStone(friend => friend.RentalChaostoneInfo.AttributeValueSet.GetAttributeValue(ColorOf(type)).Value),
            SortType.ChaostoneRank => ByStone(),
            SortType.ChaostoneCharacter => [stoneChara, rank, stoneCard],
            _ => [rarity, card],
        };

        Key[] ByLeader(Key first) => [first, rarity, static friend => friend.LeaderCardInfo.CardModel.CharaId, card];
        // Called without keys it leaves rank in front, which is all that ChaostoneRank needs.
        Key[] ByStone(params Key[] first) => [.. first, rank, stoneChara, stoneCard];
    }
}
