/*
 * Holds the state behind the stone picker: sort and filter, the shown list and the player's
 * choice. SetChaostoneList loads the saved settings and sends out the first list, the DialogClose
 * methods rebuild it, and ViewClickAction handles taps. Callbacks and token should be set before
 * SetChaostoneList, as a missing callback is skipped. A choice completes Chosen, for which the
 * facilitator's DialogMain waits.
 */
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.SortFilter;
using static Pelso.Scene.Dialog.ChaostoneList.ChaostoneListDialogDefines;

namespace Pelso.Scene.Dialog.ChaostoneList;

public class ChaostoneListDialogModelControl(ChaostoneListDialog.DialogArgs args) : ModelBase
{
    readonly TaskCompletionSource _chosen = new();
    CancellationToken _cancellationToken;

    public FilterSetting FilterSetting { get; protected set; } = new();
    public SortSetting SortSetting { get; protected set; } = new();
    /// <summary>Those that are shown, in their order.</summary>
    public List<ChaostoneData> ChaostoneDatas { get; private set; } = [];
    /// <summary>The stone that was picked.</summary>
    public ChaostoneModel? ChaostoneModel { get; private set; }
    public bool IsCloseRental { get; private set; }
    /// <summary>Done when a stone is picked, or the player wants to borrow one.</summary>
    public Task Chosen => _chosen.Task;

    public Action<IReadOnlyList<IChaostoneListData>>? ActionSetChaostoneList { get; set; }
    public Action<FilterSetting, SortSetting, CancellationToken>? ActionSetFilterSortSetting { get; set; }
    public Action<SortType>? ActionSetSortType { get; set; }

    /// <summary>
    /// Until this is called the token is the default one, which never cancels.
    /// </summary>
    public void SetCancellationToken(CancellationToken cancellationToken) => _cancellationToken = cancellationToken;

    public virtual void GetSortFilter() => (FilterSetting, SortSetting) = SortFilterSettingSaveDataManager.Load(PelsoLocalSaveKey.ChaostoneDialogList);

    public virtual void SortFilterSave() => SortFilterSettingSaveDataManager.Save(PelsoLocalSaveKey.ChaostoneDialogList, FilterSetting, SortSetting);

    /// <summary>Shows the stones under the sort and filter of last time.</summary>
    public void SetChaostoneList()
    {
        GetSortFilter();
        ActionSetFilterSortSetting?.Invoke(FilterSetting, SortSetting, _cancellationToken);
        // At the start there is no earlier list to keep, so an empty result is sent out as an
        // empty list.
        if (!ChaostoneListFomation()) ActionSetChaostoneList?.Invoke([]);
    }

    /// <summary>
    /// The setting is stored first because ChaostoneListFomation reads it from the property. The
    /// result tells the caller whether a new list was shown.
    /// </summary>
    public bool SortDialogClose(SortSetting sortSetting)
    {
        SortSetting = sortSetting;
        return ChaostoneListFomation();
    }

    public bool FilterDialogClose(FilterSetting filterSetting)
    {
        FilterSetting = filterSetting;
        return ChaostoneListFomation();
    }

    /// <param name="index">a place in the list that is shown</param>
    public void ViewClickAction(ClickActionType type, int index)
    {
        // Once a choice is made later taps are dropped; otherwise they could change the result, or
        // complete _chosen twice, which throws.
        if (Chosen.IsCompleted) return;
        switch (type)
        {
            // A tap on a stone that is Disable or Same matches no case, so nothing happens, not
            // even the sound.
            case ClickActionType.Chaostone when !ChaostoneDatas[index].IsDisable:
                ChaostoneModel = ChaostoneDatas[index].ChaostoneModel;
                Close();
                break;
            case ClickActionType.ChaostoneDetail:
                SoundManager.PlaySeTap();
                // Has no IsDisable guard, so a stone that cannot be picked can still be looked at.
                // The picker stays open meanwhile.
                ButtonFlow.Start(() => TaskChaostoneDetailDialog(ChaostoneDatas[index].ChaostoneModel));
                break;
            case ClickActionType.Rental:
                IsCloseRental = true;
                Close();
                break;
        }
    }

    /// <summary>
    /// Lets a derived class change the list before it is shown. What it returns becomes
    /// ChaostoneDatas, so the indexes of taps refer to that list.
    /// </summary>
    protected virtual List<ChaostoneData> OverrideChaostoneList(List<ChaostoneData> sorted) => sorted;

    /// <returns>false when the filter leaves no stone; the list then stays as it was</returns>
    bool ChaostoneListFomation()
    {
        var stones = SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(FilterSetting, SortSetting);
        if (stones.Count == 0) return false;
        // Replaced before the callbacks run, because a tap's index is looked up here and must
        // match the list on screen.
        ChaostoneDatas = OverrideChaostoneList(stones.ConvertAll(stone => new ChaostoneData(stone, args)));
        ActionSetSortType?.Invoke(SortSetting.SelectedSortType);
        ActionSetChaostoneList?.Invoke(ChaostoneDatas);
        return true;
    }

    Task TaskChaostoneDetailDialog(ChaostoneModel stone) => ChaostoneDetailDialog.Open(stone, _cancellationToken);

    void Close()
    {
        SoundManager.PlaySeTap();
        // Wakes DialogMain, possibly within this very call, so the stone or IsCloseRental has to
        // be set before Close is called.
        _chosen.SetResult();
    }
}
