using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The part of a text box that shows a line, and shakes.</summary>
public sealed class AdvWindow : Component
{
    public enum WindowTextType { Normal = 1, Shout = 2, Machine = 3, Monologue = 4 }

    /// <summary>By the type of the window; a monologue has none.</summary>
    [Field] SceneObject[] _windowBases = [];
    [Field] OskorColorSetController _namePlate = null!;
    [Field] Text _nameText = null!;
    [Field] SceneObject _textFeed = null!;
    [Field] AdvText _advText = null!;
    int _windowType = (int)WindowTextType.Normal;
    string _chrColorCode = "";

    public AdvText Text => _advText;

    public AdvWindowState State
    {
        get => new(_windowType, _nameText.Value, _chrColorCode, _advText.FontSize, _advText.Value);
        set
        {
            (_windowType, _nameText.Value, _chrColorCode, _advText.FontSize, _advText.Value) = value;
            foreach (var (i, look) in _windowBases.Index()) look.SetActive(i == _windowType - 1);
            _namePlate.SetApplyingColorSetName(_chrColorCode.Or(AdvTables.MobPlate));
            _namePlate.Object.SetActive(!value.ChrName.IsBlank);
            EnableCngtxt(value.Text.Length > 0);
        }
    }

    /// <summary>The mark that the page may be turned.</summary>
    public void EnableCngtxt(bool enable) => _textFeed.SetActive(enable);
}
