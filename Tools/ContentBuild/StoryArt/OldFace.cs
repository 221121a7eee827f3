using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What the years have made of a face, around the place between the eyes.</summary>
static class OldFace
{
    static readonly SKColor _line = Tone.Hex("9A4A4E"), _shade = Tone.Hex("C88484");

    public static HeroLook Of(HeroLook young, Elder kind)
    {
        if (kind == Elder.Woman)
            return young with
            {
                BrowColor = young.Hair.Color.Mix(Tone.Dusk, .42f),
                Eyes = young.Eyes with { Wide = young.Eyes.Wide * .88f, Tall = young.Eyes.Tall * .76f, Lash = .6f, Lids = .84f, Wing = WingKind.Low },
            };
        var man = young with
        {
            Face = FaceKind.Broad, Jaw = 1.14f, Long = 1, Brow = 3.6f, Brows = BrowKind.Heavy, Nose = NoseKind.Broad,
            BrowColor = young.Hair.Color.Mix(Tone.Hex("66564A"), .5f),
            Eyes = young.Eyes with { Kind = EyeKind.Drooping, Wide = .8f, Tall = .62f, Tilt = -.4f, Lash = .5f, Lids = .74f, Wing = WingKind.Short },
        };
        return kind switch
        {
            Elder.Curls => man with
            {
                Face = FaceKind.Noble, Jaw = 1.04f, Long = 4, Brow = 2.8f, Brows = BrowKind.Soft,
                Eyes = man.Eyes with { Kind = EyeKind.Straight, Wide = .78f, Tilt = 0 },
            },
            Elder.Beard => man with
            {
                Face = FaceKind.Broad, Long = 2, Brows = BrowKind.Soft, BrowColor = Tone.Hex("746A80"),
                Eyes = man.Eyes with { Tall = .68f, Tilt = -.7f, Lids = .84f },
            },
            _ => man,
        };
    }

    /// <param name="turn">how far the head is turned aside and down</param>
    public static void Draw(SKCanvas c, SKColor hair, SKPoint turn, Elder kind)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // the far half of a turned face is narrow, and its cheek is out of sight
            var far = MathF.Max(0, side * turn.X);
            if (kind == Elder.Woman) Crease($"{X(26)},{Y(66)} {X(34)},{Y(74)} {X(39)},{Y(86)}", 3);
            // a man's nose hides the fold beyond it
            else if (far <= .2f) Fold($"{X(22)},{Y(50)} {X(36)},{Y(57)} {X(49)},{Y(72)}");
            if (far > .2f) continue;
            // the rims of her glasses lie where a man has bags under his eyes
            if (kind != Elder.Woman) Fold($"{X(28)},{Y(30)} {X(44)},{Y(37)} {X(62)},{Y(31)}");
            Crease($"{X(80)},{Y(2)} {X(88)},{Y(-2)} {X(95)},{Y(-8)}", 3);
            Crease($"{X(80)},{Y(9)} {X(88)},{Y(11)} {X(95)},{Y(10)}", 3);

            float X(float x) => turn.X * 27 + side * x * (1 - .38f * far);
        }
        if (kind != Elder.Woman) c.Move(HeadTurn.NoseAside(turn.X), Y(48), () => Nose(c), kind == Elder.Walrus ? 1.3f : 1);
        if (kind != Elder.Woman) Whiskers.Draw(c, kind, hair, turn);

        float Y(float y) => y + turn.Y * 10;

        // no shade beside it: the light would take that for white cloth
        void Fold(FormattableString line) => c.Stroke(line, 2.3f, _line.Fade(.7f), .5f, .1f);

        void Crease(FormattableString line, float width)
        {
            c.Stroke(line, width * 1.8f, _shade.Fade(.35f), .5f, .1f);
            c.Stroke(line, width * .6f, _line.Fade(.75f), .5f, .1f);
        }
    }

    /// <summary>Noses never stop growing.</summary>
    static void Nose(SKCanvas c)
    {
        c.Stroke($"-18,-4 -25,4 -19,12 -10,11 0,17 10,11 19,12 25,4 18,-4", 2.8f, _line.Fade(.85f), .15f, .15f);
    }
}
