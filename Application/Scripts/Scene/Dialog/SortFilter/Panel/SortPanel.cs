namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>One choice among the keys of all the panels below it, which the group beside it keeps exclusive.</summary>
public sealed class SortPanel : Component
{
    List<SortChoice> _choices = [];

    /// <summary>A key that no panel has selects the first.</summary>
    public void SetPanel(SortSetting setting)
    {
        _choices = [.. Object.GetComponentsInChildren<SortChoice>(true)];
        Select(_choices.Find(choice => choice.SortType == setting.SelectedSortType) ?? _choices.FirstOrDefault());
        foreach (var choice in _choices)
            choice.Toggle.ValueChanged += static isOn =>
            {
                if (isOn) SoundManager.PlaySeConfirm();
            };
    }

    public SortType GetSelectedSortType() => _choices.Find(static choice => choice.Toggle.IsOn)?.SortType ?? SortType.None;

    public void ResetSort() => Select(_choices.FirstOrDefault());

    void Select(SortChoice? selected) => _choices.ForEach(choice => choice.Toggle.SetIsOnWithoutNotify(choice == selected));
}
