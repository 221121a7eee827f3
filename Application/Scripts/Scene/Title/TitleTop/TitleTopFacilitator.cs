/*
 * Builds the title scene from its prefab with one presenter, and stops the music still playing
 * before the base class initialises the scene.
 */
namespace Pelso.Scene.Title.TitleTop;

public sealed class TitleTopFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new TitleTopModelPrefab(sceneRoot))
{
    protected override PresenterBase[] CreatePresenters() => [new TitleTopPresenterMain(Roles)];

    public override Task Init(CancellationToken cancellationToken)
    {
        SoundManager.Stop(SoundManager.PlayType.BGM);
        return base.Init(cancellationToken);
    }
}
