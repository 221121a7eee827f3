/*
 * Shows the library's menu and, until its tutorial has ended, a guide through it. Wire binds the
 * book button once, while Fill gives the four panels their target, picture and move before a
 * showing. Move lets the page come in and then starts the guide, which points at the same buttons
 * and closes by reporting the tutorial as done.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.DomainModelManager;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>The five shelves.</summary>
public sealed class StorySelectCategoryView : StorySelectPageView
{
    [Field] StorySelectPanelCategory _mainBtn = null!, _chrBtn = null!, _classBtn = null!, _eventBtn = null!;
    [Field] OskorButton _bookBtn = null!;
    /// <summary>Lies where the header has its help button.</summary>
    [Field] RectTransform _helpImage = null!;

    public override async Task Move(CancellationToken cancellationToken)
    {
        // The guide cuts its holes around the buttons, so it starts only after the page has come
        // in.
        await base.Move(cancellationToken);
        if (!GetUserStatusModel().IsEnd(CSubTutorialType.StorySelect)) ButtonFlow.Start(TutorialView);
    }

    protected override void Wire() => _bookBtn.OnClickAsObservable().Bind(() => Facilitator.SetMovePresenter(PresenterType.favStory), Token);

    protected override Task Fill(CancellationToken cancellationToken)
    {
        // The team pages play music of their own, so the library's cue is started again on the way
        // back.
        StoryMusic.PlayLibrary();
        var panelModel = Facilitator.Model<StorySelectModelCategoryPanel>();
        // Each panel gets the list it leads to and the method to call with it; the sprite numbers
        // 1 to 4 follow the same order as the panels.
        _mainBtn.Show(PresenterType.mainChapter, panelModel.GetCategoryPanelSprite(1), Facilitator.SetMovePresenter);
        _chrBtn.Show(PresenterType.chrSelect, panelModel.GetCategoryPanelSprite(2), Facilitator.SetMovePresenter);
        _classBtn.Show(PresenterType.classSelect, panelModel.GetCategoryPanelSprite(3), Facilitator.SetMovePresenter);
        _eventBtn.Show(PresenterType.eventSelect, panelModel.GetCategoryPanelSprite(4), Facilitator.SetMovePresenter);
        return Task.CompletedTask;
    }

    /// <summary>The guide's filter is gone before the help pages come, so the menu itself has to refuse taps.</summary>
    async Task TutorialView()
    {
        // Refused for the whole guide and allowed again once Play is over, including its last
        // request.
        TakesTaps = false;
        await Tutorial().Play(Token);
        TakesTaps = true;
    }

    /// <summary>
    /// Only builds the steps, in the order they are to run; nothing is shown until Play. A hole is
    /// opened around the button being spoken of, so a button that is moved or replaced needs its
    /// Rect here too.
    /// </summary>
    Guide Tutorial() => new Guide().FilterOn().Clear()
        .Enter(LinkPosition.PositionD, 33).Motion(Fun).Tap()
        .Black().Hole(1, _mainBtn.Rect).Say(34, Fun).Say(35, Fun)
        .HoleOff(1).Motion(Dash).Wait(1).Leave().Wait(.5f)
        .Hole(1, _chrBtn.Rect).Enter(LinkPosition.PositionB, 36, entering: Fun).Tap().Say(37, Idol)
        .Hole(1, _classBtn.Rect).Say(38, Fun).Say(39, Idol)
        .Clear().Say(40, Fun).Say(41, Joy)
        .Black().Hole(1, _eventBtn.Rect).Say(42, Idol)
        .Hole(1, _bookBtn.Rect).Say(43, Fun).Say(44, Fun).Say(45, Joy)
        .HoleOff(1).Say(46, Fun).Leave()
        // From up there her balloon would lie on the finger.
        .Hole(1, _helpImage).Finger(1, FingerDisplayType.D, FingerDislayPosition.RightBottom).Enter(LinkPosition.PositionA, 47, Fun).Tap()
        .HoleOff(1).Leave().FilterOff().Help(12)
        .Then(static async token =>
        {
            using var hold = ScreenTapManager.HoldTap();
            // Reporting is the last step, so a guide broken off earlier is not reported and Move
            // can start it again on a later visit.
            await APITutorialSub.Request(CSubTutorialType.StorySelect, token);
        });
}
