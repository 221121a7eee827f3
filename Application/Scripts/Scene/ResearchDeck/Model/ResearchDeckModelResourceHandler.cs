/*
 * Owns the two picture handlers, so that one call loads both sets and Unload disposes of both.
 */
using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The pictures of all three steps.</summary>
public sealed class ResearchDeckModelResourceHandler : ModelBase
{
    public ResearchDeckResourceHandler ResourceHandler { get; } = new();
    public ResearchDeckEditResourceHandler ResourceHandlerDeckEdit { get; } = new();

    /// <summary>
    /// Both loads run side by side; only pictures named beforehand are covered, so the steps'
    /// Prepare comes first.
    /// </summary>
    public Task TaskResourceLoad(CancellationToken token) => Task.WhenAll(ResourceHandler.TaskAllLoad(token), ResourceHandlerDeckEdit.TaskAllLoad(token));

    public override Task Unload(CancellationToken cancellationToken)
    {
        ResourceHandler.Dispose();
        ResourceHandlerDeckEdit.Dispose();
        return Task.CompletedTask;
    }
}
