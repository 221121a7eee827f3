/*
 * Paints the pictures of the fight's place for each value of Attr: the arena itself as a photo and
 * what stands before it as a cut-out. Products only pairs paths with delegates, so an Arena is
 * made and painted when a product's delegate runs.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>The place of a fight in each colour of a stone, and what stands before it, close to us.</summary>
public sealed class ArenaMaker : IMaker
{
    const int Width = SceneryMaker.Width, Height = SceneryMaker.Height, StoneRooms = SceneryMaker.StoneRooms;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Finale/Arenas", "Tools/ContentBuild/Heroes/Lines", "Tools/ContentBuild/Heroes/Stills/Lens.cs",
        .. BrushSources.All];

    public IEnumerable<Product> Products(string root) => Enum.GetValues<Attr>().SelectMany(static colour => new Product[]
    {
        new(PathOf((int)colour, "Arena"), $"{colour}", () => Picture.Photo(Width, Height, c => Paint(c, new Arena(colour).Paint))),
        new(PathOf((int)colour, "Near"), $"{colour}", () => Picture.Cutout(Width, Height, c => Paint(c, new Arena(colour).PaintNear))),
    });

    /// <summary>
    /// Folder, four-digit colour number and layer must match the sprites that
    /// FinaleMaker.Background names, or its template points to no picture: colour 2 ends in
    /// _0002_Near.png.
    /// </summary>
    static string PathOf(int colour, string layer) =>
        $"{PelsoPathGetter.BgBasePath}BtlBg01/BtlBg01_{StoneRooms:D4}/Img/BtlBg01_{StoneRooms:D4}_{colour:D4}_{layer}.png";

    static void Paint(SKCanvas c, Action<SKCanvas> paint)
    {
        c.Scale(Width / Space.Width, Height / Space.Height);
        paint(c);
    }
}
