using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum Rarity { R = 1, Sr, Ssr }

/// <summary>The picture of a card: a row of cards.tsv.</summary>
/// <param name="Variation">picture number; with the hero it names the files</param>
/// <param name="Place">number of the place in places.tsv</param>
/// <param name="Zoom">1 shows head to hips</param>
/// <param name="Camera">1 looks down on a drawn hero, -1 up</param>
/// <param name="Rise">blows hair and cloth up</param>
/// <param name="Gaze">1 looks past the viewer to the right, -1 to the left</param>
/// <param name="Crown">how much a small picture shows above the eyes, in units of the figure</param>
sealed record CardLook(int Hero, int Variation, Rarity Rarity, Attr Colour, int Place, Hour Hour, int Costume, string Pose, string Face, float Zoom,
    float X, float Y, float Turn, float Wind, float Camera, float Rise, float Gaze, float Crown, string Source)
{
    public static CardLook Read(TextRow row, string source) => new(row.Int("hero"), row.Int("variation"), row.Word<Rarity>("rarity"), row.Attr("colour"),
        row.Int("place"), row.Word<Hour>("hour"), row.Int("costume", 1), row["pose"], row["face"], row.Float("zoom", 1), row.Float("x"), row.Float("y"),
        row.Float("turn"), row.Float("wind", .16f), row.Float("camera"), row.Float("rise"), row.Float("gaze"),
        row.Float("crown", 126), source);

    /// <summary>How a hero in the suit stands where the card's scene is not seen.</summary>
    public string Stance => $"heroic.{Hero}";

    /// <summary>Its name in scenes.tsv, which stays the same for a guest on it.</summary>
    public string Scene { get; } = $"{Hero}/{Variation}";

    /// <summary>Whether the hero is somebody else than the one whose card it is.</summary>
    public bool IsGuest { get; init; }

    /// <summary>Who of a still poses in space, with the row that says how.</summary>
    public (Guest Guest, SceneLayer Row)? OnStill { get; init; }

    /// <summary>As if somebody of a still were alone on a card, as far from its middle as from that of the still.</summary>
    public static CardLook Of(Guest guest, SceneLayer row, SKSizeI still) => new(guest.Look.Id, 0, Rarity.Sr, Attr.Blue, 0, Hour.Day, guest.Wear.Number,
        row.Words[1], row.Words[2], row.Size * guest.Size, (row.X - still.Width / 2f) / CardPainter.Width,
        .17f + (row.Y - still.Height / 2f) / CardPainter.Height, row.Turn, 0, 0, 0, 0, 0, "") { OnStill = (guest, row) };

    /// <summary>For all that is strewn by chance.</summary>
    public int Seed => Hero * 31 + Variation;
}
