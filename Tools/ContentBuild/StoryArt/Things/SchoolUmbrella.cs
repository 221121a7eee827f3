using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>A child's umbrella of yellow cloth, hooked over the back of the bench.</summary>
static class SchoolUmbrella
{
    static readonly Shades _cloth = Shades.Of(Tone.Hex("FFD838")), _cane = Shades.Of(Tone.Hex("B8683A")), _steel = Shades.Of(Tone.Hex("B8C4E0"));

    /// <summary>Where the upper edge of the bench's back is, as seen from the crook.</summary>
    const float Board = -7;

    public static void Draw(SKCanvas c) => c.Move(146, 464, () =>
    {
        using var cloth = Curve.Closed("-9,96! -30,112! -27,118! -35,180 -30,250 -7,326! 7,326! 26,250 33,180 27,114! 31,108! 9,96!");
        c.Throw(cloth, -13, 9);
        c.Trace($"0,56! 0,352!", _steel.Line, 11);
        c.Trace($"0,56! 0,352!", _steel.Light, 5);
        Crook(c);
        c.Part(cloth, _cloth, 3, .4f);
        c.Inside(cloth, () => Folds(c));
        Band(c);
    }, .76f, 9);

    /// <summary>It bends over the board, behind which it ends.</summary>
    static void Crook(SKCanvas c)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Trace($"-9,84! -10,30 -16,22", Tone.Hex("7A4A70").Fade(.7f), 16), 4);
        using var behind = Curve.Poly(12, Board - 2, 90, Board - 18, 90, 120, 12, 120);
        c.Save();
        c.ClipPath(behind, SKClipOperation.Difference, true);
        c.Cord($"0,92! 0,10 14,-18 38,-16 48,4 48,40", _cane, 21, 16);
        c.Trace($"-4,88! -4,10 11,-22 37,-21", _cane.Light, 3.4f);
        c.Restore();
        foreach (var y in new[] { 34, 62 }) c.Trace($"-8,{y} 0,{y + 3} 8,{y}", _cane.Line.Fade(.7f), 2.4f);
    }

    /// <summary>Wound around the stick, so that each rib lies on the next.</summary>
    static void Folds(SKCanvas c)
    {
        foreach (var (top, middle, low) in new[] { (-17, -22, -5), (-2, -8, -2), (13, 8, 1), (24, 23, 4) })
        {
            c.Stroke($"{top},104 {middle + 5},190 {low},330", 10, _cloth.Shade.Fade(.5f), .4f, .2f);
            c.Trace($"{top},104 {middle},190 {low},330", _cloth.Line.Fade(.8f), 1.8f);
            c.Trace($"{top - 4},108 {middle - 4},190 {low - 2},322", Tone.Hex("FFF4A8"), 3.4f);
        }
        c.Wash(SKBlendMode.Multiply, new SKPoint(34, 0), new SKPoint(-34, 0), Tone.White, Tone.White, Tone.Hex("F0B890"));
    }

    /// <summary>With a button of brass.</summary>
    static void Band(SKCanvas c)
    {
        using var band = Curve.Closed("-35,164! 0,174 34,166! 34,184! 0,193 -35,183!");
        c.Throw(band, 0, 4);
        c.Part(band, _cloth, 2.4f, .3f);
        c.Trace($"-31,169 0,178 30,171", Tone.White.Fade(.8f), 1.4f);
        using var button = Geo.Disc(13, 181, 6);
        c.Part(button, Shades.Of(Tone.Hex("E8EEFF")), 2, .4f);
    }
}
