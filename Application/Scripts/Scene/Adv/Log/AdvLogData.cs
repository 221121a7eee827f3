namespace Pelso.Scene.Adv;

/// <param name="NameColor">"Player", "Default" or "Mob"</param>
public sealed record AdvLogData(string CharaName, string NameColor, string Text, bool IsChoice);
