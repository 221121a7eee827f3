/*
 * Builds one panel for each entry under the scroll content and passes taps to ActionButtonEvent.
 * It remembers the diamond panel, whose count can change while the list is open.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog;

public sealed class RecoveryItemListDialogView : ViewBase
{
    [Field] Template _recoveryItemPanel = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Transform _linkPopUp = null!;
    [Field] Text _txtNg = null!;

    /// <summary>
    /// Null until an entry without an item is built; SetDiaPanelNum does nothing before that.
    /// </summary>
    RecoveryItemListDialogPanel? _diaItemListDialogPanel;

    /// <summary>What follows when an entry is chosen.</summary>
    public Func<RecoveryItemListData, Task> ActionButtonEvent { get; set; } = null!;

    public void SetNgText(string text)
    {
        _txtNg.Value = text;
        _txtNg.Object.SetActive(text.Length > 0);
    }

    public void SetDiaPanelNum(int num) => _diaItemListDialogPanel?.SetPossessionNum(num);

    /// <summary>
    /// ConvertAll creates the panels in the order of the entries, and their icons then load side by
    /// side.
    /// </summary>
    public Task TaskInitialize(List<RecoveryItemListData> entries, CancellationToken cancellationToken) => Task.WhenAll(entries.ConvertAll(entry =>
    {
        var panel = _recoveryItemPanel.Create(_scrollRect.Content).GetComponent<RecoveryItemListDialogPanel>()!;
        if (entry.IsDia) _diaItemListDialogPanel = panel;
        panel.OnClickButton.Bind(() => ActionButtonEvent(entry), cancellationToken);
        return panel.TaskSetData(entry, _linkPopUp, cancellationToken);
    }));
}
