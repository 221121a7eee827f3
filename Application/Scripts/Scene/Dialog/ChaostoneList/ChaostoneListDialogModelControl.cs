using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ChaostoneList;

public class ChaostoneListDialogModelControl(ChaostoneListDialog.DialogArgs args) : ModelBase
{
    readonly TaskCompletionSource<ChaostoneListDialog.DialogResult> _choice = new();

    public FilterSetting FilterSetting { get; set; } = new();
    public SortSetting SortSetting { get; set; } = new();
    /// <summary>Those that are shown, in their order.</summary>
    public List<ChaostoneData> ChaostoneDatas { get; private set; } = [];
    public Task<ChaostoneListDialog.DialogResult> Choice => _choice.Task;

    public virtual void GetSortFilter() => (FilterSetting, SortSetting) = SortFilterSettingSaveDataManager.Load(PelsoLocalSaveKey.ChaostoneDialogList);

    public virtual void SortFilterSave() => SortFilterSettingSaveDataManager.Save(PelsoLocalSaveKey.ChaostoneDialogList, FilterSetting, SortSetting);

    /// <returns>false when the filter leaves no stone; the list then stays as it was</returns>
    public bool ChaostoneListFomation()
    {
        var stones = SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(FilterSetting, SortSetting);
        if (stones.Count == 0) return false;
        ChaostoneDatas = OverrideChaostoneList(stones.ConvertAll(stone => ChaostoneData.Of(stone, args)));
        return true;
    }

    public void Pick(ChaostoneModel stone) => _choice.TrySetResult(new(stone, false, false));

    public void CloseRental() => _choice.TrySetResult(new(null, false, true));

    protected virtual List<ChaostoneData> OverrideChaostoneList(List<ChaostoneData> sorted) => sorted;
}
