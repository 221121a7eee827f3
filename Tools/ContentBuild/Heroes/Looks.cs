namespace Pelso.ContentBuild.Heroes;

/// Eye colours run from dark (top) to glowing (bottom). Tilt: -1 gentle, +1 sharp. Narrow eyes read older.
sealed record EyeLook(string Dark, string Mid, string Glow, float Width = 1, float Height = 1, float Tilt = 0, float Lash = 1);

/// One lock of hair: a centre line from root to tip and its greatest width. Negative width: a spike, widest at its root. Blunt: cut straight.
sealed record Lock(SKPoint[] Line, float Width, bool Blunt = false)
{
    /// "x,y x,y x,y width; ..." one lock per semicolon; "width=" makes it blunt.
    public static Lock[] Parse(string text) => text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(one =>
    {
        int cut = one.LastIndexOf(' ');
        return new Lock(Curve.Points(one[..cut]), Curve.Number(one[(cut + 1)..].TrimEnd('=')), one.EndsWith('='));
    }).ToArray();
}

/// Hair in layers. Mass: the shape behind head and body. Back: locks behind the body. Side: in front of the ears.
/// Fringe: over the forehead. Top: loose locks drawn last.
sealed record HairLook(string Color, string Tip, string Fringe, string Side = "", string Mass = "", string Back = "", string Top = "",
    string Cap = HairLook.RoundCap, string? Streak = null, int StreakLock = -1)
{
    public const string RoundCap = "-106,14! -121,-40 -113,-100 -74,-150 0,-174 74,-150 113,-100 121,-40 106,14! 88,-40 50,-80 0,-88 -50,-80 -88,-40";
}

/// A comic sign beside the head.
enum MoodSign { None, Vein, Burst, Sparkle }

enum MouthShape { Closed, Open, Wave, Teeth, Round }

/// Everything that changes in a face. Smile lifts the mouth corners and the lower lids.
sealed record Expression(string Name, float EyeOpen = 1, float LidUp = 0, float Shut = 0, float BrowUp = 0, float BrowAngle = 0,
    float MouthWidth = 1, float Smile = 0.6f, float MouthOpen = 0, MouthShape Mouth = MouthShape.Closed, float Blush = 0.5f,
    float LookX = 0, float LookY = 0, float Iris = 1, bool Tear = false, bool Sweat = false, MoodSign Sign = MoodSign.None)
{
    public static readonly Expression Neutral = new("");
}
