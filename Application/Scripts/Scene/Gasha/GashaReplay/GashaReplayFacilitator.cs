/*
 * Wires the replay together: the prefab and the card sprites as models, and one presenter that
 * receives the caller's arguments.
 */
using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Scene.Gasha.GashaReplay;

public sealed class GashaReplayFacilitator(GashaReplayScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new GashaReplayModelPrefab(sceneRoot), new GashaIngameCardSpriteModel())
{
    /// <summary>It leads on by itself, and only once.</summary>
    public override bool CanStay => false;

    protected override PresenterBase[] CreatePresenters() => [new GashaReplayPresenterMain(Roles, args)];
}
