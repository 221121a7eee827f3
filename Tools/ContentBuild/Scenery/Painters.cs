/*
 * Ties the name of each place to the Paint method that draws it on a Stage.
 */
using Pelso.ContentBuild.Scenery.Places;

namespace Pelso.ContentBuild.Scenery;

/// <summary>Painters by the name under which a sheet calls them.</summary>
static class Painters
{
    /// <summary>
    /// Names are matched with their case, and looking up an unknown one by index throws. Entries
    /// are set through the indexer, so a name listed twice would silently keep its last painter.
    /// </summary>
    public static readonly Dictionary<string, Action<Stage>> All = new()
    {
        ["onabe"] = Onabe.Paint, ["library"] = Library.Paint, ["park"] = Park.Paint, ["danchi"] = Danchi.Paint,
        ["containers"] = Containers.Paint, ["ikari"] = Ikari.Paint, ["wharf"] = Wharf.Paint, ["pier"] = Pier.Paint,
        ["highscore"] = HighScore.Paint, ["nekonuke"] = Nekonuke.Paint, ["mameden"] = Mameden.Paint, ["hiza"] = Hiza.Paint,
        ["sakasama"] = Sakasama.Paint, ["ginbako"] = Ginbako.Paint, ["rokusaro"] = Rokusaro.Paint, ["makkura"] = Makkura.Paint,
        ["gofun"] = Gofun.Paint, ["parking"] = Parking.Paint, ["reception"] = Reception.Paint, ["zangyo"] = Zangyo.Paint,
        ["counter"] = Counter.Paint, ["tower"] = ClockTower.Paint, ["roof"] = Roof.Paint, ["parlour"] = Parlour.Paint, ["platform"] = Platform.Paint,
    };
}
