namespace Pelso.Scene.Torix.TorixCardList;

public sealed class TorixCardListFacilitator(SceneObject sceneRoot) : TorixFacilitatorBase(sceneRoot, "TorixCardList", "TorixCardList", 2)
{
    public override HeaderType HeaderType => HeaderType.TypeB;

    protected override PresenterBase[] CreatePresenters() => [new TorixCardListPresenterMain(Roles)];
}
