namespace Pelso.Scene.ResearchResult;

/// <summary>Keeps which part skills are chosen: three at most, and one only of the first category that has several.</summary>
public sealed class ResearchResultDialogController
{
    const int Full = 3;

    readonly List<ResearchResultProgressData.Partskill> datas = [];
    readonly List<long> selecteds = [];
    List<long> duplicates = [];
    long? _chosenDuplicate;

    /// <summary>Is told a panel's place, whether it is chosen, and whether it is locked.</summary>
    public Action<int, bool, bool>? ActionPanelActive { get; set; }
    public Action<bool>? ActionButtonConfirm { get; set; }

    public void Add(ResearchResultProgressData.Partskill skill) => datas.Add(skill);

    /// <summary>After all have been added.</summary>
    public void SetSelected()
    {
        selecteds.AddRange(datas.Where(static skill => skill.DefaultSelected).Select(static skill => skill.Id));
        duplicates = [.. datas.GroupBy(static skill => skill.CategoryKey, static skill => skill.Id).FirstOrDefault(static group => group.Count() > 1)
            ?? Enumerable.Empty<long>()];
        _chosenDuplicate = duplicates.Where(selecteds.Contains).Cast<long?>().FirstOrDefault();
        Show();
    }

    public void ToggleAction(long id, bool isOn)
    {
        selecteds.Remove(id);
        if (isOn) selecteds.Add(id);
        SwtichDuplicate(id, isOn);
        Show();
    }

    void SwtichDuplicate(long id, bool isAdded)
    {
        if (duplicates.Contains(id)) _chosenDuplicate = isAdded ? id : null;
    }

    void Show()
    {
        var isFull = selecteds.Count >= Full;
        foreach (var (place, skill) in datas.Index())
            ActionPanelActive?.Invoke(place, selecteds.Contains(skill.Id),
                _chosenDuplicate != null && duplicates.Contains(skill.Id) ? _chosenDuplicate != skill.Id : isFull);
        ActionButtonConfirm?.Invoke(isFull);
    }
}
