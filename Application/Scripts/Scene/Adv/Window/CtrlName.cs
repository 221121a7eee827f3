/*
 * Shows the speaker's name on a plate in a named colour set, and remembers both values as they
 * were given.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The plate with the speaker's name.</summary>
public sealed class CtrlName : Component
{
    [Field] OskorColorSetController _colorCtrl = null!;
    [Field] Text _text = null!;

    public string ChrNameOrigin { get; private set; } = "";
    public string ColorCodeOrigin { get; private set; } = "";

    public void SetName(string charaName, string colorCode)
    {
        (ChrNameOrigin, ColorCodeOrigin, _text.Value) = (charaName, colorCode, charaName);
        // An empty code, as ResetCharaName passes, falls back to MobPlate, while ColorCodeOrigin
        // stays empty.
        _colorCtrl.SetApplyingColorSetName(colorCode.Or(AdvTables.MobPlate));
    }
}
