/*
 * Lets a help row fold and unfold: a change of the toggle plays a tap sound and shows or hides the
 * part below, while SetOpen lets subclasses put toggle and part into the same state from code.
 */
namespace Pelso.Scene.Dialog.Help;

/// <summary>A row that opens and closes what lies below it.</summary>
public abstract class HelpItem : Component
{
    [Field] Text _titleTitle = null!;
    [Field] OskorToggle _toggle = null!;
    [Field] SceneObject _below = null!;

    protected override void OnCreated() => _toggle.ValueChanged += ToggleAct;

    void ToggleAct(bool isOn)
    {
        SoundManager.PlaySeTap();
        _below.SetActive(isOn);
    }

    protected void SetTitle(long stringId) => _titleTitle.Value = StringManager.GetString(stringId);

    /// <summary>Without a sound.</summary>
    protected void SetOpen(bool isOpen)
    {
        // No event is raised here, so ToggleAct does not run and the part below must be switched
        // separately.
        _toggle.SetIsOnWithoutNotify(isOpen);
        _below.SetActive(isOpen);
    }
}
