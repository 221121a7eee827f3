/*
 * Base for list dialogs with a single Close button: a subclass fills the PanelListView through
 * Fill, which runs after the base preparation and is awaited before BeforeDialogIn ends.
 */
using System.Numerics;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog;

/// <summary>For a dialog that only lists panels of one kind.</summary>
public abstract class PanelListFacilitatorBase<TArgs> : DialogFacilitatorBase<TArgs> where TArgs : IDialogArgs
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        // Filling runs under the token of the roles, not the one passed to this method.
        await Fill(Roles.View<PanelListView>(), Roles.Token);
    }

    protected abstract Task Fill(PanelListView view, CancellationToken cancellationToken);
}

public sealed class PanelListView : ViewBase
{
    [Field] RowList _rows = null!;
    [Field] ScrollView _scrollRect = null!;
    [Field] Template _panel = null!;
    [Field(Optional = true)] SceneObject? _noneText;

    public TPanel Add<TPanel>() where TPanel : Component
    {
        // The first panel hides the text for an empty list; Clear does not show it again.
        _noneText?.SetActive(false);
        return _rows.Add<TPanel>(_panel);
    }

    public void Clear()
    {
        _rows.Clear();
        // Stops a scroll still under way, so it cannot carry the refilled list away from the top.
        _scrollRect.StopMovement();
        _scrollRect.Content!.AnchoredPosition = Vector2.Zero;
    }
}
