using System.Collections.Concurrent;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An open lunch that stands before us. The colour is that of its box, and from the red one somebody has taken an egg roll.</summary>
static class ServedLunch
{
    const int Width = 400, Height = 260;

    static readonly SKColor _red = Tone.Hex("E2323F");

    static readonly ConcurrentDictionary<SKColor, Lazy<SKImage>> _boxes = [];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var box = layer.Or(_red);
        c.Spot(-14, 44, 214, 40, Tone.Night.Fade(.5f), .55f);
        var picture = _boxes.GetOrAdd(box, static colour => new(() => Paint(colour))).Value;
        c.DrawImage(picture, SKRect.Create(-Width / 2f, -Height / 2f, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    static SKImage Paint(SKColor box)
    {
        Stuff[] lacquer = [new(box, Finish.Leather), new(box.Mix(Tone.White, .55f), Finish.Leather)];
        var sun = new GloryLight(Tone.Hex("FFF2D4"), Tone.Hex("8A84D8"), new SKPoint(.6f, -.8f)) { Depth = .3f, Bounce = .2f };
        var (yaw, rolls) = box == _red ? (7, 2) : (-9, 3);
        return StillLife.Paint(clay => clay.PackedLunch(Place.World.Turned(0, 33).Turned(yaw), lacquer, 15, rolls), new(Width, Height), 10, 22, sun);
    }
}
