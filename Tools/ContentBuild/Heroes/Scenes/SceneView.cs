using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a scene is painted for.</summary>
/// <param name="Name">in scenes.tsv</param>
/// <param name="Face">near which the picture stays light</param>
/// <param name="IsRich">with rays and dust in the light</param>
sealed record SceneView(string Name, SKSizeI Size, int Place, Hour Hour, SKPoint Face, SKColor Colour, float Wind, int Seed, bool IsRich)
{
    public static SceneView Of(CardLook card) => new(card.Scene, new(CardPainter.Width, CardPainter.Height), card.Place, card.Hour,
        CardPainter.Face(card), card.Colour.Color(), card.Wind, card.Seed, card.Rarity != Rarity.R);
}

/// <summary>Somebody of the town, as the painter of stories knows them.</summary>
/// <param name="Worn">what is on the head, by how far that is turned aside and down; it is painted around the place between the eyes</param>
/// <param name="Knot">the same for what is behind it</param>
sealed record Guest(HeroLook Look, Costume Wear, float Size, Action<SKCanvas, Seen, SKPoint>? Worn, Action<SKCanvas>? Knot = null);
