/*
 * Puts the present box, the missions and the exchange up for a picture, one small class to a state
 * of the screen. The dialogs hand DialogSample a delegate that opens them, the scenes hand
 * SceneSample the call that moves there, and an argument of that call can pick the state. Where a
 * state needs more, a class overrides Prepare for calls to the server or Pose for taps.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.PresentBox;
using Pelso.Scene.Exchange;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.Scene.Mission.MissionList;
using Pelso.SystemManager.HttpRequest.PresentBox;

namespace Pelso.Playtest.Samples;

sealed class PresentBoxSample() : DialogSample<PresentBoxDialog>(static token => PresentBoxDialog.OpenPresent(null, token), new HomeTopSample());

sealed class PresentHistorySample() : DialogSample<PresentBoxDialog>(PresentBoxDialog.OpenHistory)
{
    /// <summary>
    /// Asks for the present list and sends the content numbers of what it finds back in one
    /// request, so that the history has received presents to show. This must be done before the
    /// dialog opens.
    /// </summary>
    public override async Task Prepare(Walk walk) => await APIPresentBoxGet.Request(
        (await APIPresentBoxList.Request(default)).PresentBoxInfoList.ConvertAll(static present => present.PresentBoxContentNo), default);
}

sealed class MissionListSample() : SceneSample<MissionListScene>(static () => MissionListScene.ToNextScene(2));

sealed class MissionDailySample() : SceneSample<MissionListScene>(MissionListScene.ToNextScene);

sealed class MissionEventsSample() : SceneSample<MissionListScene>(static () => MissionListScene.ToNextScene(MissionListScene.EventTab));

sealed class MissionPeriodSample() : SceneSample<MissionListScene>(static () => MissionListScene.ToNextScene(MissionListScene.EventTab + 1));

sealed class BeginnerMissionSample() : SceneSample<BeginnerMissionScene>(BeginnerMissionScene.ToNextScene);

sealed class ExchangeListSample() : SceneSample<ExchangeListScene>(static () => ExchangeListScene.ToNextScene(0));

sealed class ExchangeOfEventSample() : SceneSample<ExchangeListScene>(static () => ExchangeListScene.ToNextScene(1));

sealed class ExchangeHeldSample() : SceneSample<ExchangeListScene>(static () => ExchangeListScene.ToNextScene(0))
{
    /// <summary>The words about an offer, which stay for as long as its picture is held.</summary>
    public override async Task Pose(Walk walk)
    {
        await walk.Tap("ありがとう交換所");
        await walk.Wait(1);
        var (held, end) = (Walk.All<ExchangeListPanel>().Find(static offer => offer.Icon.Item.Object.IsActive)!, Clock.UnscaledTime + 5);
        // Not awaited, as the press ends only after 5 unscaled seconds: the pose goes on, waits
        // 1.5 seconds and returns while the offer is still held.
        walk.Driver.HoldUntil(Driver.Middle(held.Icon.Item.Object), () => Clock.UnscaledTime > end).Forget("held");
        await walk.Wait(1.5);
    }
}

sealed class ExchangeConfirmSample()
    : DialogSample<ExchangeListConfirmDialog>(static token => ExchangeListConfirmDialog.Open(new(1, DomainModelManager.GetExchangeRewardModel(2)!), token));

sealed class ExchangeCompleteSample()
    : DialogSample<ExchangeListCompleteDialog>(static token => ExchangeListCompleteDialog.Open(new(DomainModelManager.GetExchangeRewardModel(2)!,
        6, 66, true), token));
