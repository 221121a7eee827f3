/*
 * Runs the private room: it picks the hero who stands there, dresses the hero, and turns knocks
 * and gifts into affinity points. Touch and Present both check the request first, then pass the
 * points to Affinity.Gain and report the deed under the hero's group. Level rewards are left to
 * Affinity, which receives only the ids of the levels asked for.
 */
using Api.App.Classes.DearnessLvChara;
using Api.App.Classes.DearnessLvClass;
using Api.App.Classes.VIPRoom;

namespace Pelso.Server.Areas;

/// <summary>The private room: who is in it, knocks, gifts and the rewards of levels.</summary>
sealed class DearnessArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(VIPRoomApi.CharaChange, ChangeHero).Add(VIPRoomApi.CostumeLive2DChange, ChangeCostume)
        .Add(VIPRoomApi.Touch, Touch).Add(VIPRoomApi.Present, Present)
        .Add(DearnessLvCharaApi.GetReward, static (visit, request) => new()
        {
            RewardList = Affinity.ClaimOfHero(visit, request.CharaGroupId,
                Refusal.Listed(request.DearnessLvCharaIdList).Select(static level => level.DearnessLvCharaId)),
        })
        .Add(DearnessLvClassApi.GetReward, static (visit, request) => new()
        {
            RewardList = Affinity.ClaimOfTeam(visit, request.ClassId,
                Refusal.Listed(request.DearnessLvClassIdList).Select(static level => level.DearnessLvClassId)),
        });

    static CharaChangeResponse ChangeHero(Visit visit, CharaChangeRequest request)
    {
        var chosen = visit.Rows<UDearnessChara>().Need(request.CharaId);
        // This must come before the loop, which overwrites the mark. Choosing the hero who is
        // already in the room reports nothing.
        if (!chosen.IsVIP) visit.Report(Deed.VipRoomChange);
        foreach (var hero in visit.Rows<UDearnessChara>()) hero.IsVIP = hero == chosen;
        return new();
    }

    static CostumeLive2DChangeResponse ChangeCostume(Visit visit, CostumeLive2DChangeRequest request)
    {
        // Two separate conditions: the master row must tie the costume to this hero, and the next
        // line looks for the costume among the player's own rows.
        if (visit.Master<MCostumeLive2D>(request.CostumeLive2DId).CharaId != request.CharaId) throw Refusal.Unknown($"costume of hero {request.CharaId}");
        visit.Rows<UDearnessChara>().Need(request.CharaId).CostumeLive2DId = visit.Rows<UCostumeLive2D>().Need(request.CostumeLive2DId).CostumeLive2DId;
        return new();
    }

    static TouchResponse Touch(Visit visit, TouchRequest request)
    {
        var group = visit.Rows<UDearnessLvChara>().Need(request.CharaGroupId);
        // The count is compared before it is raised, so exactly DearnessTouchLimitNum knocks pass,
        // and the next is refused without points.
        if (group.DailyTouchCount >= CDearnessTouchLimitNum.DearnessTouchLimitNum) throw Refusal.NotNow("today's knocks are used up");
        group.DailyTouchCount++;
        Affinity.Gain(visit, group.CharaGroupId, CDearnessPt.VIPTouchDearnessPt);
        visit.Report(Deed.Touch, 1, group.CharaGroupId);
        return new();
    }

    static PresentResponse Present(Visit visit, PresentRequest request)
    {
        // Num multiplies both the price and the points, so zero or less must be stopped before
        // either is worked out.
        if (request.Num < 1) throw Refusal.Unreadable("a gift has at least one piece");
        // An item without a list of heroes is refused just like one whose list lacks this group.
        // The entry found holds the points that one piece is worth to the group.
        var liking = visit.Master<MDearnessItem>(request.DearnessItemId).MDearnessItemChara?.Find(hero => hero.CharaGroupId == request.CharaGroupId)
            ?? throw Refusal.Unknown($"gift for group {request.CharaGroupId}");
        visit.Pay(new Reward(CCommonRewardType.DearnessItem, request.DearnessItemId, request.Num));
        // Widened to long before multiplying, so a large gift cannot overflow an int. Three pieces
        // at 50 points give 150.
        Affinity.Gain(visit, request.CharaGroupId, (long)liking.DearnessPt * request.Num);
        visit.Report(Deed.Gift, request.Num, request.CharaGroupId);
        return new();
    }
}
