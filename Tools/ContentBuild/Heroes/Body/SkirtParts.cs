using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A pleated skirt, whose hem swings.</summary>
sealed class SkirtParts(Puppet puppet, Frame frame, Costume wear)
{
    readonly Shades _cloth = Shades.Of(wear.BottomColor).Deep;

    /// <summary>Height of its lower edge.</summary>
    public static float Hem(Frame frame, Costume wear) => frame.Low(wear.Bottom == BottomKind.LongSkirt ? 940 : 690);

    public void Add()
    {
        var (y, x) = wear.Top.Kind switch
        {
            TopKind.Hoodie => (466f, frame.Hip + 8),
            TopKind.Wrap => (400f, frame.Waist + 14),
            _ => (374f, frame.Waist + 10),
        };
        var isLong = wear.Bottom == BottomKind.LongSkirt;
        var (flare, hem) = (frame.Hip + (isLong ? 62 : 50), Hem(frame, wear));
        puppet.Node("skirt", "hips", 0, y, new RigSpring(new(0, hem), 80, 9, .8f, .5f, .8f));
        frame.Swing(puppet, "skirt", isLong ? 5 : 6);
        // legs that stand apart push it open
        foreach (var (_, name) in Frame.Sides) puppet.Bend("Leg" + name, "skirt", RigChannel.ScaleX, (2, 0), (14, .14f), (40, .3f));
        var hold = puppet.Along(p => p.Y, (y, "hips"), (hem, "skirt"));
        puppet.Part("skirt", 44, hold, c =>
        {
            var hip = frame.Hip + 13;
            using var shape = Curve.Both(
                $@"0,{y + 7} {x},{y}! {MathF.Max(hip, x + 5)},{MathF.Max(476, y + 40)} {(hip + flare * 2) / 3},{y + (hem - y) * .66f}
                {flare},{hem - 8}! {flare * .5f},{hem + 5} 0,{hem + 8}");
            c.Part(shape, _cloth, 2.2f, 0);
            c.Inside(shape, () =>
            {
                Pleats(c, x, y, flare, hem, isLong ? 3 : 4);
                if (isLong) NightSky(c, flare, hem);
            });
            using var band = new Ribbon(Curve.Points($"{-x},{y + 5} 0,{y + 12} {x},{y + 5}"), _ => 8).Outline;
            c.Part(band, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .3f)), 2, .4f);
        }, 44);
    }

    /// <summary>Each pleat has a lit face and a shaded one; they open towards the hem.</summary>
    void Pleats(SKCanvas c, float x, float y, float flare, float hem, int count)
    {
        var across = count + .6f;
        c.Stroke($"{-flare - 4},{hem - 24} {-flare * .5f},{hem - 13} 0,{hem - 10} {flare * .5f},{hem - 13} {flare + 4},{hem - 24}", 6,
            wear.Top.Accent.Mix(_cloth.Base, .15f), .5f, .9f);
        for (var i = -count; i <= count; i++)
        {
            var (top, low, next) = (i * x / across, i * flare / across, (i + .5f) * flare / across);
            var middle = (y + hem) / 2;
            c.Turned(_cloth, Cloth.Cotton,
                $"{top},{y + 14}! {(top + low) / 2},{middle} {low},{hem + 14}! {next},{hem + 14}! {(top + next) / 2 + 2},{middle + 20}");
            c.Stroke($"{top},{y + 10} {(top + low) / 2},{middle} {low},{hem + 8}", 2.6f, _cloth.Line.Thin(.8f), .7f);
        }
        c.Turned(_cloth, Cloth.Cotton, $"{x * .9f},{y}! {flare * .62f},{(y + hem) / 2} {flare * .7f},{hem + 20}! {flare + 60},{hem}! {flare + 40},{y}!");
    }

    /// <summary>Stars that gather towards the hem.</summary>
    void NightSky(SKCanvas c, float flare, float hem)
    {
        foreach (var (x, up, r) in new[] { (-.8f, 52f, 9f), (-.58f, 96f, 6f), (-.34f, 44f, 7f), (-.1f, 78f, 11f), (.16f, 46f, 6f), (.4f, 100f, 7f),
            (.62f, 54f, 10f), (.84f, 88f, 6f), (-.72f, 150f, 5f), (.02f, 146f, 5f), (.7f, 168f, 4.5f), (-.3f, 196f, 4f) })
        {
            using var star = Geo.Star(x * flare, hem - up, r, 4, .34f);
            c.Fill(star, Tone.Gold.Mix(_cloth.Base, up > 140 ? .45f : .1f));
        }
    }
}
