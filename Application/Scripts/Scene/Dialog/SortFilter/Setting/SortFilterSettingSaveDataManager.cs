using System.Text.Json;

namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>Keeps each list's choice on the device, under a key of the list's own.</summary>
public static class SortFilterSettingSaveDataManager
{
    public static bool ContainsKey(string key) => LocalSaveManager.ContainsString(key);

    public static void Save(string key, FilterSetting? filterSetting, SortSetting? sortSetting)
    {
        var data = new SortFilterSettingSaveData(filterSetting?.CreateSaveData() ?? "", sortSetting?.CreateSaveData() ?? "");
        LocalSaveManager.SetString(key, JsonSerializer.Serialize(data, SortFilterJson.Plain.SortFilterSettingSaveData));
        LocalSaveManager.Save();
    }

    /// <summary>What was not saved, or cannot be read, comes as a new setting.</summary>
    public static (FilterSetting FilterSetting, SortSetting SortSetting) Load(string key)
    {
        if (LocalSaveManager.GetString(key, null) is not { } text) return (new(), new());
        try
        {
            var data = JsonSerializer.Deserialize(text, SortFilterJson.Plain.SortFilterSettingSaveData);
            return (data?.GetFilterSetting() ?? new(), data?.GetSortSetting() ?? new());
        }
        catch (JsonException fault)
        {
            Log.Warning($"the saved choice of {key} cannot be read: {fault.Message}");
            return (new(), new());
        }
    }
}
