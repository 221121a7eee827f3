/*
 * Makes particle renderers for a canvas: Initialize takes the controller from the required prefab,
 * and CreateRenderParticle then gives each new RenderParticle that controller's transform as
 * parent and its InstantiateParticle as the way to make effects.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>Under its object lie the slots of all renderers of particles.</summary>
public sealed class RenderParticleManagerController : Component
{
    [Field] Template _typeMatchEffect = null!;

    public SceneObject InstantiateParticle(Transform link, int layer, Camera camera)
    {
        var effect = _typeMatchEffect.Create(link);
        effect.Transform.LocalPosition = default;
        // A canvas inside the effect has to draw through the slot's camera to land in that slot's
        // texture. The effect is switched on only afterwards, when its place and camera are set.
        if (effect.GetComponent<Canvas>() is { } canvas) canvas.Camera = camera;
        effect.SetActive(true);
        return effect;
    }
}

public sealed class RenderParticleManager : SystemManagerBase<RenderParticleManager>
{
    RenderParticleManagerController _renderParticleManagerController = null!;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _renderParticleManagerController = requiredPrefab.RenderParticle;
        SetReady(true);
        return Task.CompletedTask;
    }

    public static IRenderParticle CreateRenderParticle(Canvas canvas)
    {
        var controller = Manager._renderParticleManagerController;
        return new RenderParticle(canvas, controller.Transform, controller.InstantiateParticle);
    }
}
