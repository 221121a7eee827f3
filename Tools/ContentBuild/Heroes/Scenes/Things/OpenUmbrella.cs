using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Who is below it sees the day through its cloth, on which blossoms are printed. 0 is where all its ribs meet. One that "stands" has a pole and a heavy foot.
/// </summary>
static class OpenUmbrella
{
    const int Ribs = 10;

    static readonly Shades _steel = Shades.Of(Tone.Hex("C4CAE8")), _ash = Shades.Of(Tone.Hex("E0A066")), _stone = Shades.Of(Tone.Hex("B4B8E0"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var cloth = Shades.Of(layer.Or(Tone.Blue));
        for (var i = 0; i < Ribs; i++) Gore(c, cloth, i);
        for (var i = 0; i < Ribs; i++) Rib(c, cloth, i);
        c.Spot(0, 0, 60, 46, cloth.Line.Fade(.7f), .3f);
        if (layer.Has("stands")) Pole(c);
    }

    static void Pole(SKCanvas c)
    {
        const int foot = 712;
        c.Ground(-14, foot + 16, 96, 20, Tone.Hex("8A74A8"));
        using var stone = Geo.Svg(FormattableString.Invariant($"M-72 {foot - 10} V{foot + 10} A72 18 0 0 0 72 {foot + 10} V{foot - 10}Z"));
        using var top = Curve.Oval(0, foot - 10, 72, 18);
        c.Part(stone, _stone, 3, .5f);
        c.Part(top, _stone, 2.4f, .2f);
        c.Fill(top, _stone.Light, _stone.Base);
        c.Cord($"0,0! 0,{foot - 60}!", _ash, 23, 17);
        c.Trace($"-4,8! -4,{foot - 60}!", _ash.Light, 3.4f);
        c.Cord($"0,{foot - 76}! 0,{foot - 12}!", _steel, 32, 26);
        c.Trace($"-7,{foot - 72}! -7,{foot - 16}!", Tone.White, 4);
        c.Cord($"0,44! 0,76!", _steel, 32, 26);
        c.Trace($"-7,48! -7,72!", Tone.White, 4);
    }

    /// <param name="rib">those between two ribs are on the cloth</param>
    /// <param name="far">0 in the middle, 1 at the border</param>
    static SKPoint At(float rib, float far)
    {
        var (sin, cos) = MathF.SinCos((rib + .35f) * MathF.Tau / Ribs);
        return new(cos * far * 344, sin * far * 236 + 34 * far * far);
    }

    static void Gore(SKCanvas c, Shades cloth, int number)
    {
        var (left, right, hem, near) = (At(number, 1), At(number + 1, 1), At(number + .5f, .91f), At(number + .5f, .84f));
        using var gore = Curve.Closed($"0,0! {left.X},{left.Y}! {hem.X},{hem.Y} {right.X},{right.Y}!");
        c.Rim(gore, cloth.Line, 2.4f);
        var bright = cloth.Base.Mix(cloth.Light, number % 2 == 0 ? .45f : .28f);
        c.Fill(gore, default, hem, cloth.Shade.Mix(cloth.Line, .2f), cloth.Base.Mix(cloth.Shade, .4f), cloth.Base, bright, bright);
        c.Inside(gore, () =>
        {
            // it sags between the ribs, beside which it is darker
            c.Layer(SKBlendMode.Multiply, () =>
            {
                c.Trace($"0,0! {left.X},{left.Y}!", cloth.Shade.Mix(Tone.White, .3f), 22);
                c.Trace($"0,0! {right.X},{right.Y}!", cloth.Shade.Mix(Tone.White, .5f), 12);
            }, 6);
            Print(c, number);
            foreach (var (far, width) in new[] { (.95f, 5f), (.91f, 1.6f) })
                c.Trace($"{left.X * far},{left.Y * far}! {near.X * far * 1.08f},{near.Y * far * 1.08f} {right.X * far},{right.Y * far}!",
                    Tone.White.Fade(.75f), width);
        });
    }

    /// <summary>Blossoms drift inwards from the border, and the light makes them glow.</summary>
    static void Print(SKCanvas c, int number)
    {
        var dice = new Random(number + 5);
        for (var i = 0; i < 9; i++)
        {
            var far = .84f - i * .055f;
            var at = At(number + .22f + .56f * (i * .62f % 1), far);
            c.Move(at.X, at.Y, () =>
            {
                for (var petal = 0; petal < 5; petal++)
                    c.Move(0, 0, () => c.Fill("0,-2! -8,-10 -7,-20 -2,-22! 0,-19! 2,-22! 7,-20 8,-10", Tone.White.Fade(.62f)), turn: petal * 72);
                c.Spot(0, 0, 4, 4, Tone.Hex("FFE07A").Fade(.9f), .6f);
            }, (1.1f - i * .09f) * (.75f + .35f * dice.NextSingle()), dice.Next(72));
        }
    }

    /// <summary>With the stay that opens it, and a knob where the cloth is sewn to its end.</summary>
    static void Rib(SKCanvas c, Shades cloth, int number)
    {
        var end = At(number, 1);
        var joint = new SKPoint(end.X / 2, end.Y / 2);
        c.Trace($"0,0! {end.X + 2},{end.Y + 4}!", cloth.Line.Fade(.5f), 6);
        c.Cord($"0,0! {end.X},{end.Y}!", _steel, 5, 2.8f);
        c.Cord($"0,44! {joint.X},{joint.Y}!", _steel, 5.4f, 3.2f);
        c.Spot(joint.X, joint.Y, 5, 5, _steel.Line, .7f);
        using var knob = Geo.Disc(end.X, end.Y, 5);
        c.Part(knob, Shades.Of(Tone.Paper), 1.6f, .3f);
    }
}
