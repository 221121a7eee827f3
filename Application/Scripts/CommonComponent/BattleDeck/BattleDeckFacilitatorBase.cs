using Pelso.Scene;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>A screen with the deck editor. However it is left, the next one opens on the same deck.</summary>
public abstract class BattleDeckFacilitatorBase<TModel>(SceneObject sceneRoot, PrefabModel prefab, TModel modelControl)
    : SceneFacilitatorBase(sceneRoot, prefab, modelControl) where TModel : BattleDeckModelControlBase
{
    protected TModel ModelControl => modelControl;

    public override Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        modelControl.BattleDeckControl.SaveDeckNo();
        return base.BeforeSceneChange(cancellationToken);
    }
}
