namespace Pelso.SystemManager;

public sealed class SePlayer : PlayerBase
{
    public static string GetCueText(int kind, int group, int number) => $"Sound{kind:00}_{group:0000}_{number:0000}";

    /// <summary>Cue sheet and cue name of a sound that every screen may use.</summary>
    public static (string CueSheet, string CueName) GetCommonCueSData(int number) => (GetCueText(1, 1, 1), GetCueText(1, 1, number));

    protected override void OnUpdate() => Tick();
}
