namespace Pelso.Scene.Dialog.SortFilterWithTab;

/// <summary>What the toggle beside it stands for in the tabbed dialog; the plain one counts differently.</summary>
public sealed class SortFilterWithTabDialogToggle : Component
{
    [Field] Toggle _toggle = null!;
    [Field] int _value;

    /// <summary>From 1.</summary>
    public int Value => _value;

    public Observable<Unit> OnToggle =>
        Observable.FromEvent<bool>(add => _toggle.ValueChanged += add, remove => _toggle.ValueChanged -= remove).AsUnitObservable();

    public void SetToggleValue(long bits) => _toggle.SetIsOnWithoutNotify((SortFilterWithTabDialogCommon.BitShift(_value) & ~bits) == 0);
}
