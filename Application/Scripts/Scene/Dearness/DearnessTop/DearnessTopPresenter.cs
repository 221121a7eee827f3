/*
 * Chooses between the normal view and the tutorial view by isTutorialEnd and passes the scene's
 * steps to the chosen one. Prepare initialises and draws the view, Start sets the guide going if
 * needed, and Leave plays the view out. The views reach the models and the header callback through
 * this presenter.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>Drives the main view, or on the first visit the guide's.</summary>
public sealed class DearnessTopPresenter(Roles roles, Action changeHeaderText, bool isTutorialEnd) : PresenterBase(roles)
{
    readonly DearnessTopView _topView = roles.View<DearnessTopView>();
    readonly DearnessTopTutorialView _topTutorialView = roles.View<DearnessTopTutorialView>();

    public DearnessTopModelSD SdModel => Roles.Model<DearnessTopModelSD>();
    public DearnessTorixPhoneModelIcon TorixPhoneModelIcon => Roles.Model<DearnessTorixPhoneModelIcon>();
    public Action ChangeHeaderText => changeHeaderText;

    DearnessTopViewBase View => isTutorialEnd ? _topView : _topTutorialView;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // Init creates the figures and the line-up that SetUp draws, so the order matters.
        View.Init(this);
        return View.SetUp();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // The guide runs on by itself; Start does not wait for it to end.
        if (!isTutorialEnd) ButtonFlow.Start(_topTutorialView.TutorialStart);
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        View.Leave();
        return Task.CompletedTask;
    }

    /// <summary>
    /// The tutorial's line-up is made up for the guide, so it must not be stored.
    /// </summary>
    public Task SaveDeck(CancellationToken cancellationToken) => isTutorialEnd ? _topView.LineUp.Save(cancellationToken) : Task.CompletedTask;

    public static void MoveVipRoom() => DearnessVipRoomScene.ToNextScene();
}
