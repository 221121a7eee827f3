namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellFacilitator(SceneObject sceneRoot) : TorixFacilitatorBase(sceneRoot, "TorixChaostoneSell", "ChaostoneSell", 3)
{
    public override HeaderType HeaderType => HeaderType.TypeG;

    protected override PresenterBase[] CreatePresenters() => [new TorixChaostoneSellPresenterMain(Roles)];
}
