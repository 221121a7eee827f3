using Pelso.Scene.Dialog.PresentBox;
using Pelso.Scene.Exchange;
using Pelso.Scene.Mission.BeginnerMission;
using Pelso.Scene.Mission.MissionList;

namespace Pelso.Playtest.Samples;

sealed class PresentBoxSample() : DialogSample<PresentBoxDialog>(static token => PresentBoxDialog.OpenPresent(null, token));

sealed class PresentHistorySample() : DialogSample<PresentBoxDialog>(PresentBoxDialog.OpenHistory);

sealed class MissionListSample() : SceneSample<MissionListScene>(static () => MissionListScene.ToNextScene(2));

sealed class MissionDailySample() : SceneSample<MissionListScene>(MissionListScene.ToNextScene);

sealed class MissionEventsSample() : SceneSample<MissionListScene>(static () => MissionListScene.ToNextScene(MissionListScene.EventTab));

sealed class MissionPeriodSample() : SceneSample<MissionListScene>(static () => MissionListScene.ToNextScene(MissionListScene.EventTab + 1));

sealed class BeginnerMissionSample() : SceneSample<BeginnerMissionScene>(BeginnerMissionScene.ToNextScene);

sealed class ExchangeListSample() : SceneSample<ExchangeListScene>(static () => ExchangeListScene.ToNextScene(0));

sealed class ExchangeOfEventSample() : SceneSample<ExchangeListScene>(static () => ExchangeListScene.ToNextScene(1));

sealed class ExchangeConfirmSample()
    : DialogSample<ExchangeListConfirmDialog>(static token => ExchangeListConfirmDialog.Open(new(1, DomainModelManager.GetExchangeRewardModel(2)!), token));

sealed class ExchangeCompleteSample()
    : DialogSample<ExchangeListCompleteDialog>(static token => ExchangeListCompleteDialog.Open(new(DomainModelManager.GetExchangeRewardModel(2)!,
        6, 66), token));
