using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair: one soft band that follows the round of the skull, broken only where a broad lock ends.
/// From there a long gleam runs down the largest locks, and up those that stand.
/// </summary>
sealed class HairShine
{
    /// <summary>How far light runs on one kind of hair, from the bend of the skull towards the root and towards the tip.</summary>
    readonly record struct Reach(float Up, float Down);

    static readonly Dictionary<Shine, Reach> Reaches = new()
    {
        [Shine.Tips] = new(17, 25), [Shine.Soft] = new(17, 22), [Shine.Silk] = new(19, 28), [Shine.Ring] = new(15, 20),
    };

    const float Broad = 50, Largest = 84, Skull = 106;

    readonly SKColor _color;
    readonly Reach _reach;

    /// <summary>The middle of the round that the band follows.</summary>
    readonly SKPoint _middle;

    public HairShine(HairLook look, Shades tone)
    {
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen, and black hair gleams most
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f) : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 72 ? .6f : fair < 32 ? .42f : .30f);
        _reach = Reaches[look.Shine];
        // spikes on the crown would hide it
        _middle = new(0, look.Of(HairLayer.Top).Any(p => p.IsThorn) ? 12 : -6);
    }

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, part) = (one.Band, one.Part);
        if (part.Width < (part.End == LockEnd.Blunt ? 40 : Broad)) return;
        var stands = part.End == LockEnd.Spike || part.Layer == HairLayer.Back;
        var place = band.Point(.4f, 0);
        // what hangs behind the neck or away from the lamp lies in the shade
        if (part.Layer == HairLayer.Back && MathF.Abs(place.X) < 160 && place.Y > 0 || part.Layer != HairLayer.Back && stands && place.X > 90) return;
        if (stands)
        {
            var (from, to) = part.Layer == HairLayer.Back ? (.04f, .62f) : (.08f, .78f);
            Gleam(c, band, from, to, .34f, .24f, _color);
            Gleam(c, band, from + .14f, to - .10f, -.02f, .10f, _color);
            return;
        }
        Patch(c, one, strength);
        if (part.Width < Largest) return;
        var bend = Bend(band);
        Gleam(c, band, bend - .06f, MathF.Min(.92f, bend + .44f), .46f, .15f, _color.Thin(strength * Math.Clamp(.8f - place.X / 240, .3f, 1)));
    }

    /// <summary>The share of one lock in the band round the head, which is brighter towards the lamp.</summary>
    void Patch(SKCanvas c, HairLock one, float strength)
    {
        var lit = -one.Band.DarkEdge;
        // hair cut straight is one plane
        var until = one.Part.End == LockEnd.Blunt ? -1 : -.62f;
        using var patch = one.Band.Slice(.04f, .96f, _ => lit, _ => lit * until);
        var (inner, outer) = ((Skull - _reach.Down) / (Skull + _reach.Up), Skull + _reach.Up);
        using var ring = SKShader.CreateRadialGradient(_middle, outer, [_color.WithAlpha(0), _color, _color, _color.WithAlpha(0)],
            [inner, inner + (1 - inner) * .45f, inner + (1 - inner) * .65f, 1], SKShaderTileMode.Clamp);
        using var lamp = SKShader.CreateRadialGradient(new(-46, -104), 190,
            [SKColors.White, SKColors.White, SKColors.Transparent], [0, .3f, 1], SKShaderTileMode.Clamp);
        using var light = SKShader.CreateCompose(ring, lamp, SKBlendMode.DstIn);
        using var brush = new SKPaint { IsAntialias = true, Shader = light, Color = SKColors.White.Thin(strength) };
        c.DrawPath(patch, brush);
    }

    /// <summary>A stroke of light that follows the lock and melts at both ends.</summary>
    /// <param name="across">its place from the middle towards the lamp, and half its width: in halves of the lock's width</param>
    static void Gleam(SKCanvas c, Ribbon band, float from, float to, float across, float half, SKColor color)
    {
        var lit = -band.DarkEdge;
        using var gleam = band.Slice(from, to, t => lit * (across - half * Swell(t)), t => lit * (across + half * Swell(t)));
        c.Fill(gleam, band.Point(from, 0), band.Point(to, 0), color.WithAlpha(0), color.Thin(.9f), color.WithAlpha(0));

        float Swell(float t) => MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI));
    }

    /// <summary>Where along a lock the skull turns from its top to the forehead.</summary>
    float Bend(Ribbon band) => Enumerable.Range(6, 44).Select(i => i / 60f).MinBy(t => MathF.Abs(SKPoint.Distance(band.Point(t, 0), _middle) - Skull));
}
