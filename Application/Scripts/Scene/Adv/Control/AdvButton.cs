using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>A button of the story's interface that shows whether its switch is on.</summary>
public sealed class AdvButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorColorSetController _colorCtrl = null!;

    public OskorButton Button => _button;

    public void ChangeColor(bool isOn) => _colorCtrl.applyingColorSetIndex = isOn ? 1 : 0;
}
