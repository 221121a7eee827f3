/*
 * Sends what the player does in the VIP room to the server. The changes of hero and costume hand
 * back the bare task of the call. Touch and present go through AffinityGain.Over, which reads the
 * dearness of the hero and of the hero's class before and after the call, so that the caller can
 * show what it brought.
 */
using Api.App.Classes.VIPRoom;

namespace Pelso.SystemManager.HttpRequest.VIPRoom;

public static class APIVIPRoomCharaChange
{
    public static Task Requesth(long charaId, CancellationToken token) => VIPRoomApi.CharaChange.Call(new() { CharaId = charaId }, token);
}

public static class APIVIPRoomChangeCostumeLive2D
{
    public static Task Requesth(long charaId, long costumeLive2DId, CancellationToken token) =>
        VIPRoomApi.CostumeLive2DChange.Call(new() { CharaId = charaId, CostumeLive2DId = costumeLive2DId }, token);
}

public static class APIVIPRoomTouch
{
    /// <summary>
    /// The call goes in as a lambda, not as a started task, so that Over can take its first reading
    /// before anything is sent.
    /// </summary>
    public static Task<AffinityGain> Request(CharaModel charaModel, CancellationToken token) =>
        AffinityGain.Over(charaModel, () => VIPRoomApi.Touch.Call(new() { CharaGroupId = charaModel.CharaGroupId }, token));
}

public static class APIVIPRoomPresent
{
    public static Task<AffinityGain> Request(CharaModel charaModel, DearnessItemModel dearnessItemModel, int consumeNum, CancellationToken token) =>
        AffinityGain.Over(charaModel, () => VIPRoomApi.Present.Call(
            new() { CharaGroupId = charaModel.CharaGroupId, DearnessItemId = dearnessItemModel.DearnessItemId, Num = consumeNum }, token));
}

/// <summary>How a hero and the hero's team stood before and after a call.</summary>
public sealed record AffinityGain(CharaModel.DearnessLvInfo BeforeCharaDearnessLvInfo, CharaModel.DearnessLvInfo AfterCharaDearnessLvInfo,
    ClassModel.DearnessLvInfo BeforeClassDearnessLvInfo, ClassModel.DearnessLvInfo AfterClassDearnessLvInfo)
{
    /// <summary>
    /// The difference of the two readings: 120 points before and 150 after give 30.
    /// </summary>
    public int OfHero => AfterCharaDearnessLvInfo.CurrentPt - BeforeCharaDearnessLvInfo.CurrentPt;
    public int OfTeam => AfterClassDearnessLvInfo.CurrentExp - BeforeClassDearnessLvInfo.CurrentExp;

    internal static async Task<AffinityGain> Over(CharaModel hero, Func<Task> call)
    {
        var (own, team) = (hero.GetCurrentDearnessLevelInfo(), hero.ClassModel.GetCurrentDearnessLevelInfo());
        await call();
        // The same hero is asked again, so the gain holds only what has reached the models by the
        // time the call completes. If the call throws, there is no gain at all.
        return new(own, hero.GetCurrentDearnessLevelInfo(), team, hero.ClassModel.GetCurrentDearnessLevelInfo());
    }
}
