/*
 * Shows a script's name and title as a row, and hands the name to a listener on a tap.
 */
namespace Pelso.Scene.Adv;

/// <summary>One script in the viewer's list.</summary>
public sealed class AdvScrollViewNode : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _label = null!, _title = null!;

    public void SetLabel(string name, string title) => (_label.Value, _title.Value) = (name, title);

    /// <summary>
    /// The label is read at the tap and not here, so a reused row passes on the script that it
    /// shows by then.
    /// </summary>
    public void OnClickAddListener(Action<string> chosen) => _button.Clicked += () => chosen(_label.Value);
}
