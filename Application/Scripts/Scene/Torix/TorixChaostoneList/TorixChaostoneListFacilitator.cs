namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListFacilitator(SceneObject sceneRoot) : TorixFacilitatorBase(sceneRoot, "TorixChaostoneList", "TorixChaostoneList", 2)
{
    public override HeaderType HeaderType => HeaderType.TypeB;

    protected override PresenterBase[] CreatePresenters() => [new TorixChaostoneListPresenterMain(Roles)];
}
