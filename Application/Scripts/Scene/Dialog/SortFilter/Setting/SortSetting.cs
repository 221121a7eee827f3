/*
 * Holds the sort key and direction of one list, and writes them as JSON.
 */
using System.Text.Json;

namespace Pelso.Scene.Dialog.SortFilter;

public sealed class SortSetting
{
    /// <summary>
    /// None means not chosen yet; SortFilterButton.SetButton replaces it where the list has a usual
    /// key.
    /// </summary>
    public SortType SelectedSortType { get; set; } = SortType.None;
    public SortOrder SortOrder { get; set; }

    public string CreateSaveData() => JsonSerializer.Serialize(this, SortFilterJson.Plain.SortSetting);
}
