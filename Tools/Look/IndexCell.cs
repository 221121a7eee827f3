/*
 * Shows a name split into its folder and its last part, and passes the whole name on when clicked.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace Pelso.LookTool;

public sealed class IndexCell : Component
{
    [Field] Button _button = null!;
    [Field] Text _folder = null!, _label = null!;

    string _name = "";
    Action<string> _open = null!;

    public void Show(string name, Action<string> open)
    {
        (_name, _open) = (name, open);
        // "System/Scene/All" splits into "System/Scene/" and "All"; without a slash the index is 0
        // and the folder stays empty.
        var slash = name.LastIndexOf('/') + 1;
        _folder.Value = name[..slash];
        _label.Value = name[slash..];
    }

    /// <summary>
    /// Subscribed once; the fields are read at the click, so a reused cell opens its latest name.
    /// </summary>
    protected override void OnCreated() => _button.Clicked += () => _open(_name);
}
