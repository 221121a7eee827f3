using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who comes out of the transformation: the suit close by where it arrives, and a living figure.</summary>
sealed class RisenHero(LookBook book, Studio studio)
{
    /// <summary>Of one close-up; they lie one below the other.</summary>
    public const int Width = 1120, Height = 630;

    /// <summary>
    /// Two moments each of the hand that closes, the foot that comes down and the head that turns to us above the brooch. What hangs behind the hero would
    /// hide them.
    /// </summary>
    static readonly CloseUp[] CloseUps =
    [
        new("reaching", ["handL", "elbowL"], ["armL"], 2.5f, new(715, 505)), new("gloved", ["handL", "elbowL"], ["armL"], 2.5f, new(715, 505)),
        new("stepping", ["footR"], ["legL", "legR"], 1.8f, new(750, 480)), new("booted", ["footR"], ["legL", "legR"], 1.8f, new(750, 480)),
        new("turning", ["neck"], [], 1.6f, new(560, 455), "closed"), new("girded", ["neck"], [], 1.6f, new(560, 455)),
    ];

    const float HairAboveEyes = 130;

    public static string PoseOf(int hero) => $"heroic.{hero}";

    string FaceOf(CardLook card) => book.Suit(card.Hero).Face;

    /// <summary>What the sheets say about the close-ups, to tell whether they are out of date.</summary>
    public static string CloseUpSource(LookBook book) =>
        string.Join('\n', CloseUps.Select(shot => book.Pose(shot.Pose).Source + shot.Scale + shot.At + shot.Face));

    public byte[] InColour(CardLook card) => Picture.Photo(Width, Height * CloseUps.Length, c =>
    {
        // as fine as the nearest one needs it
        var rig = Heroes.Figure.Of(book, book.Hero(card.Hero), card.Costume, CloseUps.Max(static shot => shot.Scale));
        using var atlas = rig.Atlas;
        foreach (var (i, closeUp) in CloseUps.Index())
        {
            using var picture = Picture.Draw(Width, Height, sheet => Paint(sheet, card, rig, closeUp));
            c.DrawImage(picture, 0, i * Height, SKSamplingOptions.Default);
        }
    });

    void Paint(SKCanvas c, CardLook card, Rig rig, CloseUp closeUp)
    {
        RigPlayer Pose(Rig part) => studio.Pose(part, closeUp.Pose, closeUp.Face ?? FaceOf(card), .5f);
        using var whole = Pose(rig);
        var places = closeUp.Nodes.Select(node => whole.Place(rig.FindNode(node))).ToList();
        var (head, scale) = (whole.Place(rig.FindNode("face")), closeUp.Scale);
        var face = closeUp.At + new SKPoint(head.X - places.Average(place => place.X), head.Y - places.Average(place => place.Y) - Studio.NoseBelowEyes)
            .Times(scale);
        var (glory, view) = (Glory.Of(card, face), Studio.View(whole, face, scale, 0));
        var shown = closeUp.Limbs.Length > 0 ? On(rig, closeUp.Limbs) : BeforeBack(rig);
        using var lit = new LitFigure(glory.Light, glory.Own, face, scale).Shoot(rig.Only(shown), Pose, new(Width, Height), view);
        c.Aura(lit, card.Colour.Color().Mix(Tone.White, .2f), 12);
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        c.Bloom(lit, .2f);
    }

    /// <summary>What hangs on one of these nodes or on what they carry.</summary>
    public static Func<int, bool> On(Rig rig, params string[] roots)
    {
        var carried = new bool[rig.Nodes.Count];
        for (var i = 0; i < carried.Length; i++)
            carried[i] = roots.Contains(rig.Nodes[i].Name) || rig.Nodes[i].Parent is >= 0 and var parent && carried[parent];
        return i => rig.Parts[i].Points.Count(point => carried[point.A] || carried[point.B]) * 2 > rig.Parts[i].Points.Length;
    }

    /// <summary>Without wings, cloak and whatever else hangs behind the hair.</summary>
    public static Func<int, bool> BeforeBack(Rig rig)
    {
        var hair = rig.Parts.Index().First(static part => part.Item.Name is "mass" or "backScalp").Index;
        return i => i >= hair;
    }

    /// <summary>The hero alive, on a pivot between the feet.</summary>
    public string Template(CardLook card)
    {
        const float height = 600;
        var build = book.Hero(card.Hero).Build;
        var ((middle, foot, hair), (eyes, soles)) = (Measure(card), LargeRigs.Heights(build));
        var unit = soles / new Frame(build).Sole;
        var size = height / ((foot - hair) * unit);
        var rig = PelsoPathGetter.GetSuitLive2DLoadPath(card.Hero, 1)[PelsoPathGetter.ResourceBasePath.Length..];
        return string.Create(CultureInfo.InvariantCulture, $"""
            <template>
              <node scale="{size:0.###},{size:0.###}">
                <node pos="{-middle * unit:0},{foot * unit - eyes:0}"><Actor rig="{rig}Rig.asset" clip="rise" face="face_{FaceOf(card)}"/></node>
              </node>
            </template>
            """);
    }

    /// <summary>In units of the figure from between the eyes of who stands straight: its middle, the lower sole, and the hair.</summary>
    (float Middle, float Foot, float Hair) Measure(CardLook card)
    {
        using var player = studio.Pose(card.Hero, card.Costume, PoseOf(card.Hero), FaceOf(card));
        var frame = new Frame(book.Hero(card.Hero).Build);
        return (At("head").X, MathF.Max(At("footL").Y, At("footR").Y) + frame.Sole - frame.Ankle, At("face").Y - HairAboveEyes);

        SKPoint At(string node) => player.Place(player.Rig.FindNode(node));
    }

    /// <param name="Nodes">between them lies the place that is looked at</param>
    /// <param name="Limbs">nodes of which alone the parts are seen; without any it is the whole hero</param>
    /// <param name="Scale">pixels per unit of the figure</param>
    sealed record CloseUp(string Pose, string[] Nodes, string[] Limbs, float Scale, SKPoint At, string? Face = null);
}
