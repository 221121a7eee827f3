/*
 * Runs a reveal on either the ordinary or the tutorial view, chosen once by isTutorial.
 */
using Pelso.Live2D;

namespace Pelso.Scene.Gasha.GashaIngame;

public sealed class GashaIngamePresenterMain(Roles roles, GashaIngameScene.SceneArgs args, bool isTutorial) : PresenterBase(roles)
{
    readonly GashaIngameView _view = roles.View<GashaIngameView>();
    readonly GashaTutorialIngameView _tutorialView = roles.View<GashaTutorialIngameView>();
    readonly GashaIngameCardSpriteModel _spriteModel = roles.Model<GashaIngameCardSpriteModel>();

    GashaIngameViewBase Shown => isTutorial ? _tutorialView : _view;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // Arguments and the picture model are handed over before either set-up begins.
        Shown.SetSceneArgs(args);
        Shown.Init();
        Shown.SetCardSpriteModel(_spriteModel);
        // FirstSetUp runs only when both the tutorial progress and the arguments say so.
        return isTutorial && args.IsReturnTutorial ? _tutorialView.FirstSetUp(cancellationToken) : Shown.SetUp(cancellationToken);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        FilmController.ReleaseAll();
        // Not awaited, so Start returns while the reveal goes on.
        Shown.GashaProcess().Forget("draw");
        return Task.CompletedTask;
    }
}
