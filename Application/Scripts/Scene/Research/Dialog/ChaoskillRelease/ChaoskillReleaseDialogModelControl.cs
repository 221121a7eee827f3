/*
 * Keeps the release list with its order and marks, and turns button presses into changes of them.
 * Changes go out through the required callbacks: the number of panels, the whole list, a single
 * panel, or the points. Initialize has to run first, since it fetches the list that the index in
 * ButtonAction refers to.
 */
using Press = Pelso.Scene.Research.ChaoskillReleaseDialogDefine.ButtonAction;

namespace Pelso.Scene.Research;

/// <summary>The list with its order and marks, and what the marks cost.</summary>
public sealed class ChaoskillReleaseDialogModelControl(int points, Func<IEnumerable<ChaoskillReleaseDialogData>> source) : ModelBase
{
    List<ChaoskillReleaseDialogData> _chaoskillReleaseDialogDatas = [];
    bool _isOrderAsc;

    public required Action<int> ActionCreatePanelObject { get; init; }
    public required Action<List<ChaoskillReleaseDialogData>, bool> ActionSetPanelData { get; init; }
    public required Action<ChaoskillReleaseDialogData, int> ActionSetPanelIndexData { get; init; }
    public required Action<ChaoskillReleaseDialogReleaseData> ActionSetReleaseData { get; init; }

    /// <summary>
    /// A new skill counts once selected, a known one once raised, and then only with its marked
    /// steps. A selected new skill of 10 and a known one raised by a step of 20 make 30.
    /// </summary>
    public int GetReleaseConsumPoint() => _chaoskillReleaseDialogDatas.Where(static data => data.IsNew ? data.IsSelected : data.IsChange)
        .Sum(static data => data.IsNew ? data.ConsumePoint : data.LevelupConsumePoint);

    public void Initialize()
    {
        CreateData();
        SetData();
    }

    public void ButtonAction(Press press, int index, int levels)
    {
        if (press == Press.Reset) SoundManager.PlaySeCancel();
        else if (press == Press.Release) SoundManager.PlaySeConfirm();
        else SoundManager.PlaySeTap();
        switch (press)
        {
            // Select and Level change one entry and return, so only its panel and the points are
            // sent again. The other presses go on to SetData, which sorts and sends the whole
            // list.
            case Press.Select: Mark(index, static data => data.IsSelected ^= true); return;
            case Press.Level: Mark(index, data => data.SetLevelPlus(levels)); return;
            case Press.Reset: _chaoskillReleaseDialogDatas.ForEach(static data => data.LevelReset()); break;
            // Fetches the list anew from the source. No points are deducted here.
            case Press.Release: CreateData(); break;
            case Press.Order: _isOrderAsc = !_isOrderAsc; break;
        }
        SetData();
    }

    void Mark(int index, Action<ChaoskillReleaseDialogData> change)
    {
        change(_chaoskillReleaseDialogDatas[index]);
        ActionSetPanelIndexData(_chaoskillReleaseDialogDatas[index], index);
        SetReleaseData();
    }

    void CreateData()
    {
        _chaoskillReleaseDialogDatas = [.. source()];
        // The count goes out before SetData sends the contents, so that the panels can be made
        // before they are filled.
        ActionCreatePanelObject(_chaoskillReleaseDialogDatas.Count);
    }

    /// <summary>What is acquired comes last, and always ascends.</summary>
    void SetData()
    {
        // False sorts before true, which puts the acquired last. Negating the id reverses the
        // order: 3 and 7 come as 7, 3 unless _isOrderAsc is set.
        _chaoskillReleaseDialogDatas = [.. _chaoskillReleaseDialogDatas.OrderBy(static data => data.IsAcquired)
            .ThenBy(data => data.IsAcquired || _isOrderAsc ? data.SkillId : -data.SkillId)];
        ActionSetPanelData(_chaoskillReleaseDialogDatas, _isOrderAsc);
        SetReleaseData();
    }

    void SetReleaseData() => ActionSetReleaseData(new(points, GetReleaseConsumPoint()));
}
