/*
 * Checks that light, tears and rings painted at fixed points of a still lie on the eyes of
 * somebody in it. Eyes poses each figure of a still with the studio and works out where its irises
 * land in the picture. The test then measures from each painted point to the nearest of them. The
 * look book, extras and studio are loaded once and shared.
 */
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.StoryArt;
using SkiaSharp;

namespace Pelso.Content.Tests.StoryArt;

public sealed class StillTests
{
    /// <summary>Its people are in no sheet.</summary>
    const string Board = "Board";

    static readonly LookBook _book = LookBook.Of(Checkout.Find());
    static readonly Extras _extras = new(_book);
    static readonly Studio _studio = new(_book);

    /// <summary>Light, tears and rings are given in pixels of the still, and would stay behind when somebody in it moves.</summary>
    [Fact]
    public void What_is_painted_into_eyes_lies_on_those_whom_a_still_shows()
    {
        // so far a turned face shifts what is painted on it, and so far below a pupil its lid is wet
        const float near = 12, lid = 11;
        var lights = from eyes in PupilLight.Eyes from pupil in eyes.Value.Pupils select (Still: eyes.Key, At: new SKPoint(pupil.X, pupil.Y), Below: 0f);
        var tears = from wet in Tears.Lids select (wet.Still, At: new SKPoint(wet.X, wet.Y), Below: lid);
        var rings = from ring in Sleepless.Rings select (Sleepless.Still, At: ring, Below: lid);

        // The distance is divided by the scale of the figure, so near and lid hold for large and
        // small figures alike. At scale 2 a tear belongs 22 pixels below the pupil; 20 pixels off
        // that point make 10 units and pass, 26 make 13 and are reported. A still without eyes
        // makes Min throw.
        Assert.Empty(
            from drawn in lights.Concat(tears).Concat(rings)
            where drawn.Still != Board
            let off = Eyes(drawn.Still).Min(eye => SKPoint.Distance(drawn.At, eye.At + new SKPoint(0, drawn.Below * eye.Scale)) / eye.Scale)
            where off > near
            select $"{drawn.Still}: {drawn.At} is {off:0} units beside an eye");
    }

    static IEnumerable<(SKPoint At, float Scale)> Eyes(string still) =>
        from layer in _book.SceneOf(still)
        where layer.What == "someone" && !layer.Has("hands") && !layer.Has("head")
        from eye in Eyes(layer)
        select eye;

    static IEnumerable<(SKPoint At, float Scale)> Eyes(SceneLayer layer)
    {
        var who = layer.Who is { } hero ? new Guest(_book.Hero(hero.Hero), _book.Wear(hero.Hero, hero.Costume), 1, null) : _extras.Find(layer.Word(0));
        var rig = StillFigure.Of(who.Look, who.Wear, default, 1, _book.Pose(layer.Word(1)).Values, isSeen: static (_, _) => false);
        using var player = _studio.Pose(rig, layer.Word(1), layer.Word(2), 0);
        // The layer's own values override the pose. Names that the rig has no parameter for are
        // passed over.
        foreach (var (name, value) in layer.Values)
            if (rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        // Solved after the last value is set and before the irises are placed.
        player.Solve(0);
        var scale = CardPainter.HeadToHips * layer.Size * who.Size;
        var view = Studio.View(player, new(layer.X, layer.Y), scale, layer.Turn);
        // Both places are worked out here, before the player is disposed of on return.
        return [(GloryPainter.Place(player, view, "irisL"), scale), (GloryPainter.Place(player, view, "irisR"), scale)];
    }
}
