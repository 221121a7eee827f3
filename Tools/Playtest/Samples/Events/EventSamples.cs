using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.ResearchResult;

namespace Pelso.Playtest.Samples;

sealed class EventTopSample() : SceneSample<EventTopScene>(static () => EventTopScene.ToNextScene(EventTopScene.Latest))
{
    public override Task Prepare(Walk walk)
    {
        LocalSaveManager.SetInt(nameof(PelsoLocalSaveKey.EventTopCarousel), (int)EventTopScene.Latest.EventId);
        return Task.CompletedTask;
    }
}

sealed class EventRewardListSample() : DialogSample<EventRewardListDialog>(static token => EventRewardListDialog.Open(new(EventTopScene.Latest), token));

sealed class EventSpecialEffectSample() : DialogSample<ClassEventSpecialEffectDialog>(static token =>
    ClassEventSpecialEffectDialog.Open(new(EventTopScene.Latest, new(DomainModelManager.GetAllResearchDeckModelCollection()[0])), token));

sealed class EventBattleLevelSample() : SceneSample<ClassEventBattleLevelScene>(static () => ClassEventBattleLevelScene.ToNextScene(EventTopScene.Latest));

sealed class EventBattleDeckSample() : SceneSample<ClassEventBattleDeckScene>(static () =>
    ClassEventBattleDeckScene.ToNextScene(new(EventTopScene.Latest, EventTopScene.Latest.EventBattleModelCollection[0], 1)));

sealed class EventTicketsSample() : SceneSample<ResearchResultScene>(static () => SceneManager.MoveTo(SceneType.ResearchResult, null).Forget())
{
    public override async Task Pose(Walk walk)
    {
        for (var presses = 0; !walk.IsShown("buttonEventTop"); presses++)
        {
            Walk.Expect(presses < 60);
            await walk.Driver.Press(Engine.Events.Key.Escape);
            await walk.Wait(1);
        }
    }
}

sealed class EventEndedSample() : SceneSample<EventTopScene>(static () =>
    EventTopScene.ToNextScene(DomainModelManager.AllClassEventModelCollection.First(static held => held.EndDate < HttpRequestManager.LastRequestDate)));
