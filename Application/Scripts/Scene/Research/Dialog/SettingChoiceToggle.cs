namespace Pelso.Scene.Research.Dialog;

/// <summary>One choice of a group in the run's settings. Only the player's own pick sounds.</summary>
public abstract class SettingChoiceToggle : Component
{
    [Field] OskorToggle _toggle = null!;

    public bool IsOn => _toggle.IsOn;

    /// <summary>The others of the group go off.</summary>
    public void SetOn() => _toggle.SetIsOnWithoutNotify(true);

    public void SetAction() => _toggle.ValueChanged += static isOn =>
    {
        if (isOn) SoundManager.PlaySeTap();
    };
}
