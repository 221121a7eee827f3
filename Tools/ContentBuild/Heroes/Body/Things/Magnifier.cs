using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A glass that makes small finds large, and the eye behind it, as soon as it is held before the face.</summary>
sealed class Magnifier(Puppet puppet, Frame frame, HeroLook look)
{
    const float Size = 1.6f, Middle = 104, Radius = 39.5f;

    /// <summary>How the handle lies in the fingers.</summary>
    const float Across = -90, Deep = -8;

    /// <summary>Between these angles of the forearm the hand is at the face.</summary>
    public const float Raised = 88, Folded = 190;

    /// <summary>Painted as for whatever is in a hand. What was looked for sits on the rim.</summary>
    public static void Draw(SKCanvas c, SKColor accent) => c.Move(0, Deep, () =>
    {
        new Prop(PropKind.Lens, accent).Draw(c);
        c.Move(0, Middle, () => Crystal(c), 1.1f, 192);
        c.Move(-49, Middle + 33, () => Butterfly(c), .66f, 226);
    }, Size, Across);

    public void AddEye()
    {
        const float slanting = 38;
        var grip = Frame.Down(frame.Wrist(1), 1, Hands.Grasp * frame.Build.Hand);
        puppet.Part("lensEye", 172.26f, puppet.On("handR"), c => c.Move(grip.X, grip.Y, () => c.Move(0, Deep, () =>
            c.Move(0, Middle * Size, () => Eye(c), turn: 180 + slanting), turn: Across), turn: -Frame.Hanging))
            .In("HandR", (float)HandShape.Carry).While("ForeR", Raised, Folded);
    }

    void Eye(SKCanvas c)
    {
        const float larger = 1.34f;
        var (skin, hair) = (Shades.Skin(look.Skin), Shades.Hair(look.Hair.Color));
        using var glass = Geo.Disc(0, 0, Radius * Size);
        c.Fill(glass, skin.Base);
        c.Inside(glass, () => c.Move(-2, 10, () =>
        {
            c.Spot(6, 40, 34, 16, Tone.Hex("FF8A9A").Thin(.5f), .2f);
            // the fringe is as large as the eye below it
            using var fringe = Curve.Closed($"-60,-70! -56,-24 -44,-4! -40,-28 -26,-40! -18,-34 -8,-20! -2,-36 8,-42! 22,-34 36,-18 42,2! 46,-30 60,-70!");
            using var shadow = fringe.Moved(3, 6);
            c.Fill(shadow, skin.Shade);
            c.Part(fringe, hair, 1.6f, .5f);
            // so large, lashes that run down beside the eye would be a bar
            var eye = look.Eyes with { Kind = EyeKind.Cat, Lash = look.Eyes.Lash * .8f };
            var (iris, lashes) = (new Iris(look.Eyes), new Lashes(eye, skin));
            using var white = new EyeShape(eye).White;
            c.Fill(white, Tone.White);
            c.Inside(white, () =>
            {
                iris.Draw(c);
                lashes.Shadow(c);
                iris.Gleam(c, 1);
            });
            lashes.Lower(c);
            lashes.Upper(c);
        }, larger));
        // the window of the room, round as the glass is
        c.Stroke($"-58,-8 -50,-36 -26,-56", 9, Tone.White.Thin(.85f), .5f, .3f);
        c.Stroke($"-60,10 -60,4", 8, Tone.White.Thin(.85f), .5f, .6f);
    }

    /// <summary>A feeling that somebody has lost, as large as the glass makes it.</summary>
    static void Crystal(SKCanvas c)
    {
        var gem = Shades.Of(Tone.Hex("FF4D7E"));
        c.Part($"-13,-30! 13,-30! 25,-9! 0,32! -25,-9!", gem, 0);
        foreach (var (facet, color) in new[]
        {
            (Curve.Closed($"-13,-30! 0,-30! -9,-9! -25,-9!"), gem.Base.Mix(Tone.White, .62f)),
            (Curve.Closed($"0,-30! 13,-30! 25,-9! 9,-9!"), gem.Base.Mix(Tone.White, .3f)),
            (Curve.Closed($"0,-30! 9,-9! -9,-9!"), gem.Base.Mix(Tone.White, .45f)), (Curve.Closed($"-25,-9! -9,-9! 0,32!"), gem.Base.Mix(Tone.White, .2f)),
            (Curve.Closed($"9,-9! 25,-9! 0,32!"), gem.Shade),
        })
            using (facet) c.Fill(facet, color);
    }

    static void Butterfly(SKCanvas c)
    {
        var (wing, body) = (Shades.Of(Tone.Hex("4E9BF0")), Shades.Of(Tone.Hex("3A3060")));
        foreach (var side in new[] { -1, 1 })
        {
            c.Part($"{side * 2},4! {side * 14},2 {side * 27},12 {side * 22},27 {side * 10},24", Shades.Of(Tone.Hex("9CD4FF")), .6f);
            c.Part($"{side * 2},2! {side * 8},-18 {side * 26},-30 {side * 37},-22 {side * 34},-4 {side * 20},6", wing, .8f);
            using var spot = Curve.Oval(side * 25, -16, 5, 6);
            c.Part(spot, Shades.Of(Tone.Hex("F4FBFF")), 1, 0);
            c.Stroke($"{side},-10 {side * 5},-24 {side * 12},-30", 2.2f, body.Line, .8f);
        }
        c.Part($"0,-13 3.6,-8 3,10 0,21 -3,10 -3.6,-8", body, .3f);
    }
}
