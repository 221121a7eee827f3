using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What the years have made of a face, around the place between the eyes.</summary>
static class OldFace
{
    static readonly SKColor _line = Tone.Hex("9A4A4E"), _shade = Tone.Hex("C88484");

    public static HeroLook Of(HeroLook young, Elder kind)
    {
        var gray = young.Hair.Color.Mix(Tone.Dusk, .3f);
        if (kind == Elder.Woman)
            return young with { BrowColor = gray, Eyes = young.Eyes with { Tall = young.Eyes.Tall * .82f, Lash = .6f, Lids = .84f, Wing = WingKind.Low } };
        var man = young with
        {
            Face = FaceKind.Square, Jaw = 1.1f, Long = 4, Brow = 2.5f, Brows = BrowKind.Heavy, BrowColor = gray, Nose = NoseKind.Broad,
            Eyes = young.Eyes with { Kind = EyeKind.Drooping, Wide = .98f, Tall = .8f, Tilt = -.4f, Lash = .55f, Lids = .8f, Wing = WingKind.Short },
        };
        return kind switch
        {
            Elder.Curls => man with
            {
                Face = FaceKind.Long, Jaw = .94f, Long = 10, Brow = 1.5f, Brows = BrowKind.High, Nose = NoseKind.Sharp,
                Eyes = man.Eyes with { Kind = EyeKind.Straight, Wide = .9f, Tilt = 0 },
            },
            Elder.Beard => man with
            {
                Face = FaceKind.Broad, Long = 2, Brow = 2, Brows = BrowKind.Soft, Nose = NoseKind.Snub,
                Eyes = man.Eyes with { Tall = .95f, Tilt = -.7f, Lids = .9f },
            },
            _ => man,
        };
    }

    /// <param name="turn">how far the head is turned aside and down</param>
    public static void Draw(SKCanvas c, SKColor hair, SKPoint turn, Elder kind)
    {
        var low = kind == Elder.Curls ? 29 : 38;
        foreach (var side in new[] { -1, 1 })
        {
            // the far half of a turned face is narrow, and its cheek is out of sight
            var far = MathF.Max(0, side * turn.X);
            if (kind == Elder.Woman) Crease($"{X(26)},{Y(66)} {X(34)},{Y(74)} {X(39)},{Y(86)}", 3);
            else Crease($"{X(16)},{Y(46)} {X(30)},{Y(55)} {X(43)},{Y(72)}", 4.4f);
            if (far > .5f) continue;
            // the rims of her glasses lie where a man has bags under his eyes
            if (kind != Elder.Woman) Crease($"{X(30)},{Y(low)} {X(44)},{Y(low + 6)} {X(60)},{Y(low + 2)}", 2.8f);
            Crease($"{X(80)},{Y(2)} {X(88)},{Y(-2)} {X(95)},{Y(-8)}", 3);
            Crease($"{X(80)},{Y(9)} {X(88)},{Y(11)} {X(95)},{Y(10)}", 3);

            float X(float x) => turn.X * 27 + side * x * (1 - .38f * far);
        }
        if (kind != Elder.Woman) Whiskers.Draw(c, kind, hair, turn);

        float Y(float y) => y + turn.Y * 10;

        void Crease(FormattableString line, float width)
        {
            c.Stroke(line, width * 1.8f, _shade.Fade(.35f), .5f, .1f);
            c.Stroke(line, width * .6f, _line.Fade(.75f), .5f, .1f);
        }
    }
}
