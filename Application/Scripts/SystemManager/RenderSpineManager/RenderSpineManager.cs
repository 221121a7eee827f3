/*
 * Makes figure renderers for a canvas: Initialize must first take the controller from the required
 * prefab, since CreateRenderSpine uses its transform as the parent of each new RenderSpine, which
 * the caller still has to initialize.
 */
namespace Pelso.SystemManager;

/// <summary>Under its object lie the slots of all renderers of small figures.</summary>
public sealed class RenderSpineManagerController : Component;

public sealed class RenderSpineManager : SystemManagerBase<RenderSpineManager>
{
    RenderSpineManagerController _renderSpineManagerController = null!;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _renderSpineManagerController = requiredPrefab.RenderSpine;
        SetReady(true);
        return Task.CompletedTask;
    }

    public static IRenderSpine CreateRenderSpine(Canvas canvas) => new RenderSpine(canvas, Manager._renderSpineManagerController.Transform);
}
