namespace Pelso.ContentBuild.Brushes;

/// <summary>The colours of the game, and the rules by which all others are derived from them.</summary>
static class Tone
{
    public static readonly SKColor Ink = Kit.Color("ink"), Night = Kit.Color("night"), Dusk = Kit.Color("dusk");
    public static readonly SKColor Lilac = Kit.Color("lilac"), Mist = Kit.Color("mist"), Paper = Kit.Color("paper"), White = SKColors.White;
    public static readonly SKColor Pink = Kit.Color("pink"), Mint = Kit.Color("mint"), Orange = Kit.Color("orange"), Gray = Kit.Color("gray");
    public static readonly SKColor Red = Kit.Color("red"), Blue = Kit.Color("blue"), Yellow = Kit.Color("yellow"), Green = Kit.Color("green");
    public static readonly SKColor Bronze = Kit.Color("bronze"), Silver = Kit.Color("silver");
    public static readonly SKColor Gold = Kit.Color("gold"), HoloPink = Kit.Color("rose"), HoloCyan = Kit.Color("cyan");

    public static SKColor Hex(string rgb) => SKColor.Parse("#" + rgb);

    /// <summary>The holographic run of an SSR thing.</summary>
    public static void Holo(this SKCanvas c, SKPath p)
    {
        var b = p.Bounds;
        c.Fill(p, new SKPoint(b.Left, b.Top), new SKPoint(b.Right, b.Bottom), Gold, HoloPink, HoloCyan, Gold, HoloPink);
    }
}
