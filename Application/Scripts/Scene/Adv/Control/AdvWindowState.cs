namespace Pelso.Scene.Adv;

/// <summary>What the text box shows; a step back puts it there again.</summary>
public readonly record struct AdvWindowState(int WindowType, string ChrName, string ChrColorCode, float FontSize, string Text);
