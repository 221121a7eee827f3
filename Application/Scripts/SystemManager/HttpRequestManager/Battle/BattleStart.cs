/*
 * Builds the deck record for a request and remembers affinity levels, so that a result can show
 * them before and after. The constructor takes the first reading; CharaChanges and ClassChanges
 * take the second, and must be called after the answer has been stored, or both sides are equal.
 */
using SentDeck = Api.App.Classes.PartsRequest.UBattleDeck;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

/// <summary>The deck that goes into a battle, and the affinity that its heroes and teams had when it went.</summary>
sealed class BattleStart
{
    readonly List<(CharaModel Model, CharaModel.DearnessLvInfo Before)> _charas;
    readonly List<(ClassModel Model, ClassModel.DearnessLvInfo Before)> _classes;

    public BattleStart(int deckNo, string deckName, long no1, long no2, long no3, long no4)
    {
        Deck = new() { DeckNo = deckNo, DeckName = deckName, ChaostoneNo1 = no1, ChaostoneNo2 = no2, ChaostoneNo3 = no3, ChaostoneNo4 = no4 };
        // A number without a stone model, as for an empty slot, is skipped. Stones of heroes A, A
        // and B with one empty slot leave two heroes, and a single team if A and B share it.
        var charas = new[] { no1, no2, no3, no4 }.Select(static no => DomainModelManager.GetChaostoneModel(no)?.CharaModel).OfType<CharaModel>().Distinct()
            .ToList();
        _charas = charas.ConvertAll(static chara => (chara, chara.GetCurrentDearnessLevelInfo()));
        _classes = [.. charas.Select(static chara => chara.ClassModel).Distinct().Select(static team => (team, team.GetCurrentDearnessLevelInfo()))];
    }

    public SentDeck Deck { get; }

    public static List<long> IdsOf(BattleLinkSkillModelCollection links) => [.. links.Select(static link => link.BattleLinkSkillId)];

    /// <summary>
    /// Joins the lists in the order given; a null list, or one without item information, counts as
    /// empty.
    /// </summary>
    public static List<ICommonItemRewardInfo> RewardsOf(params CommonRewardList?[] lists) =>
        ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(lists.SelectMany(static list => list?.ItemEventInfo ?? []));

    public List<(CharaModel.DearnessLvInfo Before, CharaModel.DearnessLvInfo After)> CharaChanges() =>
        _charas.ConvertAll(static chara => (chara.Before, chara.Model.GetCurrentDearnessLevelInfo()));

    public List<(ClassModel.DearnessLvInfo Before, ClassModel.DearnessLvInfo After)> ClassChanges() =>
        _classes.ConvertAll(static team => (team.Before, team.Model.GetCurrentDearnessLevelInfo()));
}
