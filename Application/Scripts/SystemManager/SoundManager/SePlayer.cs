namespace Pelso.SystemManager;

public sealed class SePlayer : PlayerBase
{
    readonly HashSet<(string, string)> _begunInFrame = [];

    public static string GetCueText(int kind, int group, int number) => $"Sound{kind:00}_{group:0000}_{number:0000}";

    /// <summary>Cue sheet and cue name of a sound that every screen may use.</summary>
    public static (string CueSheet, string CueName) GetCommonCueSData(int number) => (GetCueText(1, 1, 1), GetCueText(1, 1, number));

    /// <summary>Twice in one frame, as by a back button and by what it leads to, an effect would only be louder.</summary>
    public override void Play()
    {
        if (_begunInFrame.Add((AtomSource.CueSheet, AtomSource.CueName))) base.Play();
    }

    protected override void OnUpdate()
    {
        _begunInFrame.Clear();
        Tick();
    }
}
