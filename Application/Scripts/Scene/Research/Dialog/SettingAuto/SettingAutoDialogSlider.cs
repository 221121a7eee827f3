/*
 * A slider for a percentage that moves freely while dragged and snaps when the pointer is
 * released. SetTemplate must run once before SetProbablity, which writes over the text that serves
 * as the format.
 */
using Pelso.Engine.Events;

namespace Pelso.Scene.Research.Dialog.SettingAuto;

/// <summary>Comes to rest on tens, and on 25 and 75.</summary>
public sealed class SettingAutoDialogSlider : Component, IPointerUpHandler
{
    [Field] int _probabilityMin, _probabilityMax = 100;
    [Field] Slider _sliderProbability = null!;
    [Field] OskorText _textProbability = null!;

    string _templateProbability = "";

    public float Probability => _sliderProbability.Value;

    /// <summary>
    /// Integer division rounds down: 27 gives 25 and 79 gives 75, while 34 gives 30 and 72 gives
    /// 70.
    /// </summary>
    public static int Snap(float value) => (int)value / 5 * 5 is (25 or 75) and var quarter ? quarter : (int)value / 10 * 10;

    public void SetTemplate()
    {
        _templateProbability = _textProbability.Value;
        _sliderProbability.ValueChanged += SetProbablity;
    }

    public void SetProbablity(float value)
    {
        // Set without notice, because this method itself handles ValueChanged and would otherwise
        // call itself again.
        _sliderProbability.SetValueWithoutNotify(Math.Clamp(value, _probabilityMin, _probabilityMax));
        SetValueText();
    }

    public void OnPointerUp(PointerEvent pointer) => SetProbablity(Snap(Probability));

    /// <summary>
    /// Shows the snapped value during a drag too, so the player sees where the slider will rest.
    /// </summary>
    void SetValueText() => _textProbability.Value = string.Format(_templateProbability, Snap(Probability));
}
