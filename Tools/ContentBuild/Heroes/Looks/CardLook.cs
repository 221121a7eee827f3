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

    /// <summary>Of a guest who is no hero.</summary>
    public SKColor? Hair { get; init; }

    /// <summary>For all that is strewn by chance.</summary>
    public int Seed => Hero * 31 + Variation;
}
