using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A small head, or the hair behind it, on which the same lamp shines as on the large one. How that lies on the hair is worked out once for all faces.
/// </summary>
/// <param name="whole">the head with all its hair</param>
/// <param name="hair">its colour; none: nobody lights it</param>
sealed class LampedHead(Rig whole, Rig rig, HairLook? hair, bool isBehind) : IDisposable
{
    /// <summary>Pixels per unit of the head: more than the figure has, so that lines stay sharp.</summary>
    public const float Fine = 2;

    public static readonly SKRect Room = new(-324, -316, 324, 308);
    static readonly GloryLight Lamp = new(Tone.Hex("FFF2DC"), Tone.Hex("8A6AC8"), new(-.6f, -.8f));

    readonly Dictionary<(Rig Locks, float Turn), SKImage> _lit = [];
    readonly (Rig Rig, bool IsHair)[] _runs = hair == null ? [(rig, false)] : [.. Runs(rig)];

    public Rig Rig => rig;

    /// <param name="pose">gives the face to some of the parts</param>
    public void Draw(SKCanvas c, float turn, Func<Rig, RigPlayer> pose)
    {
        foreach (var (run, isHair) in _runs)
            if (isHair) c.DrawImage(Lit(run, turn, pose), Room, new SKSamplingOptions(SKFilterMode.Linear));
            else
            {
                using var player = pose(run);
                player.Draw(c);
            }
    }

    SKImage Lit(Rig locks, float turn, Func<Rig, RigPlayer> pose)
    {
        if (_lit.TryGetValue((locks, turn), out var known)) return known;
        using var plain = Posed(locks);
        using var head = Posed(whole);
        // light runs along the edges of the whole head, and not where hair ends before a cheek or other hair
        using var joined = Painted(c =>
        {
            c.Silhouette(head, hair!.Color, 0);
            c.DrawImage(plain, 0, 0, SKSamplingOptions.Default);
        });
        var light = new HairLight(Lamp, hair!, new SKPoint(-Room.Left, -46 - Room.Top).Times(Fine), Fine);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn };
        return _lit[(locks, turn)] = Painted(c =>
        {
            light.Draw(c, joined, isBehind);
            c.DrawImage(plain, 0, 0, SKSamplingOptions.Default, cut);
        });

        SKImage Posed(Rig shown) => Painted(c =>
        {
            using var player = pose(shown);
            c.Scale(Fine);
            c.Translate(-Room.Left, -Room.Top);
            player.Draw(c);
        });
    }

    static SKImage Painted(Action<SKCanvas> paint) => Picture.Draw((int)(Room.Width * Fine), (int)(Room.Height * Fine), paint);

    public void Dispose()
    {
        foreach (var picture in _lit.Values) picture.Dispose();
    }

    /// <summary>Hat and face lie between hair and hair.</summary>
    static IEnumerable<(Rig, bool)> Runs(Rig rig)
    {
        for (int from = 0, to; from < rig.Parts.Count; from = to)
        {
            var (first, isHair) = (from, StatueHead.IsHair(rig.Parts[from].Name));
            for (to = from + 1; to < rig.Parts.Count && StatueHead.IsHair(rig.Parts[to].Name) == isHair;) to++;
            var end = to;
            yield return (rig.Only(i => i >= first && i < end), isHair);
        }
    }
}
