/*
 * Builds one panel for each entry and keeps exactly one choice, or none, without a separate
 * presenter for it. The constructor registers the panel template; BeforeDialogIn creates the
 * panels from it, binds their taps to the local Mark, marks the stored entry and then fills the
 * panels. Mark is the one place where Marked changes, and it refreshes the change button each
 * time.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Marks one of the things that the player owns. "Change" can be tapped only while the choice differs from what is stored.</summary>
public abstract class PickerFacilitator<TArgs, TEntry, TView> : DialogFacilitatorBase<TArgs>
    where TArgs : IDialogArgs where TEntry : class where TView : PickerView
{
    readonly Assets _assets = new();
    readonly string _panelPath;

    protected PickerFacilitator(string panelFile)
    {
        _assets.Resources.Add<Template>(_panelPath = HomeSettingDialog.Folder + panelFile);
        AddModels(_assets);
    }

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIHome.Text("Btn_Change"))];
    protected TView View => Roles.View<TView>();

    protected abstract List<TEntry> Entries { get; }
    protected abstract TEntry? Stored { get; }

    /// <summary>None while no panel is marked.</summary>
    protected TEntry? Marked { get; private set; }
    /// <summary>
    /// For a type parameter constrained to class, != compares references, so an equal copy of the
    /// stored entry would count as a change.
    /// </summary>
    protected virtual bool IsChanged => Marked != null && Marked != Stored;

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        var panels = Entries.ConvertAll(entry => (Entry: entry, View: _assets.Resources.Create<PickerPanel<TEntry>>(_panelPath, View.LinkObj)));
        View.SetEmpty(panels.Count == 0);
        foreach (var (entry, panel) in panels) panel.Button.Bind(() => Mark(entry), Roles.Token);
        // Find gives null when the stored entry is not in the list; Mark(null) then clears each
        // panel and disables the button. Entries is read a second time here, so it must return the
        // same objects as before, or no panel would match.
        Mark(Entries.Find(entry => entry == Stored));
        await Task.WhenAll(panels.ConvertAll(panel => panel.View.Show(panel.Entry, _assets.Resources, cancellationToken)));

        void Mark(TEntry? chosen)
        {
            Marked = chosen;
            foreach (var (entry, panel) in panels) panel.SelectedObj.SetActive(entry == chosen);
            CheckUpdateButton();
        }
    }

    protected void CheckUpdateButton() => CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(IsChanged);

    sealed class Assets : ResourceModel;
}
