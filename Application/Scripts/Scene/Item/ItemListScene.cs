/*
 * Ties the ItemList scene type to its facilitator and offers one call to move there. ToNextScene
 * starts the move and returns without waiting for it.
 */
namespace Pelso.Scene.Item.ItemList;

/// <summary>What the player holds, and where it came from.</summary>
public sealed class ItemListScene : SceneBase<ItemListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.ItemList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new ItemListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.ItemList, new SceneArgs()).Forget("items");
}
