/*
 * Moves a count of steps above or below a base value by four buttons, and switches off the buttons
 * that would leave the bounds. The owner binds the buttons once with one of the two Initialize
 * methods and calls UpdateSelectValueView when the base or the bounds change. Each step ends in
 * Change, which stores the count, refreshes the buttons and tells the owner.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog;

/// <summary>Four buttons that move a value between two bounds. The owner shows the value.</summary>
public sealed class SelectValueView : ViewBase
{
    [Field] OskorButton _plusButton = null!;
    [Field] OskorButton _minusButton = null!;
    [Field] OskorButton _maxButton = null!;
    [Field] OskorButton _minButton = null!;
    /// <summary>Has a set for each value.</summary>
    [Field(Optional = true)] OskorColorSetController? _colorSetController;

    /// <summary>
    /// The bounds are values, not steps: with a base of 10 and a maximum of 15, Count can reach 5.
    /// </summary>
    int _baseValue, _max, _min;

    /// <summary>Steps beyond the base value.</summary>
    public int Count { get; set; }

    public int CurrentCount => _baseValue + Count;

    /// <summary>Gets <see cref="Count"/> after each change.</summary>
    public Action<int>? OnClickButton { get; set; }

    /// <summary>Asked where the owner decides on the most; it answers with <see cref="SetMaxButonCount"/>.</summary>
    public Action? OnClickMaxButton { get; set; }

    public void Initialize(int baseValue, int min, int max, CancellationToken cancellationToken)
    {
        UpdateSelectValueView(baseValue, min, max);
        // The bounds are read at the click, so a later update of them applies without binding
        // again.
        Bind(Change, () => Change(_max - _baseValue), DialogButtonSEType.Tap, cancellationToken);
    }

    /// <summary>
    /// Here the maximum button only asks the owner, and the other three also change the colour set
    /// with each step.
    /// </summary>
    public void InitializeWithoutMax(int baseValue, int min, int max, CancellationToken cancellationToken)
    {
        UpdateSelectValueView(baseValue, min, max);
        SetColorSetController(min);
        Bind(SetMaxButonCount, () => OnClickMaxButton?.Invoke(), DialogButtonSEType.Confirm, cancellationToken);
    }

    /// <summary>
    /// Count is kept, and the buttons are judged by it. An owner that wants to start again from the
    /// new base sets Count to 0 before this call.
    /// </summary>
    public void UpdateSelectValueView(int baseValue, int min, int max)
    {
        (_baseValue, _min, _max) = (baseValue, min, max);
        SetColorSetController(baseValue);
        SetButtonEnable();
    }

    /// <summary>
    /// The set is chosen by the value and not by the steps: a base of 2 and a count of 3 apply set
    /// 5.
    /// </summary>
    public void SetMaxButonCount(int count)
    {
        SetColorSetController(_baseValue + count);
        Change(count);
    }

    public void SetColorSetController(int index) => _colorSetController?.applyingColorSetIndex = index;

    void Bind(Action<int> change, Action toMax, DialogButtonSEType sound, CancellationToken cancellationToken)
    {
        _plusButton.OnClickAsObservable().Bind(() => change(Count + 1), cancellationToken, sound);
        _minusButton.OnClickAsObservable().Bind(() => change(Count - 1), cancellationToken, sound);
        _maxButton.OnClickAsObservable().Bind(toMax, cancellationToken, sound);
        _minButton.OnClickAsObservable().Bind(() => change(_min - _baseValue), cancellationToken, sound);
    }

    /// <summary>
    /// Does not clamp. The disabled buttons keep clicks within the bounds, and an owner that calls
    /// SetMaxButonCount has to pass a count that fits.
    /// </summary>
    void Change(int count)
    {
        Count = count;
        SetButtonEnable();
        OnClickButton?.Invoke(count);
    }

    void SetButtonEnable()
    {
        // When both bounds equal the current value, all four buttons are off.
        _plusButton.Interactable = _maxButton.Interactable = CurrentCount < _max;
        _minusButton.Interactable = _minButton.Interactable = CurrentCount > _min;
    }
}
