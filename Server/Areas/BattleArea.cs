/*
 * Answers the three battle requests. Standard battles pass through Enter, which checks the opening
 * time and takes the BP, then through Fight, which attacks, pays rewards and keeps the records;
 * affinity is raised once at the end for all results. Story battles take their own way: they check
 * that the story can be read, may add a borrowed stone to the party, and touch neither BP nor
 * StandardRewards. The area holds no state, since everything is read and written through the
 * visit.
 */
using Api.App.Classes.Battle;
using Pelso.Server.Battles;

namespace Pelso.Server.Areas;

/// <summary>The battles of the list, at one BP each, and those of the main story, which neither cost nor pay.</summary>
sealed class BattleArea : IArea
{
    public void Add(Routes routes) => routes.Add(BattleApi.Standard, Standard).Add(BattleApi.StandardMulti, Several).Add(BattleApi.Story, Story);

    static StandardResponse Standard(Visit visit, StandardRequest request)
    {
        var battle = Enter(visit, request.StandardBattleId, 1);
        var (party, deck) = Party.OfDeck(visit, request.UBattleDeck);
        var (result, reports) = Fight(visit, battle, party);
        StandardRewards.RaiseAffinity(visit, battle, party, [result]);
        return new()
        {
            IsWin = result.IsWin, BattleDamage = result.BattleDamage, BattleReportList = reports, UBattleDeck = [deck],
            RewardList = result.RewardList, DropRewardList = result.DropRewardList, CampaignDropRewardList = result.CampaignDropRewardList,
        };
    }

    static StandardMultiResponse Several(Visit visit, StandardMultiRequest request)
    {
        // The BP for all the battles is taken at once, before the first is fought.
        var battle = Enter(visit, request.StandardBattleId, request.Count);
        // Asked before any fight of this request, so a win among them cannot count.
        if (!StandardRewards.IsWon(visit, battle)) throw Party.Refused("only a battle that was won can be fought several times at once");
        var (party, deck) = Party.OfDeck(visit, request.UBattleDeck);
        // One party fights all the battles in turn. The list runs them here, before affinity is
        // raised from the results, and their reports are left out of the answer.
        List<BattleResult> results = [.. Enumerable.Range(0, request.Count).Select(_ => Fight(visit, battle, party).Result)];
        StandardRewards.RaiseAffinity(visit, battle, party, results);
        return new() { ResultList = results, UBattleDeck = [deck] };
    }

    static StoryResponse Story(Visit visit, StoryRequest request)
    {
        var battle = visit.Master<MStoryBattle>(request.StoryBattleId);
        if (Stories.Main.StateOf(visit, battle.StoryMainParagraphId) == CReadState.CanNotRead) throw Party.Refused("the battle's story cannot be read yet");
        // Select is lazy: these fighters are made only when the party goes through them, whereas
        // Borrowed runs at once, so its refusal comes before theirs.
        var own = Refusal.Listed(request.ChaostoneList).Select(slot => Fighter.Own(visit, slot.PositionNo, slot.ChaostoneNo));
        var party = new Party(visit, request.RentalPositionNo > 0 ? own.Append(Borrowed(visit, request)) : own);
        var reports = party.Attack(battle.BattleStageId);
        var damage = reports.Sum(static report => report.BattleDamage);
        // Reaching the number exactly is a win: reports of 3000 and 2000 beat an Emotion of 5000.
        var isWin = damage >= battle.Emotion;
        party.Record(reports, isWin);
        // Written only on a win, so a later defeat leaves an earlier victory standing.
        if (isWin) visit.Rows<UStoryBattle>().Put(new UStoryBattle { StoryBattleId = battle.StoryBattleId, IsWin = true });
        return new() { IsWin = isWin, BattleDamage = damage, BattleReportList = reports };
    }

    static MStandardBattle Enter(Visit visit, long battleId, int count)
    {
        var battle = visit.Master<MStandardBattle>(battleId);
        if (!visit.IsWithin(battle.StartDate, battle.EndDate)) throw Party.Refused("the battle is not open");
        visit.PayBP(count, Party.Refused($"not enough BP for {count} battles"));
        return battle;
    }

    /// <summary>
    /// Pay comes first because it settles whether the battle is won, which both records need. The
    /// deed is reported for each fight, won or lost, so three at once count three times.
    /// </summary>
    static (BattleResult Result, List<BattleReport> Reports) Fight(Visit visit, MStandardBattle battle, Party party)
    {
        var reports = party.Attack(battle.BattleStageId);
        var result = StandardRewards.Pay(visit, battle, party, reports.Sum(static report => report.BattleDamage));
        party.Remember(reports, result.IsWin);
        party.Record(reports, result.IsWin, battle.BattleLv);
        visit.Report(Deed.StandardBattle, level: battle.BattleLv);
        return (result, reports);
    }

    /// <summary>
    /// A story stone goes before a player's stone when both are named, and it must belong to this
    /// very battle. Otherwise the number asked for must match the stone that the lender offers.
    /// </summary>
    static Fighter Borrowed(Visit visit, StoryRequest request)
    {
        if (request.StoryChaostoneId > 0)
            return visit.FindMaster<MStoryChaostone>(request.StoryChaostoneId) is { } lent && lent.StoryBattleId == request.StoryBattleId
                ? Fighter.Of(visit, request.RentalPositionNo, lent)
                : throw Party.Refused("this battle does not lend that stone");
        var stone = Follows.LenderOf(visit, request.RentalUserId).Chaostone;
        return stone.ChaostoneNo == request.RentalChaostoneNo
            ? Fighter.Of(visit, request.RentalPositionNo, stone) : throw Party.Refused("that stone is not lent");
    }
}
