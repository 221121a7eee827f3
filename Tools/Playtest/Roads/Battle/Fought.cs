using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle;
using Pelso.SystemManager.HttpRequest.StandardBattle;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest;

/// <summary>A battle that the server has fought, with all that a deck screen hands to the staging.</summary>
public sealed record Fought<TBattle, TResult>(TBattle Battle, TResult Result, BattleDeckModel Deck, List<BattleDeckChaostone> Slots)
{
    public BattleLinkSkillModelCollection Links => BattleCommon.GetDeckActiveSkills(Slots).Links;
}

/// <summary>Battles of a prepared player without the deck screens. The experienced one wins all with deck 1, and loses with a single stone.</summary>
public static class Fought
{
    /// <param name="stones">for the slots from the first; without any, those of deck 1</param>
    public static async Task<Fought<StandardBattleModel, APIStandardBattleStartSingle.Result>> Single(long battleId, params long[] stones)
    {
        var (battle, slots) = (DomainModelManager.GetStandardBattleModel(battleId)!, SlotsOf(stones));
        return new(battle, await APIStandardBattleStartSingle.Request(battle, Deck.DeckNo, Deck.DeckName, slots[0].ChaostoneNo, slots[1].ChaostoneNo,
            slots[2].ChaostoneNo, slots[3].ChaostoneNo, BattleCommon.GetDeckActiveSkills(slots).Links, CancellationToken.None), Deck, slots);
    }

    public static async Task<Fought<StandardBattleModel, APIStandardBattleStartMulti.Result>> Several(long battleId, int count, params long[] stones)
    {
        var (battle, slots) = (DomainModelManager.GetStandardBattleModel(battleId)!, SlotsOf(stones));
        return new(battle, await APIStandardBattleStartMulti.Request(battle, count, Deck.DeckNo, Deck.DeckName, slots[0].ChaostoneNo, slots[1].ChaostoneNo,
            slots[2].ChaostoneNo, slots[3].ChaostoneNo, BattleCommon.GetDeckActiveSkills(slots).Links, CancellationToken.None), Deck, slots);
    }

    /// <summary>The last slot holds the stone of a player who is not followed.</summary>
    public static async Task<Fought<StoryMainBattleModel, APIStoryBattleStart.Result>> InStory(long battleId, params long[] stones)
    {
        var (battle, slots) = (DomainModelManager.GetStoryMainBattleModelById(battleId)!, SlotsOf(stones));
        var lent = (await APIFriendChaostone.Request(battleId, CancellationToken.None)).FriendChaostoneInfoList
            .First(stone => !stone.IsFollowed && slots.TrueForAll(slot => slot.CardId != stone.CardId));
        slots[^1].Set(lent, lent.AcquiredChaoskillList);
        return new(battle, await APIStoryBattleStart.Request(battle, slots[0].ChaostoneNo, slots[1].ChaostoneNo, slots[2].ChaostoneNo, lent.ChaostoneNo,
            lent.UserId, lent.ChaostoneNo, -1, slots.Count, BattleCommon.GetDeckActiveSkills(slots).Links, CancellationToken.None), Deck, slots);
    }

    static BattleDeckModel Deck => DomainModelManager.GetBattleDeckModel(1)!;

    static List<BattleDeckChaostone> SlotsOf(long[] stones) => stones.Length == 0
        ? BattleDeckChaostone.SlotsOf(Deck)
        : [.. Enumerable.Range(0, 4).Select(i => new BattleDeckChaostone(i < stones.Length ? DomainModelManager.GetChaostoneModel(stones[i]) : null))];
}
