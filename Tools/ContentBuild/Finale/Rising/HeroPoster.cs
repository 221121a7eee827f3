using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// The hero as on a poster: seen from below, with the weapon towards us. What hangs behind is a picture of its own, as it follows a beat later.
/// </summary>
sealed class HeroPoster(LookBook book, Studio studio)
{
    /// <summary>Of a stage in which the left side is left to the name.</summary>
    const int Width = 1334, Height = 750;

    /// <summary>Hair and weapon end in it; a cloak may not.</summary>
    static readonly SKRect Room = new(570, 60, Width - 30, Height);

    /// <summary>Where the face is, unless the weapon needs more room.</summary>
    const float FaceX = 740;

    /// <summary>How much of the figure is seen, from the highest point on, and how much at most for the sake of a weapon that hangs down.</summary>
    const float Seen = .54f, MostSeen = .78f;

    /// <summary>How low the eye is, how far a weapon comes at it at most, and what the wind does to hair and cloth.</summary>
    const float Low = -.3f, Thrust = .4f, Wind = .7f, Tall = 700;

    public byte[] Hero(CardLook card) => Paint(card, (c, light, part) =>
    {
        Shine(c, light, part(true));
        c.Bloom(part(true), .14f);
    });

    public byte[] Behind(CardLook card) => Paint(card, (c, light, part) => Shine(c, light, part(false)));

    /// <summary>What a body of light throws behind it.</summary>
    public byte[] Shadow(CardLook card) => Paint(card, static (c, _, part) =>
    {
        foreach (var isHero in new[] { false, true }) c.Silhouette(part(isHero), Tone.Ink, 0);
    });

    static void Shine(SKCanvas c, SKColor light, SKImage figure)
    {
        c.Aura(figure, light.Thin(.4f), 20);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
    }

    /// <param name="paint">gets the light's colour, and the hero or what hangs behind</param>
    byte[] Paint(CardLook card, Action<SKCanvas, SKColor, Func<bool, SKImage>> paint) => Picture.Photo(Width, Height, c =>
    {
        var look = Fit(card);
        var (face, scale) = (CardPainter.Face(look), CardPainter.Scale(look));
        var rig = Dressed(card, Math.Clamp(scale * 1.3f, .9f, 2.8f));
        using var atlas = rig.Atlas;
        using var whole = Pose(look, rig);
        var (glory, isBefore) = (Glory.Of(look, face), RisenHero.BeforeBack(rig));
        Dictionary<bool, SKImage> parts = [];
        paint(c, glory.Light.Key, isHero => parts.TryGetValue(isHero, out var part) ? part : parts[isHero] = Shoot(isHero));
        foreach (var part in parts.Values) part.Dispose();

        SKImage Shoot(bool isHero) => new LitFigure(glory.Light, glory.Own, face, scale).Shoot(rig.Only(i => isBefore(i) == isHero), part => Pose(look, part),
            new(Width, Height), CardPainter.View(look, whole), GloryPainter.WeaponView(look, whole));
    });

    Rig Dressed(CardLook card, float density) =>
        Heroes.Figure.Of(book, book.Hero(card.Hero), card.Costume, density).In(new(-Wind, -.3f)).Combed();

    RigPlayer Pose(CardLook look, Rig rig) => studio.Pose(rig, look.Pose, look.Face, 0);

    /// <summary>As near as hair and weapon allow.</summary>
    CardLook Fit(CardLook card)
    {
        var (all, weapon) = Measure(card);
        var seen = all.Height * Seen;
        if (!weapon.IsEmpty) seen = Math.Clamp(weapon.Bottom - all.Top, seen, all.Height * MostSeen);
        var scale = MathF.Min(Room.Height / seen, Room.Width / all.Right);
        return At(card, new(MathF.Min(FaceX, Room.Right - all.Right * scale), Room.Top - all.Top * scale), scale);
    }

    /// <summary>The figure and its weapon, counted from the face.</summary>
    (SKRect All, SKRect Weapon) Measure(CardLook card)
    {
        const float coarse = .25f;
        const int side = 1000, middle = (int)(side / 2 / coarse);
        var look = At(card, new(side / 2f, side / 2f), coarse);
        var rig = Dressed(card, coarse);
        using var atlas = rig.Atlas;
        using var whole = Pose(look, rig);
        var (view, weaponView) = (CardPainter.View(look, whole), GloryPainter.WeaponView(look, whole));
        SKRect all = default, weapon = default;
        foreach (var (plane, first) in Planes.Take(rig.Only(RisenHero.BeforeBack(rig)), part => Pose(look, part), new(side, side),
            first => Planes.IsWeapon(first) ? weaponView : view))
            using (plane)
            {
                if (GloryLight.Painted(plane) is not { } painted) continue;
                painted.Offset(-middle, -middle);
                all = all.IsEmpty ? painted : SKRect.Union(all, painted);
                if (Planes.IsWeapon(first)) weapon = painted;
            }
        return (all, weapon);
    }

    /// <param name="scale">pixels per unit of the figure</param>
    static CardLook At(CardLook card, SKPoint face, float scale) => card with
    {
        Pose = RisenHero.PoseOf(card.Hero), Thrust = MathF.Min(Thrust, card.Thrust), Turn = 0, Slant = 0, Camera = Low * CardPainter.Height / (Tall * scale),
        Zoom = scale / CardPainter.HeadToHips, X = face.X / CardPainter.Width - .5f, Y = face.Y / CardPainter.Height - .33f,
    };
}
