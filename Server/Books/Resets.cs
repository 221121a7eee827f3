using Pelso.ServerData;

namespace Pelso.Server.Books;

/// <summary>What begins anew in the books themselves; a feature adds its own in its area.</summary>
sealed class Resets : IArea
{
    public void Add(Routes routes)
    {
        routes.NewDay += Day;
        // The world may have gained stories that the player has long reached.
        routes.NewDay += Stories.UnlockReached;
        routes.NewWeek += static visit => visit.Rows<DeedCount>().ToList().ForEach(static count => count.ThisWeek = 0);
        routes.NewTurn += Turn;
    }

    static void Day(Visit visit)
    {
        visit.Player.Status.BP = Math.Max(visit.Player.Status.BP, Math.Min(CBPMax.BPMax, CBPMax.BPMaxOverflow - visit.Player.Status.BPOverPt));
        visit.Rows<UGashaDiamondPaidDailyLimited>().Clear();
        foreach (var hero in visit.Rows<UDearnessLvChara>()) hero.DailyTouchCount = 0;
        foreach (var count in visit.Rows<DeedCount>()) count.Today = 0;
    }

    /// <summary>The event that has just ended keeps its points for as long as its top is shown: they go when its dates move.</summary>
    static void Turn(Visit visit, GameWorld before)
    {
        foreach (var count in visit.Rows<DeedCount>()) count.ThisTurn = 0;
        var moved = before.Event.MEvent!.Where(old => old.StartDate != visit.Master<MEvent>(old.EventId).StartDate).Select(static old => old.EventId)
            .ToHashSet();
        var periods = moved.Select(id => visit.Master<MEvent>(id).EventMissionPeriodId).ToHashSet();
        visit.Rows<UEvent>().RemoveForNewTurn(row => moved.Contains(row.EventId));
        visit.Rows<UEventPtLoopRewardContent>().RemoveForNewTurn(row => moved.Contains(row.EventId));
        visit.Rows<UEventBattle>().RemoveForNewTurn(row => moved.Contains(visit.Master<MEventBattle>(row.EventBattleId).EventId));
        visit.Rows<UEventPtRewardContent>().RemoveForNewTurn(row => moved.Contains(visit.Master<MEventPtRewardContent>(row.EventPtRewardContentId).EventId));
        visit.Rows<UEventMission>().RemoveForNewTurn(row => periods.Contains(visit.Master<MEventMission>(row.EventMissionId).EventMissionPeriodId));
    }
}
