namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Marks one of the things that the player owns.</summary>
/// <param name="stored">what the home screen has now; it need not be among the entries</param>
public abstract class PickerPresenter<TEntry>(Roles roles, PickerView view, TEntry? stored) : PresenterBase(roles) where TEntry : class
{
    PickerPanel? _currentPanel;

    /// <summary>Is told whether there is something to change.</summary>
    public Action<bool>? UpdateButton { get; set; }

    protected abstract IReadOnlyList<TEntry> Entries { get; }

    /// <summary>None while no panel is marked.</summary>
    protected TEntry? Marked { get; private set; }
    protected virtual bool IsChanged => Marked != null && Marked != stored;

    public void TaskCreate()
    {
        view.NoneTextObj?.SetActive(Entries.Count == 0);
        foreach (var entry in Entries)
        {
            var panel = CreatePanel(entry, view.LinkObj);
            Bind(panel.Button, () => Mark(entry, panel));
            if (entry == stored) Mark(entry, panel);
        }
        CheckUpdateButton();
    }

    public abstract IDialogResult CloseDialog(bool isCancel);

    protected abstract PickerPanel CreatePanel(TEntry entry, Transform parent);

    protected void CheckUpdateButton() => UpdateButton?.Invoke(IsChanged);

    void Mark(TEntry entry, PickerPanel panel)
    {
        _currentPanel?.SelectedObj.SetActive(false);
        (Marked, _currentPanel) = (entry, panel);
        panel.SelectedObj.SetActive(true);
        CheckUpdateButton();
    }
}
