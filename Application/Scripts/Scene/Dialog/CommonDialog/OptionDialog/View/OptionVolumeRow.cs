/*
 * Keeps a volume row's number, colours and slider in step with its switch. Both sliders call Show,
 * which reads their current values and ignores the one passed in.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.Option;

/// <summary>One kind of sound: its switch, and its volume, which rests while the switch is off.</summary>
public sealed class OptionVolumeRow : Component
{
    [Field] OskorSlider _mute = null!;
    [Field] Slider _slider = null!;
    [Field] ReleaseTrigger _release = null!;
    [Field] Text _volumeText = null!;
    [Field] OskorColorSetController _colors = null!;

    public OskorSlider Mute => _mute;
    public Slider Slider => _slider;
    /// <summary>
    /// A release on the resting slider is dropped, so it applies nothing and plays no trial.
    /// </summary>
    public Observable<Unit> OnRelease => _release.OnRelease.Where(_ => _slider.Interactable);

    protected override void OnCreated()
    {
        _mute.ValueChanged += Show;
        _slider.ValueChanged += Show;
        Show(0);
    }

    void Show(float _)
    {
        _volumeText.Value = $"{(int)_slider.Value}";
        _colors.applyingColorSetIndex = (int)_mute.Value;
        _slider.Interactable = _mute.Value == 1;
    }
}
