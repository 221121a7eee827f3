namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>The check boxes of one category of a filter.</summary>
public abstract class FilterPanelBase : Component
{
    public abstract void SetPanel(FilterSetting setting);
    public abstract void ResetCheckBox();
    public abstract void WriteTo(FilterSetting setting);
}

/// <summary>The toggles below it stand for the values of the category, one each, in their order or against it.</summary>
public abstract class FilterPanelBase<T>(Func<FilterSetting, List<T>> category, bool isReversed = false) : FilterPanelBase where T : struct, Enum
{
    Toggle[] _toggles = [];

    /// <summary>In the order of their checking.</summary>
    public List<T> CheckedList { get; private set; } = [];

    public override void SetPanel(FilterSetting setting)
    {
        var values = Enum.GetValues<T>();
        if (isReversed) Array.Reverse(values);
        _toggles = [.. Object.GetComponentsInChildren<Toggle>(true)];
        CheckedList = [.. category(setting).Intersect(values)];
        foreach (var (toggle, value) in _toggles.Zip(values))
        {
            toggle.SetIsOnWithoutNotify(CheckedList.Contains(value));
            toggle.ValueChanged += isOn =>
            {
                SoundManager.PlaySeConfirm();
                if (isOn) CheckedList.Add(value);
                else CheckedList.Remove(value);
            };
        }
    }

    public override void ResetCheckBox()
    {
        foreach (var toggle in _toggles) toggle.SetIsOnWithoutNotify(false);
        CheckedList.Clear();
    }

    public override void WriteTo(FilterSetting setting) => category(setting).AddRange(CheckedList);
}
