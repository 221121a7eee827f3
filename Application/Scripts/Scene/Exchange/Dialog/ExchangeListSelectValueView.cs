/*
 * Ties four step buttons to a CountPicker that is bounded by max and reports each change to the
 * owner. Initialize builds the picker; until then Count reads 1.
 */
namespace Pelso.Scene.Exchange;

/// <summary>How many are exchanged. The owner shows the count.</summary>
public sealed class ExchangeListSelectValueView : ViewBase
{
    [Field] OskorButton _plusButton = null!, _minusButton = null!, _plus10Button = null!, _minus10Button = null!;

    CountPicker? _picker;

    public int Count => _picker?.Count ?? 1;

    public void Initialize(int max, Action<int> changed, CancellationToken token)
    {
        _picker = new(_minus10Button, _minusButton, _plusButton, _plus10Button, max, leapsToMost: false);
        _picker.Bind(changed, token);
        _plus10Button.Interactable = Count + CountPicker.Leap < max;
    }
}
