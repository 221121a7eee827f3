using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero's own eyes in the dark, in pictures that lie one below the other.</summary>
sealed class OpeningEyes(LookBook book, HeroLook hero, Suit suit)
{
    public const string Face = "serious";

    const int Width = 1280;

    /// <summary>How much of the face a picture shows.</summary>
    /// <param name="Scale">pixels per unit</param>
    /// <param name="Below">so far below the middle the eyes are, in units</param>
    /// <param name="Nearer">how much larger shut eyes are, and how many pixels higher, with no bare forehead above them</param>
    /// <param name="Turn">of the head</param>
    /// <param name="IsOutside">before a sky in which the sun rises, and not in the dark</param>
    readonly record struct Shot(int Height, float Scale, float Below, float Nearer = 0, float Higher = 0, float Turn = 0, bool IsOutside = false);

    /// <summary>From temple to temple; and from over the brows down to the cheeks.</summary>
    static readonly Shot _close = new(420, 5.7f, 8, .3f, 110), _whole = new(460, 4.6f, 13, Turn: .3f, IsOutside: true);

    /// <summary>So wide is the nose between shut lids.</summary>
    const float Nose = 13;

    /// <summary>What the pictures show of the head, and a little round it.</summary>
    static readonly SKRect _near = new(-150, -80, 150, 90), _wide = new(-190, -100, 190, 90);

    /// <summary>What the shade and the stone's light leave of the skin's own colour while the lids are shut.</summary>
    static readonly SKColor Dusk = Tone.Hex("9A7CBC"), Warm = Tone.Hex("FFE2CC");

    /// <summary>Shut, half open, wide open, and calm.</summary>
    public byte[] Paint() => Paint(_close, 0, .5f, 1.2f, 1);

    /// <summary>The suit comes in a dream, from which only one eye peeps out.</summary>
    public byte[] Asleep() => Paint(_close, (0, 0), (0, 0), (0, .4f), (0, .75f));

    /// <summary>Narrowed, and then wide open.</summary>
    public byte[] Gaze() => Paint(_whole, .6f, 1.15f);

    byte[] Paint(Shot shot, params float[] lids) => Paint(shot, Array.ConvertAll(lids, static open => (open, open)));

    /// <param name="lids">how far those of the left eye and of the right one are open in each picture</param>
    byte[] Paint(Shot shot, params (float Left, float Right)[] lids)
    {
        var glowing = hero with { Eyes = hero.Eyes with { Mid = hero.Eyes.Mid.Mix(suit.Glow, .1f), Glow = hero.Eyes.Glow.Mix(suit.Glow, .3f) } };
        var puppet = new Puppet(shot.Scale * .8f, room: shot == _whole ? _wide : _near);
        new Frame(hero.Build).AddJoints(puppet);
        HeadParts.Add(puppet, glowing, suit.Glow, metal: suit.Glow);
        var head = puppet.Build();
        using var atlas = head.Atlas;
        // the lower edge of the nearer shot would cut through the nose
        var rig = shot.IsOutside ? head : head.Only(i => head.Parts[i].Name != "nose");
        return Picture.Photo(Width, shot.Height * lids.Length, c =>
        {
            foreach (var (i, open) in lids.Index())
            {
                using var face = Shoot(rig, shot, open);
                c.DrawImage(face, 0, i * shot.Height, SKSamplingOptions.Default);
            }
        });
    }

    SKImage Shoot(Rig rig, Shot shot, (float Left, float Right) eyes)
    {
        var open = MathF.Max(eyes.Left, eyes.Right);
        var peeps = eyes.Left != eyes.Right;
        var (shut, height) = (1 - MathF.Min(1, open), shot.Height);
        var lids = rig.Parts.Index().Last(static part => part.Item.Name.StartsWith("blink", StringComparison.Ordinal)).Index;
        using var player = Pose(rig.Only(i => !(eyes.Left == 0 && rig.Parts[i].Name == "blinkL" || eyes.Right == 0 && rig.Parts[i].Name == "blinkR")));
        using var before = Pose(rig.Only(i => i > lids));
        SKPoint left = Eye("eyeL"), right = Eye("eyeR");
        // shut lids are at the lower end of the eyes
        var scale = shot.Scale * (1 + shot.Nearer * shut);
        var view = SKMatrix.CreateTranslation(-(left.X + right.X) / 2, shot.Below - (left.Y + right.Y) / 2)
            .PostConcat(SKMatrix.CreateScaleTranslation(scale, scale, Width / 2f, height / 2f - shot.Higher * shut));
        return Picture.Draw(Width, height, c =>
        {
            c.Clear(Tone.Ink);
            if (shot.IsOutside) Sunrise(c, height);
            c.Save();
            c.Concat(view);
            player.Draw(c);
            if (eyes.Left == 0 || eyes.Right == 0)
            {
                foreach (var (side, eye, lid) in new[] { (-1, left, eyes.Left), (1, right, eyes.Right) })
                {
                    if (lid > 0) continue;
                    c.Move(eye.X, eye.Y, () => new ShutEye(hero.Eyes).Near(c, Shades.Skin(hero.Skin).Line.Fade(.6f), (right.X - left.X - Nose) / 2),
                        mirror: side < 0);
                }
                Blush(c, left, right);
                before.Draw(c);
                // the captain's hair is shorn; in the wind strands of the others fall over the lids
                if (hero.Id != 8 && !peeps)
                {
                    c.Translate(0, 27);
                    using var strands = Pose(rig.Only(i => i > lids && rig.Parts[i].Name.StartsWith("lock", StringComparison.Ordinal)));
                    strands.Draw(c);
                }
            }
            c.Restore();
            if (shot.IsOutside) c.Layer(SKBlendMode.Screen, () => c.Spot(Width, height * .6f, 430, 360, Tone.Hex("FF9430").Fade(.6f)));
            else c.Layer(SKBlendMode.Multiply, () =>
            {
                // before the lids open, the stone lights the face from below
                c.Wash(SKBlendMode.SrcOver, new SKPoint(0, height * .3f), new SKPoint(0, height * .95f),
                    Tone.White.Mix(Dusk, shut), Tone.White.Mix(Warm, shut));
                // one light for both, or a dark bar would stand between them
                c.Spot(Width / 2f, height / 2f, 640, 250, Tone.White.Fade(1 - shut), .5f);
            });
            c.Layer(SKBlendMode.Screen, () =>
            {
                foreach (var eye in new[] { left, right })
                {
                    var at = view.MapPoint(eye);
                    c.Spot(at.X, at.Y + 62, 150, 90, suit.Glow.Fade(.1f * (1 - shut)), .05f);
                }
            });
            if (open < 1 && !peeps) return;
            // on a lazy lid it would not be seen to come from the eye
            var high = peeps ? 2 : 34;
            foreach (var eye in peeps ? [right] : new[] { left, right })
            {
                var at = view.MapPoint(eye);
                c.Spot(at.X + 44, at.Y - high, 64, 64, Tone.White.Fade(.7f));
                using var star = Engine.Drawing.Geo.Star(at.X + 44, at.Y - high, 62, 4, .16f);
                c.Fill(star, Tone.White);
            }
        });

        static void Sunrise(SKCanvas c, int height)
        {
            c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 0), new SKPoint(0, height),
                Tone.Hex("6A2C9A"), Tone.Hex("E0567E"), Tone.Hex("FF9A4C"), Tone.Hex("FFD27A"));
            c.Spot(Width, height * .7f, 520, 380, Tone.Hex("FFF0B0"), .1f);
        }

        static void Blush(SKCanvas c, params SKPoint[] eyes)
        {
            foreach (var eye in eyes) c.Spot(eye.X, eye.Y + 35, 27, 12, Tone.Hex("FF6A7E").Fade(.4f), .2f);
        }

        SKPoint Eye(string node) => player.Place(rig.FindNode(node));

        RigPlayer Pose(Rig shown)
        {
            var posed = new RigPlayer(shown);
            foreach (var (name, value) in book.Face(Face).Values)
                if (rig.FindParameter(name) is >= 0 and var parameter) posed[parameter] = value;
            foreach (var (side, lid) in new[] { ("L", eyes.Left), ("R", eyes.Right) })
            {
                posed[rig.FindParameter("Eye" + side)] = lid;
                posed[rig.FindParameter("EyeShape" + side)] = 0;
            }
            posed[rig.FindParameter("Turn")] = shot.Turn;
            posed.Sways = false;
            posed.Solve(0);
            return posed;
        }
    }
}
