/*
 * Hangs one piece of cloth for each character of the layer's first word, with a blank one at both
 * ends, and then lays the pole over their tops. A piece's number alone decides how it sways and
 * how its hem hangs, so the same word gives the same curtain each time. Within a piece the order
 * is cloth, threads, letter, folds and hem, all clipped to its outline.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The short linen curtain of a shop, a piece for each letter of its name and one more on both sides. Its pole is at 0.</summary>
static class ShopCurtain
{
    const int Wide = 134;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var (linen, words) = (Shades.Of(layer.Or(Tone.Hex("2E4FA8"))), layer.Word(0));
        // The row is centred on 0: three letters give five pieces, from -268 to 268. An empty word
        // gives two blank ones, at -67 and 67.
        for (var i = -1; i <= words.Length; i++)
            c.Move((i - (words.Length - 1) / 2f) * Wide, 0, () => Piece(c, linen, i, i < 0 || i == words.Length ? "" : words[i].ToString()));
        c.Part($"-400,-12! 400,-12! 400,8! -400,8!", Shades.Of(Tone.Hex("9A6238")), .5f);
    }

    static void Piece(SKCanvas c, Shades linen, int number, string letter)
    {
        // Pieces 0, 1 and 2 sway by -3, 2 and 0. The remainder keeps its sign in C#, so piece -1
        // gets -8 and leans farthest.
        var sway = number * 5 % 7 - 3f;
        using var piece = Curve.Closed($@"-65,0! 65,0! 63,90 {66 + sway},{180 + number % 2 * 6}!
            {sway},{187 - number % 2 * 5} {sway - 64},{180 - number % 2 * 4}! -64,80");
        c.Rim(piece, linen.Line, 2.4f);
        c.Fill(piece, linen.Base.Mix(linen.Shade, .4f), linen.Base, linen.Base.Mix(linen.Light, .25f));
        c.Inside(piece, () =>
        {
            Threads(c);
            // painted on it, so that it hangs in the same folds
            c.Text(letter, sway * .6f, 116, TextStyle.Title.At(96), Tone.Paper, Align.Center);
            c.Layer(SKBlendMode.Multiply, () =>
            {
                // Each fold starts at x above the pole and has moved by twice the sway at the hem,
                // as the cloth itself does.
                foreach (var (x, wide) in new[] { (-52f, 18f), (-12 + sway * 3, 26), (50, 22) })
                    c.Stroke($"{x},-10 {x + sway},90 {x + sway * 2},196", wide, Tone.Hex("9C94D0"), .8f, .4f);
            }, 5);
            c.Layer(SKBlendMode.SoftLight, () =>
            {
                foreach (var x in new[] { -32f, 24 + sway }) c.Stroke($"{x},-10 {x + sway},90 {x + sway * 2},196", 22, Tone.White, .8f, .4f);
            }, 5);
            c.Trace($"-70,{171 + sway * .3f}! 70,{171 - sway * .3f}!", linen.Line.Fade(.5f), 1.6f);
            // Stitches of 6 with gaps of 5, which sit 3 above the middle of the hem's line.
            for (var x = -60; x < 64; x += 11) c.Trace($"{x},{168 + sway * .3f}! {x + 6},{168 + sway * .3f}!", linen.Light, 2);
        });
    }

    static void Threads(SKCanvas c)
    {
        // The fixed seed gives every piece the same weave. The upright threads draw their numbers
        // first, so changing their count also changes the level ones.
        var dice = new Random(3);
        for (var x = -70f; x < 72; x += 2.6f) c.Trace($"{x},0! {x},200!", Tone.Night.Fade(.05f + .13f * dice.NextSingle()), 1.1f);
        for (var y = 0f; y < 200; y += 2.6f) c.Trace($"-72,{y}! 72,{y}!", Tone.White.Fade(.04f + .14f * dice.NextSingle()), 1.1f);
    }
}
