/*
 * Builds a head in profile that faces right, as layers of a Puppet. Add hangs a face node on the
 * head, declares the parameters for eye and mouth, and registers each layer with a depth and a
 * painter; a greater depth lies further in front. Eye and mouth layers show only in given ranges
 * of those parameters, while hair and ornaments come from SideHair, HairParts and Trinkets. The
 * painters share the coordinates of the face node, so a change to the outline has to be matched in
 * eye, lips and glasses.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A face from the side, which looks to the right.</summary>
static class SideHead
{
    /// <summary>
    /// The points run down the profile on the right, with the tip of the nose at 115,41, then round
    /// the chin and back up behind the jaw.
    /// </summary>
    const string Face = "-20,-140! 50,-130 86,-84 93,-40 86,-8 95,16 115,41! 107,50 98,54! 101,62 95,68! 98,76 91,83 91,96 78,109 50,108 14,92 -10,60 -16,20!";

    public static void Add(Puppet puppet, HeroLook look, SKColor rim)
    {
        var (skin, lash) = (Shades.Skin(look.Skin), look.Eyes.Dark.Mix(Tone.Ink, .52f));
        puppet.Node("face", "head", 0, 20);
        puppet.Parameter("EyeR", 0, 1.3f, 1);
        // Only 0 shows the open eye. Steps 1 to 3 fall into the range .5 to 4 of the shut one, so
        // the two can share depth 120.
        puppet.Parameter("EyeShapeR", 0, 3, steps: true);
        // Three drawings divide this range at .1 and .5: a value of .3 shows the one that is a
        // little open. Their outer limits, -1 and 2, go past 0 and 1 so that both ends are
        // covered.
        puppet.Parameter("MouthOpen", 0, 1);
        puppet.Part("earL", 100, puppet.On("face"), c => Ear(c, skin));
        puppet.Part("face", 110, puppet.On("face"), c => Skin(c, skin));
        puppet.Part("eyeOpen", 120, puppet.On("face"), c => Eye(c, look, lash)).In("EyeShapeR", 0);
        puppet.Part("eyeShut", 120, puppet.On("face"), c =>
        {
            c.Stroke($"46,12 62,22 88,14", 7, lash, .5f, .1f);
            c.Stroke($"52,18 46,24 40,25", 3.4f, lash, .3f);
        }).While("EyeShapeR", .5f, 4);
        puppet.Part("brow", 121, puppet.On("face"), c => c.Stroke($"44,-28 68,-38 92,-33", 5.5f * look.Brow, look.BrowColor, .6f, .1f));
        // one that is a little open, and one that laughs or calls
        puppet.Part("lips", 122, puppet.On("face"), c => c.Stroke($"72,70 84,72 97,68", 3.4f, skin.Line, .6f, .1f)).While("MouthOpen", -1, .1f);
        puppet.Part("mouth", 122, puppet.On("face"), c => c.Part($"80,69! 98,66! 96,75 86,77", Shades.Of(Tone.Hex("B8344E")), .3f))
            .While("MouthOpen", .1f, .5f);
        puppet.Part("laugh", 122, puppet.On("face"), c => c.Part($"68,68! 98,63! 96,79 82,87 71,79", Shades.Of(Tone.Hex("B8344E")), .4f))
            .While("MouthOpen", .5f, 2);
        var hair = SideHair.Of(look.Hair);
        new HairParts(puppet, hair, look.Skin, rim).Add();
        if (SideHair.Mane(look.Hair) is { } mane) puppet.Part("mane", 151, puppet.On("hairFront"), mane.Paint, 40);
        // The usual ear, at depth 100, is partly hidden by the face at 110. Without hair over it
        // the whole ear is seen, so this one goes in front.
        if (look.Hair.IsShaven) puppet.Part("earFree", 153, puppet.On("hairFront"), c => FreeEar(c, skin));
        // The mask decides which marks Trinkets gets: Beret with Glasses arrives as Beret alone,
        // since buns and glasses are added below in a form for the side.
        new Trinkets(puppet, look with { Marks = look.Marks & (Mark.Beret | Mark.Moon | Mark.HairClip | Mark.Rose), Hair = hair }).Add();
        // from the side the nearer one hides the other
        if (look.Marks.HasFlag(Mark.Buns)) puppet.Part("bun", 138, puppet.On("hairFront"), c => c.Move(48, -20, () => Trinkets.Bun(c, look.Hair, -1)));
        if (look.Marks.HasFlag(Mark.Glasses)) puppet.Part("glasses", 136, puppet.On("face"), Glasses);
    }

    static void Ear(SKCanvas c, Shades skin) => c.Part($"-34,4 -24,-12 -6,-10 -4,16 -12,40 -24,40", skin, .4f);

    /// <summary>One that no hair covers.</summary>
    static void FreeEar(SKCanvas c, Shades skin)
    {
        c.Part($"-38,0 -34,-20 -14,-24 -2,-8 -8,14 -18,38 -30,36", skin, .5f);
        c.Stroke($"-30,2 -24,-12 -12,-10 -12,6 -22,18", 3, skin.Line.Thin(.7f), .5f, .2f);
    }

    static void Skin(SKCanvas c, Shades skin)
    {
        using var face = Curve.Closed(Face);
        c.Rim(face, skin.Line, 1.6f);
        c.Down(face, -40, 110, skin.Base.Mix(skin.Shade, .1f), skin.Base, skin.Base.Mix(new SKColor(0xFF, 0xE6, 0xCC), .12f));
        // Inside keeps these layers to the face, so their shapes may run past it: the shade of the
        // jaw goes down to 130, though the chin ends at about 109.
        c.Inside(face, () =>
        {
            c.Spot(48, 52, 30, 17, new SKColor(0xFF, 0x6F, 0x7E).Thin(.5f));
            using var jaw = Curve.Closed("-40,20! -8,40 10,74 44,96 84,104! 90,130! -40,130!");
            c.Fill(jaw, skin.Shade.Mix(new SKColor(0xE8, 0x86, 0x9C), .12f));
            using var under = Curve.Closed("-30,-140! 100,-140! 100,-24! 70,-14 40,0 10,16 -20,60!");
            c.Fill(under, HairParts.Falling.Thin(.7f));
            c.Stroke($"104,47 98,48 94,44", 3, skin.Line.Thin(.7f), .4f);
        });
    }

    static void Eye(SKCanvas c, HeroLook look, SKColor lash)
    {
        var eyes = look.Eyes;
        // The shift and the scale of 1.15 hold for the whole eye, so the numbers within are not
        // those of the face.
        c.Move(-13, 10, () =>
        {
            using var white = Curve.Closed("48,6! 60,-14 78,-21 89,-18! 92,0 86,21! 70,20 56,14");
            c.Fill(white, Tone.Hex("F6F3FC"), Tone.White);
            c.Inside(white, () =>
            {
                using var iris = Curve.Oval(80, 1, 12, 21);
                c.Fill(iris, eyes.Dark, eyes.Mid, eyes.Glow);
                using var pupil = Curve.Oval(82, -1, 5, 10);
                c.Fill(pupil, eyes.Dark.Mix(Tone.Ink, .6f));
                c.Spot(78, -9, 5, 6, Tone.White, .8f);
                c.Spot(82, 11, 3, 3, Tone.White.Fade(.8f), .7f);
                // The shade of the lid comes last, so that it darkens iris and glints as well as
                // the white.
                using var lid = Curve.Closed("40,-30! 100,-30! 100,-12! 74,-12 50,8!");
                c.Fill(lid, new SKColor(0x5A, 0x3A, 0x86).Fade(.28f));
            });
            // Lashes are drawn after the clip has ended, because they reach from 40 to 102 and the
            // white only from 48 to 92.
            c.Stroke($"40,9 56,-12 76,-23 94,-18", 8.5f * eyes.Lash, lash, .55f, .1f);
            c.Stroke($"88,-19 96,-20 102,-26", 5 * eyes.Lash, lash, .2f, .02f);
            c.Stroke($"60,17 74,22 87,20", 2.6f, lash.Mix(Tone.White, .2f), .6f, .1f);
        }, 1.15f);
    }

    static void Glasses(SKCanvas c)
    {
        var frame = Tone.Hex("33427E");
        using var lens = Curve.Closed("66,-18 98,-20 106,8 98,40 70,40 60,10");
        c.Fill(lens, Tone.Hex("D8F0FF").Thin(.18f));
        c.Line(lens, frame, 4);
        c.Trace($"64,0! -12,6!", frame, 4.4f);
    }
}
