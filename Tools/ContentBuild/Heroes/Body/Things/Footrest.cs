using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hero has put down to set a foot on it. Painted with the middle of its foot at 0,0.</summary>
sealed class Footrest(Puppet puppet, Frame frame)
{
    static readonly Shades Tin = Shades.Of(Tone.Hex("D8572E")), Steel = Shades.Of(Tone.Hex("AEBCCB")), Stone = Shades.Of(Tone.Hex("A79CB0")),
        Moss = Shades.Of(Tone.Hex("7FA05A"));

    public void Toolbox() => Add(207, Toolbox);

    /// <summary>It lies nearer to us than the other foot.</summary>
    public void Rock() => Add(214, c => c.Move(0, 30, () => Rock(c), 1.16f));

    void Add(float x, Action<SKCanvas> paint)
    {
        puppet.Node("footrest", puppet.HasNode("ground") ? "ground" : null, x, frame.Sole);
        puppet.Parameter("Footrest", 0, 1, steps: true);
        puppet.Part("footrest", 12, puppet.On("footrest"), c => c.Move(x, frame.Sole, () => paint(c))).In("Footrest", 1);
    }

    /// <summary>From its flat top one looks over the land.</summary>
    static void Rock(SKCanvas c)
    {
        using var rock = Curve.Closed("-120,0! -134,-50! -104,-118! -74,-154! 58,-165! 96,-133! 132,-66! 126,0!");
        c.Part(rock, Stone, 3.4f, 0);
        c.Inside(rock, () =>
        {
            c.Part($"-128,-72! -104,-118! -74,-154! 58,-165! 96,-133! 126,-70! 38,-44! -56,-40!", Stone with { Base = Stone.Base.Mix(Stone.Light, .6f) }, 0);
            c.Turned(Stone, Cloth.Leather, $"38,-44! 126,-70! 140,-50! 140,10! 44,10! 52,-20!");
            c.Turned(Stone, Cloth.Leather, $"-56,-40! -46,-26! -62,-12! -50,10! -96,10! -88,-20! -128,-72!");
            c.Stone(rock, Tone.Hex("A58FB4"), 3);
            c.Spot(-14, -92, 92, 15, Stone.Line.Thin(.8f), .4f);
            foreach (var crack in new FormattableString[] { $"-56,-40 -46,-26 -62,-12 -52,2", $"38,-44 52,-20 46,2", $"52,-20 84,-22 104,-12" })
                c.Stroke(crack, 4, Stone.Line, .3f);
            c.Edge(rock, Stone);
        });
        c.Part($"-134,2! -140,-20! -128,-12! -122,-34! -112,-12! -98,-26! -94,-8! -80,-16! -74,2!", Moss, .5f);
        c.Part($"82,2! 90,-16! 98,-6! 110,-28! 116,-8! 130,-20! 136,2!", Moss, .5f);
    }

    /// <summary>Seen from a little above, so that a sole has something to stand on.</summary>
    static void Toolbox(SKCanvas c)
    {
        using var box = Curve.Closed("-134,-142! 134,-142! 134,0! -134,0!");
        c.Part(box, Tin, 2.8f, 0);
        c.Inside(box, () =>
        {
            c.Turned(Tin, Cloth.Leather, $"58,-152! 74,-80 62,10! 200,10! 200,-152!");
            c.Turned(Tin, Cloth.Leather, $"-200,-152! 200,-152! 200,-104! -200,-104!");
        });
        var lid = Shades.Of(Tin.Base.Mix(Tone.Paper, .25f));
        c.Part($"-112,-198! 112,-198! 138,-142! -138,-142!", lid, .7f);
        c.Part($"-138,-142! 138,-142! 138,-114! -138,-114!", Tin, .7f);
        c.Part($"-70,-184! 50,-186! 92,-174 78,-164 30,-163 -20,-165 -62,-174", Shades.Of(Tin.Line.Mix(Tin.Shade, .25f)), 0);
        foreach (var x in new[] { -84, 84 }) c.Part($"{x - 15},-128! {x + 15},-128! {x + 15},-84! {x - 15},-84!", Steel, .4f);
        c.Stroke($"-122,-10 0,-6 122,-10", 5, Tin.Shade, .5f, .8f);
        // light on the edges, and what years of work have left
        c.Trace($"-130,-109! 54,-109!", Tin.Light, 3.4f);
        c.Trace($"-129,-102! -129,-12!", Tin.Light.Thin(.8f), 3.4f);
        foreach (var (x, y, length) in new[] { (-110, -52, 20), (76, -58, 24), (86, -48, 14) })
        {
            c.Stroke($"{x},{y} {x + length / 2},{y - 7} {x + length},{y - 16}", 4, Steel.Light, .4f);
            c.Stroke($"{x},{y + 3} {x + length / 2},{y - 4} {x + length},{y - 13}", 2, Tin.Line.Thin(.7f), .4f);
        }
        Name(c);
        foreach (var side in new[] { -1, 1 }) c.Part($"{side * 136},-34! {side * 104},2! {side * 136},2!", Steel, .5f);
        foreach (var x in new[] { -128, 128 })
            foreach (var y in new[] { -92, -12 }) c.Spot(x - MathF.Sign(x) * 10, y, 5, 5, Steel.Light, .6f);
        // folded down before the box, as a foot is on its lid
        c.Trace($"-46,-120! -46,-74 -34,-66 34,-66 46,-74 46,-120!", Steel.Line, 13);
        c.Trace($"-46,-120! -46,-74 -34,-66 34,-66 46,-74 46,-120!", Steel.Base, 8);
        c.Part($"-32,-74! 32,-74! 32,-58! -32,-58!", Shades.Of(Tone.Hex("3A3450")), .5f);
    }

    /// <summary>Sprayed on through a stencil, whose bridges stay free.</summary>
    static void Name(SKCanvas c)
    {
        c.Text("ROKU", 0, -30, new TextStyle(Weight.Black, 42), Tone.Hex("FFF0D8"), Align.Center);
        c.Trace($"-70,-30! 70,-30!", Tin.Base, 3);
    }
}
