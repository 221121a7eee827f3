using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What the years have made of a face, around the place between the eyes.</summary>
static class OldFace
{
    static readonly SKColor _line = Tone.Hex("9A4A4E"), _shade = Tone.Hex("C88484");

    public static HeroLook Of(HeroLook young, bool isMan)
    {
        var gray = young.Hair.Color.Mix(Tone.Dusk, .3f);
        if (!isMan)
            return young with { BrowColor = gray, Eyes = young.Eyes with { Tall = young.Eyes.Tall * .82f, Lash = .6f, Lids = .84f, Wing = WingKind.Low } };
        return young with
        {
            Face = FaceKind.Square, Jaw = 1.1f, Long = 4, Brow = 2.5f, Brows = BrowKind.Heavy, BrowColor = gray, Nose = NoseKind.Broad,
            Eyes = young.Eyes with { Kind = EyeKind.Drooping, Wide = .98f, Tall = .8f, Tilt = -.4f, Lash = .55f, Lids = .8f, Wing = WingKind.Short },
        };
    }

    /// <param name="turn">how far the head is turned aside and down</param>
    public static void Draw(SKCanvas c, SKColor hair, SKPoint turn, bool isMan)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // the far half of a turned face is narrow, and its cheek is out of sight
            var far = MathF.Max(0, side * turn.X);
            Crease($"{X(16)},{Y(46)} {X(30)},{Y(55)} {X(43)},{Y(72)}", 4.4f);
            Crease($"{X(24)},{Y(25)} {X(42)},{Y(33)} {X(62)},{Y(27)}", 3.2f);
            if (far > .5f) continue;
            Crease($"{X(80)},{Y(2)} {X(88)},{Y(-2)} {X(95)},{Y(-8)}", 3);
            Crease($"{X(80)},{Y(9)} {X(88)},{Y(11)} {X(95)},{Y(10)}", 3);

            float X(float x) => turn.X * 27 + side * x * (1 - .38f * far);
        }
        if (isMan) Moustache(c, hair, turn);

        float Y(float y) => y + turn.Y * 10;

        void Crease(FormattableString line, float width)
        {
            c.Stroke(line, width * 1.8f, _shade.Fade(.35f), .5f, .1f);
            c.Stroke(line, width * .6f, _line.Fade(.75f), .5f, .1f);
        }
    }

    /// <summary>It moves with the nose, and hides the upper lip.</summary>
    static void Moustache(SKCanvas c, SKColor hair, SKPoint turn)
    {
        var (at, left, right) = (turn.X * (29 + 36 * MathF.Max(0, MathF.Abs(turn.X) - .8f)), 1 - .5f * MathF.Max(0, -turn.X), 1 - .5f * MathF.Max(0, turn.X));
        var (dark, light) = (hair.Mix(Tone.Dusk, .55f), hair.Mix(Tone.White, .45f));
        using var line = Curve.Closed($@"{at},65 {X(-16)},62 {X(-34)},70 {X(-46)},84 {X(-51)},97! {X(-36)},95 {X(-18)},88 {at},84! {X(18)},88 {X(36)},95
            {X(51)},97! {X(46)},84 {X(34)},70 {X(16)},62");
        using var shape = line.Moved(0, turn.Y * 12);
        c.Line(shape, dark, 3);
        c.Fill(shape, light, hair);
        c.Inside(shape, () => c.Move(0, turn.Y * 12, () =>
        {
            foreach (var x in new[] { -38, -26, -14, 14, 26, 38 })
                c.Stroke($"{X(x * .5f)},66 {X(x * .9f)},78 {X(x * 1.15f)},98", 2.6f, dark.Fade(.6f), .5f, .1f);
        }));

        float X(float x) => at + x * (x < 0 ? left : right);
    }
}
