namespace Pelso.Scene.Dialog;

public sealed class CardLevelUpDialogAnimationView : Component
{
    public Action? OnLevelUpEnd { get; set; }

    /// <summary>Called by the motion at its end.</summary>
    public void HideLevelUpEffect() => OnLevelUpEnd?.Invoke();
}
