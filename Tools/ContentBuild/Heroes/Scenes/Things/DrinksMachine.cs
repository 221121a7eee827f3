/*
 * Paints the front of a drinks machine from its sign down to the kickboard. Case fills the lit
 * window by calling Board for three shelves, and Board sets out tins and bottles, then the shelf,
 * then the buttons on it. Tin also serves Draw for the can that lies in the tray. The layer's
 * colour tints the casing and what is derived from it, while goods, glass and steel have tones of
 * their own. Later parts lie on earlier ones, so the order of the calls matters.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>It stands in the street, and its drinks stand in the light.</summary>
static class DrinksMachine
{
    /// <summary>
    /// Shared by the coin plate, the screws and the lids of the tins; Dark is for the flap.
    /// </summary>
    static readonly Shades Steel = Shades.Of(Tone.Hex("9AA8D0")), Dark = Shades.Of(Tone.Night);

    /// <summary>A drinks machine with its lit front; 0 is the middle of its upper edge.</summary>
    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // Passed on to the sign's lettering, the outlines and the kickboard, so one colour changes
        // them together.
        var body = Shades.Of(layer.Or(Tone.Hex("E8485A")));
        using var front = Geo.Round(new(-230, 0, 230, 1000), 14);
        c.Rim(front, body.Line, 2);
        c.Fill(front, new SKPoint(-230, 0), new SKPoint(230, 700), body.Light, body.Base, body.Shade);
        c.Stroke($"-216,20 -218,400 -214,980", 7, Tone.White.Fade(.6f), .3f, .4f);
        c.Fill(Geo.Round(new(-204, 18, 204, 78), 10), Tone.White, Tone.Hex("FFF0C8"));
        c.Text("じはんきさん", 0, 48, TextStyle.Title.At(44), body.Base, Align.Center);
        Case(c);
        // Fits between the window, which ends at 436, and the tray, which begins at 470.
        using var offer = Geo.Round(new(-204, 443, 92, 464), 5);
        c.Rim(offer, body.Line, 1.4f);
        c.Fill(offer, Tone.Hex("4AA8F8"), Tone.Hex("1E62D0"));
        c.Text("つめた〜い", -56, 454, TextStyle.Label.At(19), Tone.White, Align.Center);
        c.Part($"110,450! 200,450! 200,560! 110,560!", Steel, .4f);
        c.Fill(Geo.Round(new(150, 466, 158, 500), 2), Tone.Night);
        c.Spot(130, 486, 10, 10, Tone.Mint, .6f);
        // a can has already fallen
        using var frame = Geo.Round(new(-202, 470, 82, 580), 12);
        c.Shadow(frame, 4, 6);
        c.Rim(frame, body.Line, 1.6f);
        c.Fill(frame, Tone.White, Tone.Hex("A8B2D8"), Tone.Hex("6A74A8"));
        using var flap = Geo.Round(new(-190, 481, 70, 568), 8);
        c.Part(flap, Dark, .8f);
        // Tin stands on the point it is given, so 0,0 lets it turn about the middle of its base.
        // Turned by -82 it lies almost flat with its lid to the left. The flap's outline cuts off
        // what would stick out.
        c.Inside(flap, () => c.Move(-20, 546, () => Tin(c, 0, 0, Shades.Of(Tone.Yellow), 0), 1.1f, -82));
        // After the can, so that it lies behind the flap's pane.
        c.Fill(Geo.Round(new(-186, 485, 66, 516), 6), Tone.White.Fade(.5f), Tone.White.Fade(.16f));
        Kickboard(c, body);
        // somebody has looked after it before
        foreach (var turn in new[] { 42, -42 })
            c.Move(-72, 728, () =>
            {
                using var plaster = Geo.Round(new(-74, -21, 74, 21), 20);
                c.Part(plaster, Shades.Of(Tone.Hex("F4C89A")), 1.6f, .5f);
                c.Fill(Geo.Round(new(-24, -19, 24, 19), 4), Tone.Hex("FFE4C4"));
                foreach (var x in new[] { -56, -42, 42, 56 })
                    foreach (var hole in new[] { -8, 8 }) c.Spot(x, hole, 2.6f, 2.6f, Tone.Hex("B8784E"), .9f);
            }, turn: turn);
    }

    /// <summary>Sheet metal over the cooler, with its lock, its screws and years of shoes.</summary>
    static void Kickboard(SKCanvas c, Shades body)
    {
        // Dark outline here, and the same outline in a light tone 3 further right and down.
        // Together they read as a seam pressed into the metal.
        using var sheet = Geo.Round(new(-212, 600, 212, 960), 10);
        c.Line(sheet, body.Line.Fade(.75f), 3.4f);
        using var lit = Geo.Round(new(-209, 603, 215, 963), 10);
        c.Line(lit, body.Light.Mix(Tone.White, .4f).Fade(.7f), 2);
        foreach (var x in new[] { -194, 194 })
        {
            using var screw = Geo.Disc(x, 620, 7);
            c.Part(screw, Steel, 1.4f, .4f);
            c.Trace($"{x - 4},617! {x + 4},623!", Steel.Line, 2);
        }
        // Five slots, from 720 to 824, with a light line under each for its lower lip.
        for (var y = 720; y < 840; y += 26)
        {
            c.Fill(Geo.Round(new(20, y, 190, y + 13), 6), body.Line, body.Line.Mix(body.Shade, .5f));
            c.Trace($"26,{y + 14}! 184,{y + 14}!", body.Light.Mix(Tone.White, .4f).Fade(.8f), 2.4f);
        }
        // The seed is fixed, so the scuffs are the same on each build and do not depend on the
        // layer.
        var dice = new Random(12);
        for (var i = 0; i < 26; i++)
        {
            // Four draws go into a scuff: place across, place down, length and rise. Another draw
            // in between would move those that follow. The longest may pass the sheet's edge at
            // 212 but stays on the front, which ends at 230.
            var (x, y) = (dice.Next(-200, 190), 640 + dice.Next(300));
            // Every third mark is dark, the rest are light, like dents and scratches side by side.
            c.Stroke($"{x},{y} {x + 10},{y - 2} {x + 14 + dice.Next(22)},{y - dice.Next(9)}", 2.4f, (i % 3 == 0 ? body.Line : body.Light).Fade(.55f), .3f, .1f);
        }
    }

    /// <summary>Three lit boards behind a pane.</summary>
    static void Case(SKCanvas c)
    {
        using var glass = Geo.Round(new(-204, 90, 204, 436), 12);
        c.Fill(glass, Tone.Hex("E8F8FF"), Tone.Hex("8CC4F0"), Tone.Hex("5A8CD0"));
        c.Inside(glass, () =>
        {
            c.Layer(SKBlendMode.Screen, () => c.Glow(0, 96, 260, Tone.White), 4);
            c.Fill(Geo.Round(new(-190, 95, 190, 103), 4), Tone.White);
            // The shelves lie at 176, 288 and 400. The last is 30 deep and ends at 430, just above
            // the window's lower edge at 436.
            for (var row = 0; row < 3; row++) Board(c, 176 + row * 112, row);
            // the street is mirrored in it, and the wall of the case throws its shade inwards
            c.Layer(SKBlendMode.Multiply, () => c.Line(glass, Tone.Hex("5A70B8"), 15), 5);
            // Slanting gleams, painted after the goods so that these seem to be behind glass, and
            // cut off by its outline.
            c.Fill(Curve.Poly(-204, 262, -32, 90, 26, 90, -204, 320), Tone.White.Fade(.34f));
            c.Fill(Curve.Poly(-204, 340, 46, 90, 60, 90, -204, 354), Tone.White.Fade(.34f));
            c.Fill(Curve.Poly(20, 436, 204, 252, 204, 330, 98, 436), Tone.White.Fade(.22f));
        });
        // Outside the Inside call, so the line keeps its full width. The lighter one over it is 4
        // narrower and leaves 2 of dark on either side.
        c.Line(glass, Tone.Hex("6A1E4A"), 9);
        c.Line(glass, new SKPoint(-204, 90), new SKPoint(204, 436), Tone.White, Tone.Hex("8A90C8"), 5);
    }

    static void Board(SKCanvas c, float y, int row)
    {
        SKColor[] tins = [Tone.Red, Tone.Blue, Tone.Yellow, Tone.Mint, Tone.Orange, Tone.Pink];
        // The shelf's own shadow on the back wall. It starts 2 above the shelf's lower edge, so
        // that no light gap is left between them.
        c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(-204, y + 28, 204, y + 44), 0), Tone.Hex("7A9CD8").Fade(.8f)), 5);
        for (var column = 0; column < 5; column++)
        {
            // The goods are 79 apart about the middle, and i counts them through all three shelves
            // from 0 to 14. Kind, colour, print and sold-out mark all come from this number, so
            // the window looks mixed without any chance in it.
            var (x, i) = (-158 + column * 79, row * 5 + column);
            c.Layer(SKBlendMode.Multiply, () => c.Fill(Geo.Round(new(x - 12, y - 62, x + 33, y), 8), Tone.Hex("7AA4DC").Fade(.8f)), 4);
            // Bottles are 1, 7 and 13, one on each shelf. As 5 is one less than 6, the colour goes
            // back one step each time: 2, 1, 0, 5, 4. Hence no colour comes twice on a shelf.
            if (i % 6 == 1) Bottle(c, x, y, Shades.Of(tins[(i * 5 + 2) % 6]));
            else Tin(c, x, y, Shades.Of(tins[(i * 5 + 2) % 6]), i % 3);
        }
        // Painted after the goods, it covers the outlines at their feet, and they seem to stand on
        // it.
        c.Fill(Geo.Round(new(-204, y, 204, y + 30), 0), Tone.Hex("FFFFFF"), Tone.Hex("C4CCE8"), Tone.Hex("8C96C4"));
        c.Trace($"-204,{y + 1}! 204,{y + 1}!", Tone.White, 3);
        // A second round, since the buttons sit on the shelf's front edge and would be covered if
        // drawn along with the goods.
        for (var column = 0; column < 5; column++)
        {
            // True for 1, 5, 9 and 13. These get a red button, the sold-out word and a reddish
            // lamp; the others show the price and a mint one.
            var (x, isOut) = (-158 + column * 79, (row * 5 + column) % 4 == 1);
            var button = Shades.Of(isOut ? Tone.Red : Tone.Hex("2E8AE8"));
            using var key = Geo.Round(new(x - 27, y + 7, x + 27, y + 24), 7);
            c.Rim(key, button.Line, 1.4f);
            c.Fill(key, button.Light, button.Base, button.Shade);
            c.Text(isOut ? "売切" : "120", x - 4, y + 15, TextStyle.Label.At(15), Tone.White, Align.Center);
            c.Spot(x + 19, y + 15, 4, 4, isOut ? Tone.Hex("FFD0C8") : Tone.Mint, .6f);
        }
    }

    /// <param name="print">which of three is on it</param>
    static void Tin(SKCanvas c, float x, float y, Shades tone, int print)
    {
        // x is the middle and y the foot. The tin is 68 high and 44 wide, narrower at both ends.
        using var tin = Curve.Closed($@"{x - 17},{y - 68}! {x + 17},{y - 68}! {x + 22},{y - 60}! {x + 22},{y - 6}!
            {x + 18},{y}! {x - 18},{y}! {x - 22},{y - 6}! {x - 22},{y - 60}!");
        c.Rim(tin, tone.Line, 1.4f);
        c.Fill(tin, tone.Base);
        c.Inside(tin, () =>
        {
            // 0 is a dot and 1 a wave; any other number gives the star.
            if (print == 0) c.Spot(x, y - 33, 13, 13, Tone.Hex("FFF6DC"), .9f);
            else if (print == 1) c.Stroke($"{x - 26},{y - 26} {x - 8},{y - 44} {x + 8},{y - 24} {x + 26},{y - 42}", 13, Tone.White, .5f, .9f);
            else c.Fill(Geo.Star(x, y - 33, 18, 5, .5f, 2), Tone.White);
            // Metal rims at top and foot, over the print, which can run to the edge. The shading
            // comes after both, so that they curve together.
            foreach (var (top, high) in new[] { (y - 70, 9), (y - 6, 8) }) c.Fill(Geo.Round(Geo.Box(x - 24, top, 48, high), 0), Tone.Hex("DCE4F8"));
            // round: dark towards both sides, and the tube above is mirrored along it
            c.Fill(tin, new SKPoint(x - 22, 0), new SKPoint(x + 22, 0), tone.Line.Fade(.5f), tone.Line.Fade(0), tone.Line.Fade(0), tone.Line.Fade(.12f),
                tone.Line.Fade(.66f));
            c.Fill(Geo.Round(new(x - 18, y - 59, x - 14.6f, y - 8), 2), Tone.White.Fade(.9f));
        });
        // Drawn outside the tin's outline, because half of the lid rises above it, to 72 over the
        // foot.
        c.Part(Curve.Oval(x, y - 68, 17, 4), Steel, 1, .2f);
        c.Spot(x, y - 68, 6, 2, Steel.Line, .8f);
    }

    static void Bottle(SKCanvas c, float x, float y, Shades tone)
    {
        // Stands on y like a tin but is taller: 82 to the mouth and 90 with its cap.
        using var bottle = Curve.Closed($@"{x - 8},{y - 82}! {x + 8},{y - 82}! {x + 9},{y - 66} {x + 19},{y - 50} {x + 19},{y}!
            {x - 19},{y}! {x - 19},{y - 50} {x - 9},{y - 66}");
        c.Rim(bottle, tone.Line, 1.2f);
        c.Fill(bottle, new SKPoint(x - 19, 0), new SKPoint(x + 19, 0), tone.Base, tone.Light.Mix(Tone.White, .7f), tone.Light, tone.Base);
        c.Inside(bottle, () =>
        {
            c.Fill(Geo.Round(new(x - 20, y - 84, x + 20, y - 62), 0), Tone.White.Fade(.6f));
            // The label has a gradient across the same width as the glass, so it seems to go round
            // the bottle.
            c.Fill(Geo.Round(new(x - 20, y - 42, x + 20, y - 16), 0), new SKPoint(x - 19, 0), new SKPoint(x + 19, 0), tone.Shade, tone.Base, tone.Line);
            c.Spot(x, y - 29, 8, 8, Tone.White, .8f);
        });
        // Reaches 4 below the mouth, which hides the open upper edge of the glass.
        c.Part($"{x - 10},{y - 90}! {x + 10},{y - 90}! {x + 10},{y - 78}! {x - 10},{y - 78}!", tone, .4f);
        c.Stroke($"{x - 12},{y - 52} {x - 12},{y - 28} {x - 12},{y - 4}", 5, Tone.White, .5f, .3f);
    }
}
