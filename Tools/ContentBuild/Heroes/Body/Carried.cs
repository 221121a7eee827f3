using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hero has along wherever he stands. Painted with the grip at 0,0, as it hangs from a resting hand.</summary>
static class Carried
{
    /// <returns>the side of the picture on which the hand is, and the thing in it</returns>
    public static IEnumerable<(int Side, Action<SKCanvas> Thing)> By(HeroLook look, Costume wear)
    {
        if (wear.Has(Trim.Clipboard)) yield return (-1, Clipboard);
        if (wear.Has(Trim.Spanner)) yield return (-1, c => Spanner(c, Shades.Of(look.Accent)));
        if (wear.Has(Trim.Lamp)) yield return (1, c => c.Move(0, 0, () => new Prop(PropKind.Lamp, look.Accent).Draw(c), turn: 180));
        if (wear.Has(Trim.Pillow)) yield return (-1, c => Pillow(c, Shades.Of(look.Accent)));
    }

    static void Clipboard(SKCanvas c) => c.Move(0, 0, () =>
    {
        var (board, paper, metal) = (Shades.Of(Tone.Hex("B07A48")), Shades.Of(Tone.Paper), Shades.Of(Tone.Silver));
        c.Part($"-62,-14! 62,-14! 62,176! -62,176!", board, .7f);
        c.Part($"-52,4! 52,4! 52,166! -40,166! -52,154!", paper, .5f);
        foreach (var (y, end) in new[] { (34, 40), (54, 30), (74, 40) }) c.Trace($"-40,{y}! {end},{y}!", Tone.Gray, 3.6f);
        c.Trace($"-40,142! -18,118 4,130 40,96", Tone.Blue, 5);
        c.Part($"-26,-24! 26,-24! 30,10! -30,10!", metal, .5f);
    });

    static void Spanner(SKCanvas c, Shades grip) => c.Move(0, 0, () =>
    {
        var steel = Shades.Of(Tone.Hex("AEBCCB"));
        c.Part($"-11,-64! 11,-64! 14,176! -14,176!", steel, .8f);
        c.Part($"-14,-70! 14,-70! 15,52! -15,52!", grip, .7f);
        c.Part($"-16,164! -46,190 -50,236 -30,262! -16,222! 16,222! 30,262! 50,236 46,190 16,164!", steel, 1);
        using var hole = Geo.Disc(0, -50, 6);
        c.Fill(hole, grip.Line);
    }, turn: -90);

    /// <summary>Held in the arms, it lies across the body: what is down here is then on the right.</summary>
    static void Pillow(SKCanvas c, Shades trim) => c.Move(0, -34, () =>
    {
        var linen = Shades.Of(Tone.Hex("FBF3E6"));
        c.Part($"-92,-150! -60,-126 0,-138 60,-128 94,-152! 82,-112 92,-10 84,112 96,154! 58,130 0,142 -58,130 -94,152! -84,110 -94,-8 -82,-112", linen, 2.4f);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (1, 1), (-1, 1) })
        {
            c.Stroke($"{x * 84},{y * 140} {x * 66},{y * 112} {x * 58},{y * 82}", 6, linen.Shade, .2f);
            c.Stroke($"{x * 80},{y * 138} {x * 50},{y * 120} {x * 30},{y * 116}", 5, linen.Shade, .2f);
        }
        c.Trace($"-78,-132 -72,-112 -82,-8 -72,112 -80,136", trim.Base, 5);
        c.Trace($"78,-134 72,-112 80,-10 72,112 82,138", trim.Base, 5);
    });
}
