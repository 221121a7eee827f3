/*
 * Passes the scene's steps to one of two views, chosen by isTutorialEnd. Prepare initialises the
 * chosen view and awaits its set-up, and Start then launches its flow. The view reaches the models
 * and the header switch through the properties here.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Drives the main view, or on the first visit the guide's.</summary>
public sealed class DearnessVipRoomPresenter(Roles roles, Action<bool> dataBaseChange, bool isTutorialEnd, DearnessVipRoomScene.SceneArgs args)
    : PresenterBase(roles)
{
    readonly DearnessVipRoomView _view = roles.View<DearnessVipRoomView>();
    readonly DearnessVipRoomTutorialView _tutorialView = roles.View<DearnessVipRoomTutorialView>();

    public DearnessVipRoomModelLive2D Live2DModel => Roles.Model<DearnessVipRoomModelLive2D>();
    public DearnessVipRoomModelSprite SpriteModel => Roles.Model<DearnessVipRoomModelSprite>();
    public Action<bool> DataBaseChange => dataBaseChange;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The profile model is registered just when the tutorial has ended, so the guide must not
        // ask for it.
        if (isTutorialEnd) _view.SetProfileViewModel(Roles.Model<DeranessProfileModel>());
        DearnessVipRoomViewBase view = isTutorialEnd ? _view : _tutorialView;
        view.Init(this);
        return view.SetUp();
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // The flow is started but not awaited, so Start returns while the room is in use.
        ButtonFlow.Start(isTutorialEnd ? () => _view.View(args) : _tutorialView.TutorialStart);
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        if (isTutorialEnd) _view.Leave();
        return Task.CompletedTask;
    }

    /// <summary>
    /// The guide sends no change of hero.
    /// </summary>
    public Task CharaChangeRequest(CancellationToken cancellationToken) => isTutorialEnd ? _view.CharaChangeRequest(cancellationToken) : Task.CompletedTask;
}
