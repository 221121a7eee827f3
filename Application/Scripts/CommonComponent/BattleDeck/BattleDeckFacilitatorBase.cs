using Pelso.Scene;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>A screen with the deck editor. However it is left, the next one opens on the same deck.</summary>
public abstract class BattleDeckFacilitatorBase(SceneObject sceneRoot, BattleDeckControl control, params ModelBase[] models)
    : SceneFacilitatorBase(sceneRoot, [control, .. models])
{
    protected BattleDeckControl Control => control;

    public override Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        control.SaveDeckNo();
        return base.BeforeSceneChange(cancellationToken);
    }
}
