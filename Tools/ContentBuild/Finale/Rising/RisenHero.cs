using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in the suit at the end of the transformation: first as a shadow against the light, then piece by piece close by.</summary>
sealed class RisenHero(LookBook book)
{
    /// <summary>Of one of the pieces, which lie one below the other.</summary>
    public const int Width = 1400, Height = 400;

    /// <summary>
    /// Face and back, the hand with the weapon, the boots. The outer ones reach beyond the screen, so that what counts lies nearer to the middle.
    /// </summary>
    static readonly Piece[] Pieces =
    [
        new(["face"], 1.2f, new(700, 286), static _ => true), new(["weapon"], 1.9f, new(640, 230), IsArmed),
        new(["footL", "footR"], 1.4f, new(700, 166), static _ => true),
    ];

    /// <summary>Nobody shuts their eyes here, as some do on their card.</summary>
    static readonly string[] Faces = ["gentle", "smile", "confident", "shout"];

    readonly Studio _studio = new(book);

    public static string PoseOf(int hero) => $"risen.{hero}";

    public static string FaceOf(CardLook card) => card.Face switch { "laugh" => "smile", var face when Faces.Contains(face) => face, _ => "confident" };

    public byte[] InColour(CardLook card) => Picture.Photo(Width, Height * Pieces.Length, c =>
    {
        foreach (var (i, piece) in Pieces.Index())
        {
            using var picture = Picture.Draw(Width, Height, sheet => Paint(sheet, card, piece));
            c.DrawImage(picture, 0, i * Height, SKSamplingOptions.Default);
        }
    });

    void Paint(SKCanvas c, CardLook card, Piece piece) => Paint(card, new(Width, Height), piece.Scale, player =>
    {
        var places = piece.Nodes.Select(node => player.Place(player.Rig.FindNode(node))).ToList();
        return (new(places.Average(place => place.X), places.Average(place => place.Y)), piece.At);
    }, shot =>
    {
        bool Shows(int part) => piece.Shows(shot.Rig.Parts[part].Name) && !shot.Rig.Parts[part].Name.StartsWith("sign", StringComparison.Ordinal);
        using var figure = shot.Take(Shows);
        using var lit = shot.Lit(card, Shows);
        c.Aura(figure, card.Colour.Color().Mix(Tone.White, .55f), 22);
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default);
        c.Bloom(figure, .2f);
    });

    /// <summary>Solid, within a thin line of gold. Wings and cloaks are a little lighter, else the hero would be a lump.</summary>
    public byte[] Shadow(CardLook card)
    {
        const float margin = 34;
        var size = new SKSizeI(1120, 630);
        var (middle, top, foot) = Measure(card);
        return Picture.Photo(size.Width, size.Height, c => Paint(card, size, (size.Height - 2 * margin) / (foot - top),
            _ => (new(middle, foot), new(size.Width / 2f, size.Height - margin)), shot =>
        {
            var hair = shot.Rig.Parts.Index().First(static part => part.Item.Name is "mass" or "backScalp").Index;
            using var back = shot.Take(i => i < hair);
            using var hero = shot.Take(i => i >= hair);
            foreach (var (part, colour) in new[] { (back, "35248A"), (hero, "1B1150") })
            {
                c.Silhouette(part, Tone.Gold.Mix(Tone.White, .25f), 3.4f);
                c.Silhouette(part, Tone.Hex(colour), 0);
            }
        }));
    }

    /// <summary>The hero alive, on a pivot between the feet and as large as the weapon lets it be.</summary>
    public string Template(CardLook card)
    {
        const float height = 690;
        var build = book.Hero(card.Hero).Build;
        var ((middle, top, foot), (eyes, soles)) = (Measure(card), LargeRigs.Heights(build));
        var unit = soles / new Frame(build).Sole;
        var size = height / ((foot - top) * unit);
        var rig = PelsoPathGetter.GetSuitLive2DLoadPath(card.Hero, 1)[PelsoPathGetter.ResourceBasePath.Length..];
        return string.Create(CultureInfo.InvariantCulture, $"""
            <template>
              <node scale="{size:0.###},{size:0.###}">
                <node pos="{-middle * unit:0},{soles - eyes:0}"><Actor rig="{rig}Rig.asset" clip="rise" face="face_{FaceOf(card)}"/></node>
              </node>
            </template>
            """);

    }

    /// <summary>In units of the figure from between the eyes of who stands straight: its middle, the highest point and the feet.</summary>
    (float Middle, float Top, float Foot) Measure(CardLook card)
    {
        using var player = _studio.Pose(card.Hero, card.Costume, PoseOf(card.Hero), FaceOf(card));
        return (At("head").X, player.Bounds.Top, MathF.Max(At("footL").Y, At("footR").Y));

        SKPoint At(string node) => player.Place(player.Rig.FindNode(node));
    }

    static bool IsArmed(string part) => part.StartsWith("weapon", StringComparison.Ordinal) || part.StartsWith("foreR", StringComparison.Ordinal)
        || part is "armR" or "elbowR" or "armRimR" || part.StartsWith("hand", StringComparison.Ordinal) && part.Replace("Before", "").EndsWith('R');

    /// <param name="scale">pixels per unit</param>
    /// <param name="aim">a place of the figure, and where it lies on the picture</param>
    void Paint(CardLook card, SKSizeI size, float scale, Func<RigPlayer, (SKPoint Place, SKPoint At)> aim, Action<Shot> paint)
    {
        var rig = Heroes.Figure.Of(book, book.Hero(card.Hero), card.Costume, scale);
        using var atlas = rig.Atlas;
        RigPlayer Pose(Rig part) => _studio.Pose(part, PoseOf(card.Hero), FaceOf(card), .5f);
        using var whole = Pose(rig);
        var ((place, at), face) = (aim(whole), whole.Place(rig.FindNode("face")));
        paint(new(rig, Pose, size, at + new SKPoint(face.X - place.X, face.Y - place.Y - Studio.NoseBelowEyes).Times(scale), scale));
    }

    /// <param name="Nodes">between them lies the place that is looked at</param>
    /// <param name="Scale">pixels per unit of the figure</param>
    /// <param name="Shows">by a part's name</param>
    sealed record Piece(string[] Nodes, float Scale, SKPoint At, Func<string, bool> Shows);

    sealed record Shot(Rig Rig, Func<Rig, RigPlayer> Pose, SKSizeI Size, SKPoint Face, float Scale)
    {
        /// <param name="shows">by a part's number, from the rearmost</param>
        public SKImage Take(Func<int, bool> shows)
        {
            using var whole = Pose(Rig);
            return Planes.Shoot(Rig.Only(shows), Pose, Size, Studio.View(whole, Face, Scale, 0), Scale);
        }

        /// <summary>In the light of the card's scene.</summary>
        public SKImage Lit(CardLook card, Func<int, bool> shows)
        {
            using var whole = Pose(Rig);
            var (glory, view) = (Glory.Of(card, Face), Studio.View(whole, Face, Scale, 0));
            return new LitFigure(glory.Light, glory.Own, Face, Scale).Shoot(Rig.Only(shows), Pose, Size, view, view);
        }
    }
}
