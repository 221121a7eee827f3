using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair, where it bends over the skull. Spikes catch it in a blade and soft hair in a patch, both only on broad locks that face the lamp;
/// on smooth hair it runs all round the head, in long streaks or in a ring of short ones.
/// </summary>
sealed class HairShine
{
    /// <summary>One light on a lock.</summary>
    /// <param name="Across">its place, and how wide it is: in halves of the lock's width</param>
    /// <param name="Up">how far it reaches above the bend, and below: in units</param>
    readonly record struct Glint(float Across, float Wide, float Up, float Down, float Thin);

    static readonly Dictionary<Shine, Glint[]> Glints = new()
    {
        [Shine.Tips] = [new(.50f, .40f, 28, 46, .9f), new(.06f, .18f, 12, 60, .8f), new(-.26f, .10f, 22, 32, .6f)],
        [Shine.Soft] = [new(.64f, .22f, 14, 36, .75f), new(.26f, .42f, 26, 34, .85f), new(-.16f, .18f, 12, 44, .7f), new(-.46f, .18f, 18, 20, .5f)],
        [Shine.Silk] = [new(.62f, .28f, 32, 48, .85f), new(.22f, .38f, 20, 66, .9f), new(-.18f, .18f, 36, 32, .75f), new(-.52f, .20f, 14, 46, .55f)],
        [Shine.Ring] = [new(.76f, .46f, 16, 20, .75f), new(.32f, .42f, 12, 30, .75f), new(-.08f, .38f, 19, 17, .75f), new(-.46f, .38f, 12, 24, .75f),
            new(-.82f, .34f, 16, 19, .75f)],
    };

    readonly SKColor _color;
    readonly Glint[] _glints;
    readonly bool _isAllRound;

    public HairShine(HairLook look, Shades tone)
    {
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f) : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 72 ? .6f : .30f);
        (_glints, _isAllRound) = (Glints[look.Shine], look.Shine is Shine.Ring or Shine.Silk);
    }

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, part) = (one.Band, one.Part);
        if (part.Width < (_isAllRound ? 40 : 56)) return;
        var at = part is { Layer: HairLayer.Fringe, End: not LockEnd.Spike } ? Bend(band) : .42f;
        var place = band.Point(at, 0);
        // what hangs behind the neck or away from the lamp lies in the shade
        if (part.Layer == HairLayer.Back && MathF.Abs(place.X) < 110 && place.Y > 0 || !_isAllRound && place.X > 70 && part.Layer != HairLayer.Back) return;
        var lit = -band.DarkEdge;
        foreach (var (across, wide, up, down, thin) in _glints)
        {
            var (from, to) = (MathF.Max(.04f, at - up / band.Length), MathF.Min(.94f, at + down / band.Length));
            using var glint = band.Slice(from, to, t => lit * (across - wide / 2 * Full(t)), t => lit * (across + wide / 2 * Full(t)));
            c.Fill(glint, _color.Thin(thin * strength));

            float Full(float t) => MathF.Pow(MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI)), .8f);
        }
    }

    /// <summary>Where along a lock the skull turns from its top to the forehead.</summary>
    static float Bend(Ribbon band) => Enumerable.Range(8, 40).Select(i => i / 60f).MinBy(t =>
    {
        var place = band.Point(t, 0);
        return MathF.Abs(place.Y + 112 - place.X * place.X * .0047f);
    });
}
