using Press = Pelso.Scene.Research.ChaoskillReleaseDialogDefine.ButtonAction;

namespace Pelso.Scene.Research;

/// <summary>The list with its order and marks, and what the marks cost.</summary>
public sealed class ChaoskillReleaseDialogModelControl(int points, Func<IEnumerable<ChaoskillReleaseDialogData>> source) : ModelBase
{
    List<ChaoskillReleaseDialogData> _datas = [];
    bool _isOrderAsc;

    public required Action<List<ChaoskillReleaseDialogData>, bool> ActionSetPanelData { get; init; }

    /// <summary>Is told the points at hand, and those that the marks cost.</summary>
    public required Action<int, int> ActionSetReleaseData { get; init; }

    public int GetReleaseConsumPoint() => _datas.Sum(static data => !data.IsNew ? data.LevelupConsumePoint : data.IsSelected ? data.ConsumePoint : 0);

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
            case Press.Select: _datas[index].IsSelected ^= true; break;
            case Press.Level: _datas[index].SetLevelPlus(levels); break;
            case Press.Reset: _datas.ForEach(static data => data.LevelReset()); break;
            case Press.Release: CreateData(); break;
            case Press.Order: _isOrderAsc = !_isOrderAsc; break;
        }
        SetData();
    }

    void CreateData() => _datas = [.. source()];

    /// <summary>What is acquired comes last, and always ascends.</summary>
    void SetData()
    {
        _datas = [.. _datas.OrderBy(static data => data.IsAcquired).ThenBy(data => data.IsAcquired || _isOrderAsc ? data.Skill.ID : -data.Skill.ID)];
        ActionSetPanelData(_datas, _isOrderAsc);
        ActionSetReleaseData(points, GetReleaseConsumPoint());
    }
}
