using Pelso.Scene;

namespace Pelso.CommonComponent;

/// <summary>Steps of one and of ten, from 1 up to a most. The owner shows the count.</summary>
/// <param name="leapsToMost">a step of ten that would pass the most ends there, in place of being refused</param>
public sealed class CountPicker(OskorButton minusTen, OskorButton minus, OskorButton plus, OskorButton plusTen, int most, bool leapsToMost)
{
    public const int Leap = 10;

    public int Count { get; private set; } = 1;

    public void Bind(Action<int> changed, CancellationToken token)
    {
        foreach (var (button, step) in new[] { (minusTen, -Leap), (minus, -1), (plus, 1), (plusTen, Leap) })
            button.OnClickAsObservable().Bind(() =>
            {
                Count = Math.Max(1, Math.Min(Count + step, most));
                SetButtons();
                changed(Count);
            }, token);
        SetButtons();
    }

    void SetButtons()
    {
        (plus.Interactable, plusTen.Interactable) = (Count < most, Count + (leapsToMost ? 1 : Leap) <= most);
        minus.Interactable = minusTen.Interactable = Count > 1;
    }
}
