/*
 * Assembles the profile scene from its heading, its prefab and image models and one presenter,
 * which finds the image model through Roles.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileTopFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UIPlayerProfile, "Title_Profile",
    ["Ticker_Profile"], new PlayerProfileTopModelPrefab(sceneRoot), new PlayerProfileTopModelImageData())
{
    protected override PresenterBase[] CreatePresenters() => [new PlayerProfileTopPresenterMain(Roles)];
}
