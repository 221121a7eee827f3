/*
 * Joins a button, a caption, colours and an icon into one tab. It does not remember whether it is
 * selected; TabRow does and tells it.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>A tab that can say that something new lies behind it.</summary>
public class MarkedTab : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorColorSetController _colors = null!;
    [Field] OskorText _caption = null!;
    [Field] SceneObject _newIcon = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void SetCaption(string caption) => _caption.Value = caption;
    /// <summary>
    /// The sets are looked up by name, so the controller needs both of these.
    /// </summary>
    public void SetSelected(bool isSelected) => _colors.SetApplyingColorSetName(isSelected ? "Selected" : "UnSelected");
    public void SetActiveNewIcon(bool isActive) => _newIcon.SetActive(isActive);
}
