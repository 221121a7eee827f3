namespace Pelso.Scene.Exchange;

/// <summary>Steps of one and of ten, from 1 up to a most. The owner shows the count.</summary>
public sealed class ExchangeListSelectValueView : ViewBase
{
    const int Leap = 10;

    [Field] OskorButton _plusButton = null!, _minusButton = null!, _plus10Button = null!, _minus10Button = null!;

    int _max;

    public int Count { get; private set; } = 1;

    public void Initialize(int max, Action<int> changed, CancellationToken token)
    {
        _max = max;
        foreach (var (button, step) in new[] { (_plusButton, 1), (_minusButton, -1), (_plus10Button, Leap), (_minus10Button, -Leap) })
            button.OnClickAsObservable().Bind(() =>
            {
                Count = Math.Max(1, Math.Min(Count + step, _max));
                SetButtons();
                changed(Count);
            }, token);
        SetButtons();
        _plus10Button.Interactable = Count + Leap < max;
    }

    void SetButtons()
    {
        (_plusButton.Interactable, _plus10Button.Interactable) = (Count < _max, Count + Leap <= _max);
        _minusButton.Interactable = _minus10Button.Interactable = Count > 1;
    }
}
