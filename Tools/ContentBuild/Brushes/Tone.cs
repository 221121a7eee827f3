namespace Pelso.ContentBuild.Brushes;

/// <summary>The colours of the game, and the rules by which all others are derived from them.</summary>
static class Tone
{
    public static readonly SKColor Ink = Hex("171433"), Night = Hex("231F4D"), Dusk = Hex("3A3478");
    public static readonly SKColor Lilac = Hex("B9B2FF"), Mist = Hex("E6E3FA"), Paper = Hex("FBFAFF"), White = SKColors.White;
    public static readonly SKColor Pink = Hex("FF5C93"), Mint = Hex("2ED3B7"), Orange = Hex("FF9A3C"), Gray = Hex("8B8FA8");
    public static readonly SKColor Red = Hex("FF4D5E"), Blue = Hex("3D8BFF"), Yellow = Hex("FFC531"), Green = Hex("34C77B");
    public static readonly SKColor Bronze = Hex("C98A5B"), Silver = Hex("B9C4D8");
    public static readonly SKColor Gold = Hex("FFD75E"), HoloPink = Hex("FF7AC8"), HoloCyan = Hex("5FE3FF");

    public static SKColor Hex(string rgb) => SKColor.Parse("#" + rgb);

    /// <summary>The holographic run of an SSR thing.</summary>
    public static void Holo(this SKCanvas c, SKPath p)
    {
        var b = p.Bounds;
        c.Fill(p, new SKPoint(b.Left, b.Top), new SKPoint(b.Right, b.Bottom), Gold, HoloPink, HoloCyan, Gold, HoloPink);
    }
}
