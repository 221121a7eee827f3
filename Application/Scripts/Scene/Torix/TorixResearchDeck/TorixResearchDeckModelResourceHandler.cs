/*
 * Owns the resource handler that the presenter lends to the deck editor, and disposes of it when
 * the model unloads.
 */
using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckModelResourceHandler : ModelBase
{
    public ResearchDeckEditResourceHandler ResourceHandlerEdit { get; } = new();

    public override Task Unload(CancellationToken cancellationToken)
    {
        ResourceHandlerEdit.Dispose();
        return Task.CompletedTask;
    }
}
