/*
 * Runs the event screen: it fills the view, ties its buttons to scenes and dialogs, and starts the
 * music. Prepare waits for the view before it binds anything, Start then plays the entry and may
 * show the help, and Leave plays the exit. The help is shown once for an event, which is
 * remembered by a locally saved event id.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Event.ClassEvent;
using Pelso.Scene.Exchange;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.Scene.Home;
using Pelso.Scene.Mission.MissionList;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Scene.Event.EventTop;

public sealed class EventTopPresenter(Roles roles, ClassEventModel classEvent) : PresenterBase(roles)
{
    const int HelpGroup = 25, EventMissions = 3;
    const string HelpShownKey = nameof(PelsoLocalSaveKey.EventTopCarousel);
    const DialogButtonSEType Confirm = DialogButtonSEType.Confirm;

    readonly EventTopView _view = roles.View<EventTopView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        AdjustManager.SendMoveEventTop();
        await _view.SetModel(classEvent, Roles.Model<EventTopModelPrefab>(), Token);
        // The deck is fetched on the click and not beforehand; the dialog opens with the first one
        // in the collection, which must not be empty.
        Bind(_view.OnClickEventSpEffectButton, () =>
            ClassEventSpecialEffectDialog.Open(new(classEvent, new ResearchDeckEditData(DomainModelManager.GetAllResearchDeckModelCollection()[0])), Token));
        Bind(_view.OnClickMissionButton, static () => MissionListScene.ToNextScene(EventMissions), Confirm);
        Bind(_view.OnClickEventStoryButton, () =>
            StorySelectScene.ToNextScene(PresenterType.eventStory, new() { StoryEventModel = classEvent.StoryEventModel }), Confirm);
        // The gasha is looked up again at the click, with 0 as the id if there is none; the button
        // is hidden when no banner was loaded.
        Bind(_view.OnClickGashaBannerButton, () => GashaTopScene.ToNextScene(DomainModelManager.GetEventGashaModel(classEvent.EventId)?.GashaId ?? 0));
        Bind(_view.OnClickRewardListButton, () => EventRewardListDialog.Open(new(classEvent), Token));
        Bind(_view.OnClickExchangeButton, () => ExchangeListScene.ToNextScene(classEvent.EventId), Confirm);
        Bind(_view.OnClickResearchButton, () => SceneEntrance.EnterResearch(Token), Confirm);
        Bind(_view.OnClickEventBattleButton, () => ClassEventBattleLevelScene.ToNextScene(classEvent), Confirm);
        if (ServerDataManager.GetDEventTopBgmList(classEvent.EventDirectionId) is { } tune)
            SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", tune.Cue_Name);
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        // The entry animation and the fade run side by side, and the help waits for both.
        await Task.WhenAll(_view.PlayIn(Token), FadeResearchManager.FadeOut(cancellationToken));
        // No help after the event's end, nor when its id is the saved one. A missing entry reads
        // as -1. With 12 saved, event 12 returns here and event 13 goes on; 13 then replaces 12,
        // as one id is kept.
        if (classEvent.EndDate < HttpRequestManager.LastRequestDate || LocalSaveManager.GetInt(HelpShownKey, -1) == classEvent.EventId) return;
        // Stays in force until Start ends, even if the carousel throws.
        using var free = ScreenTapManager.SuspendHolds();
        await CarouselDialog.OpenHelpCarouselDialog(HelpGroup, false, Token);
        // Saved only once the carousel is done, so a cancelled one is offered again next time.
        LocalSaveManager.SetInt(HelpShownKey, (int)classEvent.EventId);
        LocalSaveManager.Save();
    }

    public override Task Leave(CancellationToken cancellationToken) => _view.PlayOut(cancellationToken);
}
