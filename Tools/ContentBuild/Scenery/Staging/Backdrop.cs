using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Staging;

/// <summary>A background that moves while a fight is staged: colour, a wheel of rays that turns, and streaks that fly past.</summary>
/// <param name="From">colours of the ground from its upper left to its lower right</param>
/// <param name="Turn">degrees that the wheel turns during the clip</param>
/// <param name="Flight">how often the streaks cross the screen during the clip</param>
/// <param name="Wheels">how strong the rays are, 0 to 1</param>
/// <param name="Burst">when the wheel begins to grow beyond the screen, which tells the game to fade the battle in; 0: never</param>
sealed record Backdrop(SKColor From, SKColor Middle, SKColor To, SKColor Light, float Length, float Turn, int Flight, float Burst = 0, float Wheels = 1)
{
    /// <summary>Half the size: as far as the camera of a fight looks, which leans to whoever acts and trembles with the blows.</summary>
    const float HalfWidth = 910, HalfHeight = 512;

    /// <summary>Screen units for each unit of the battle's world.</summary>
    const float Unit = 50;

    const int GroundWidth = 1024, GroundHeight = 576, Wheel = 720, StreakHeight = 420;

    /// <summary>The share of the ground that is seen while the camera rests. Its lights and its floor are laid out for that.</summary>
    const float Seen = .81f;

    /// <summary>One picture holds all: the ground above, the streaks below it, the wheel at the foot.</summary>
    const int StreakTop = GroundHeight + 4, WheelTop = StreakTop + StreakHeight + 4;

    public Rig Build()
    {
        var keys = new List<RigTrack>
        {
            new(-1, 1, RigChannel.Angle, [new(0, 0, RigEase.Linear), new(Length, Turn, RigEase.Linear)]),
            new(-1, 2, RigChannel.X, [.. Enumerable.Range(0, Flight).SelectMany(i => new RigKey[]
            {
                new(Length * i / Flight, 0, RigEase.Linear), new(Length * (i + 1) / Flight - .001f, -HalfWidth * 2, RigEase.Step),
            })]),
        };
        if (Burst > 0)
            foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY })
                keys.Add(new(-1, 1, channel, [new(0, .7f, RigEase.Out), new(Burst, 1, RigEase.In), new(Length, 3, RigEase.Linear)]));
        return new Rig(Picture.Draw(1024, WheelTop + Wheel, Paint))
        {
            Scale = 1 / Unit,
            Nodes = [new("ground", -1, Vector2.Zero), new("wheel", -1, Vector2.Zero), new("streaks", -1, Vector2.Zero)],
            Parts =
            [
                Quad("ground", 0, SKRect.Create(-HalfWidth, -HalfHeight, HalfWidth * 2, HalfHeight * 2),
                    SKRect.Create(1, 1, GroundWidth - 2, GroundHeight - 2)),
                Quad("wheel", 1, SKRect.Create(-900, -900, 1800, 1800), SKRect.Create(0, WheelTop, Wheel, Wheel)),
                .. Enumerable.Range(0, 2).Select(i => Quad($"streaks{i}", 2,
                    SKRect.Create(-HalfWidth + i * HalfWidth * 2, -HalfHeight, HalfWidth * 2, HalfHeight * 2),
                    SKRect.Create(0, StreakTop, 1024, StreakHeight))),
            ],
            Clips = [new RigClip("animation", Length, [.. keys], Burst > 0 ? [new RigCue("fade", Burst)] : [])],
        };
    }

    static RigPart Quad(string name, ushort node, SKRect place, SKRect texture) => new(name,
        [
            new(new(place.Left, place.Top), new(texture.Left, texture.Top), node, node, 0),
            new(new(place.Right, place.Top), new(texture.Right, texture.Top), node, node, 0),
            new(new(place.Right, place.Bottom), new(texture.Right, texture.Bottom), node, node, 0),
            new(new(place.Left, place.Bottom), new(texture.Left, texture.Bottom), node, node, 0),
        ],
        [0, 1, 2, 0, 2, 3], []);

    void Paint(SKCanvas c)
    {
        c.Move(GroundWidth * (1 - Seen) / 2, GroundHeight * (1 - Seen) / 2, () => Ground(c), Seen);
        c.Move(0, StreakTop, () => Streaks(c));
        c.Move(Wheel / 2f, WheelTop + Wheel / 2f, () => Rays(c));
    }

    void Ground(SKCanvas c)
    {
        var whole = SKRect.Inflate(Box(0, 0, GroundWidth, GroundHeight), GroundWidth * (1 / Seen - 1) / 2, GroundHeight * (1 / Seen - 1) / 2);
        using var ground = Round(whole, 0);
        c.Fill(ground, P(120, 0), P(GroundWidth - 120, GroundHeight), From, Middle, To);
        c.Inside(ground, () => Stage(c, whole));
    }

    /// <summary>A stage: light falls on it from above, lies on its floor, and leaves the corners dark.</summary>
    void Stage(SKCanvas c, SKRect whole)
    {
        const float horizon = GroundHeight * .62f, foot = GroundHeight * .9f, middle = GroundWidth / 2f;
        foreach (var (x, lean, width) in new[] { (90f, 130f, 74f), (330, 70, 96), (560, -20, 120), (770, -90, 96), (980, -150, 74) })
        {
            using var cone = Poly(0, P(x - 10, whole.Top), P(x + 10, whole.Top), P(x + lean + width, foot), P(x + lean - width, foot));
            c.Fill(cone, P(0, 0), P(0, foot), Light.Fade(.62f), Light.Fade(.2f), Light.Fade(0));
            using var pool = Oval(x + lean, GroundHeight * .86f, width * 1.25f, width * .26f);
            c.Fill(pool, Light.Fade(.3f));
        }
        using var floor = Round(Box(whole.Left, horizon, whole.Width, whole.Bottom - horizon), 0);
        c.Fill(floor, P(0, horizon), P(0, GroundHeight), From.Mix(Tone.Ink, .35f).Fade(.25f), From.Mix(Tone.Ink, .6f).Fade(.85f));
        for (var i = -11; i <= 11; i++)
        {
            var end = middle + i * 230;
            using var seam = Poly(0, P(middle + i * 62, horizon), P(end + 2.6f, whole.Bottom), P(end - 2.6f, whole.Bottom));
            c.Fill(seam, P(0, horizon), P(0, GroundHeight), Light.Fade(.05f), Light.Fade(.3f));
        }
        using var edge = Round(Box(whole.Left, horizon - 1.5f, whole.Width, 3), 0);
        c.Fill(edge, Light.Fade(.55f));
        using var dark = SKShader.CreateRadialGradient(P(middle, GroundHeight * .5f), GroundWidth * .62f,
            [Tone.Ink.Fade(0), Tone.Ink.Fade(0), Tone.Ink.Fade(.6f)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = dark };
        c.DrawPaint(paint);
    }

    void Rays(SKCanvas c)
    {
        for (var i = 0; i < 20; i++)
            c.Move(0, 0, () =>
            {
                using var ray = Poly(0, P(20, 0), P(Wheel / 2f, i % 3 == 0 ? -34 : -20), P(Wheel / 2f, i % 3 == 0 ? 34 : 20));
                c.Fill(ray, P(20, 0), P(Wheel / 2f, 0), Light.Fade(Wheels * (i % 3 == 0 ? .55f : .32f)), Light.Fade(0));
            }, turn: i * 18);
        c.Glow(0, 0, 150, Light.Fade(.6f * Wheels));
    }

    /// <summary>The strip's right end meets its left end.</summary>
    void Streaks(SKCanvas c)
    {
        var dice = new Random(5);
        using var strip = Round(Box(0, 0, 1024, StreakHeight), 0);
        c.Inside(strip, () =>
        {
            for (var i = 0; i < 44; i++)
            {
                // most fly above and below the fighters
                var aside = 1 - MathF.Pow((float)dice.NextDouble(), 2);
                var (x, y) = (dice.Next(1024), StreakHeight / 2f * (1 + (i % 2 == 0 ? aside : -aside)));
                var (w, h) = (140 + dice.Next(420), .7f + 2 * (float)dice.NextDouble());
                var color = i % 4 == 0 ? Light : Tone.White;
                foreach (var shift in new[] { 0, 1024, -1024 })
                {
                    var left = x + shift;
                    using var streak = Poly(0, P(left, y), P(left + w * .2f, y - h), P(left + w, y), P(left + w * .2f, y + h));
                    c.Fill(streak, P(left, 0), P(left + w, 0), color.Fade(.2f), color.Fade(.85f), color.Fade(.3f), color.Fade(0));
                }
            }
        });
    }
}
