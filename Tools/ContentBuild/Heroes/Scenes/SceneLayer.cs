using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One layer of a card's scene: a row of scenes.tsv.</summary>
/// <param name="What">the place, the light, the card's hero, somebody else, or a thing by its name</param>
/// <param name="Colour">of the thing; transparent where the sheet names none</param>
sealed record SceneLayer(int Hero, int Variation, string What, float X, float Y, float Size, float Turn, float Blur, SKColor Colour, string[] Words)
{
    public static SceneLayer Read(TextRow row) => new(row.Int("hero"), row.Int("variation"), row["what"], row.Float("x"), row.Float("y"), row.Float("size", 1),
        row.Float("turn"), row.Float("blur"), row.ColorOrNone("colour") ?? SKColors.Transparent, row.Words("words"));

    public SKColor Or(SKColor usual) => Colour.Alpha == 0 ? usual : Colour;

    public bool Has(string word) => Words.Contains(word);
}
