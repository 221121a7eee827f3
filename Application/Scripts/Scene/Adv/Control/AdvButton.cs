/*
 * Keeps the look of a switch button and its readiness for taps in step, by picking one of three
 * colour sets and setting Interactable.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>A button of the story's interface that shows whether its switch is on.</summary>
public sealed class AdvButton : Component
{
    /// <summary>
    /// Indexes into the controller's colour sets, whose order has to match.
    /// </summary>
    const int Off = 0, On = 1, Disabled = 2;

    [Field] OskorButton _button = null!;
    [Field] OskorColorSetController _colorCtrl = null!;

    public OskorButton Button => _button;

    /// <summary>
    /// Adds to the listeners already there; the same action added twice runs twice for one tap.
    /// </summary>
    public void AddListener(Action tap) => _button.Clicked += tap;

    public void RaycastTarget(bool takesTaps) => _button.Interactable = takesTaps;

    public void SetColorSet(int colorSet) => _colorCtrl.applyingColorSetIndex = colorSet;

    /// <summary>
    /// Changes the colour alone. After DisableBtn the button would look switched on or off but
    /// still take no taps.
    /// </summary>
    public void ChangeIconColor(bool isOn) => SetColorSet(isOn ? On : Off);

    /// <summary>Also ends <see cref="DisableBtn"/>.</summary>
    public void ChangeSpriteActive(bool isOn)
    {
        RaycastTarget(true);
        ChangeIconColor(isOn);
    }

    public void DisableBtn()
    {
        RaycastTarget(false);
        SetColorSet(Disabled);
    }
}
