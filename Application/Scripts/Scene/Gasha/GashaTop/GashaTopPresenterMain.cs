/*
 * Takes either the tutorial view or the normal one through the scene's stages, with Shown choosing
 * by the flag. In Prepare the normal view gets its sprites and arguments before Init and SetUp
 * run.
 */
namespace Pelso.Scene.Gasha.GashaTop;

public sealed class GashaTopPresenterMain(Roles roles, bool isTutorial, GashaTopScene.SceneArgs args) : PresenterBase(roles)
{
    readonly GashaTopView _view = roles.View<GashaTopView>();
    readonly GashaTutorialView _tutorialView = roles.View<GashaTutorialView>();

    GashaTopViewBase Shown => isTutorial ? _tutorialView : _view;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        if (!isTutorial)
        {
            _view.SetSpriteModel(Roles.Model<GashaTopModelSprite>());
            _view.SetArgs(args);
        }
        Shown.Init();
        GashaCommon.PlayBGM();
        return Shown.SetUp(cancellationToken);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // Not awaited, so Start completes without waiting for the guide to end.
        if (isTutorial) _tutorialView.TutrialStart().Forget("gacha guide");
        return Task.CompletedTask;
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        Shown.Leave();
        return Task.CompletedTask;
    }
}
