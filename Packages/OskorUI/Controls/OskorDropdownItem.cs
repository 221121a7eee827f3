using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>One choice in the open list of a dropdown.</summary>
public class OskorDropdownItem : OskorButton
{
    [Field(Below = true)] Text _label = null!;
    /// <summary>Seen at the present choice.</summary>
    [Field(Optional = true, Below = true)] Graphic? _mark;

    public void Show(string option, bool isChosen)
    {
        _label.Value = option;
        if (_mark != null) _mark.Enabled = isChosen;
    }
}
