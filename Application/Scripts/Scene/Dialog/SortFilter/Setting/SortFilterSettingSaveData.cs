using System.Text.Json;
using System.Text.Json.Serialization;

namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>What is saved of one list: each setting as a text of its own, which is empty where the list keeps none.</summary>
sealed record SortFilterSettingSaveData([property: JsonPropertyName("_filterSetting")] string Filter, [property: JsonPropertyName("_sortSetting")] string Sort)
{
    public FilterSetting? GetFilterSetting() => Filter.Length == 0 ? null : JsonSerializer.Deserialize(Filter, SortFilterJson.Plain.FilterSetting);
    public SortSetting? GetSortSetting() => Sort.Length == 0 ? null : JsonSerializer.Deserialize(Sort, SortFilterJson.Plain.SortSetting);
}
