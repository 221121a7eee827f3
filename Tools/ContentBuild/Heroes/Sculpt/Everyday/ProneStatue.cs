/*
 * Builds a seated figure bent low over a table, and what lies on it: two screws, a printed plan, a
 * screwdriver and a robot. The table has no fixed place: the hips carry the chest, the chest
 * carries Eyes, and Top hangs the table from Eyes. Hands and props are placed from the table, so
 * one change to the chest moves them too.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies over her table, chin on an arm, before two screws that are left over: the robot runs without them.</summary>
sealed class ProneStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 17);
    static readonly Stuff _steel = Stuff.Of("DCE4F8", Finish.Metal), _groove = Stuff.Of("8A96C4", Finish.Metal), _slot = Stuff.Of("3A3F6E"),
        _wood = Stuff.Of("E8B070", Finish.Wood), _edge = Stuff.Of("9A5A3A"),
        _red = Stuff.Of("F0424E", Finish.Leather);
    static readonly Stuff[] _print = Inscription.Print(Stuff.Of("E4F0FF"), "3A6AD0");

    protected override Place Hips { get; } = _view.Turned(0, 24);
    protected override Place Chest => _view.Turned(0, 46, 4) with { Origin = Hips.At(0, 26, 8) };
    protected override bool IsSeated => true;
    public override Vector3 Eyes => Chest.At(6, 10, 9) + new Vector3(0, 0, 16);
    protected override float Hands => 1.15f;
    public override float Away => 112;
    public override Place? Table => Top;
    public override float Tall => base.Tall * 1.16f;

    /// <summary>
    /// The top lies 19.5 below the eyes and 20 behind them in the axes of _view, so it does not
    /// tilt with the chest.
    /// </summary>
    Place Top => _view with { Origin = Eyes + _view.Way(0, -19.5f, -20) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var table = Top;
        clay.As(FigurePart.Ground, () => clay.Table(table, _wood, _edge, 150, 84));
        body.Arm(1, table.At(-3, 6.2f, 30), _view.Way(1, -.1f, .3f), _view.Way(-1, -.05f, .05f), _view.Way(-.1f, 1, .2f)).Relax(12);
        body.Arm(-1, table.At(-13, 5, 43), _view.Way(-1, -1, -.2f), _view.Way(.8f, .12f, .6f), _view.Way(-.2f, 1, .3f))
            .Pose(3, (2, 8, 6), (30, 34, 20), (36, 38, 22), (42, 42, 24));
        var plan = Inscription.Across(26, 12, 4.4f, "くみたて方", "ネジ…八本");
        Screw(clay, table.To(4, .4f, 57).Turned(0, 0, 9));
        // Turned by 84 it lies nearly flat; 3.7 is the widest radius of its head, so the rim rests
        // on the table.
        Screw(clay, table.To(13, 3.7f, 65).Turned(-28, -84));
        // Up in the print runs against mark.X, which grows towards the front, so the text is
        // upright for one who looks from there.
        clay.Sheet(mark => Stuff.Of(_print, plan.Covers((mark.Y - .5f) * 30, (.5f - mark.X) * 16)), (u, v) =>
            table.Turned(-7).At(v * 28 - 8, .3f, 62 + u * 15), 0, null, 160, 260);
        clay.Screwdriver(table.At(18, 1.6f, 76), _view.Way(.9f, 0, -.44f).Unit(), _red);
        clay.Robot(table.To(24.5f, 0, 33).Turned(20, 0, -3));
    }

    /// <param name="head">the middle of its slotted face; the tip is above it</param>
    static void Screw(Sculpture clay, Place head)
    {
        clay.Tube(_steel, head.Front, [new(head.At(0, 0, 0), 3.3f), new(head.At(0, .4f, 0), 3.7f), new(head.At(0, 1.2f, 0), 3.7f),
            new(head.At(0, 2.8f, 0), 1.6f)], null, 0, 30, 40);
        clay.Plank(_slot, _slot, new(head.Origin, head.Right, head.Front, -head.Up), 2.9f, .55f, .1f);
        clay.Tube(_groove, head.Front, [new(head.At(0, 2.6f, 0), 1.5f), new(head.At(0, 7, 0), 1.4f), new(head.At(0, 11, 0), 1), new(head.At(0, 14, 0), .1f)],
            null, 0, 60, 40);
        // the thread winds up to the tip
        clay.Tube(_steel, head.Up, [.. Enumerable.Range(0, 121).Select(i =>
        {
            // Twenty steps make about one round (20 * .314 = 6.28), so the 120 steps wind six
            // times.
            var (high, turn) = (i / 120f, i * .314f);
            // The full width lasts until high is about .55 (2.2 * .45 is about 1); then the thread
            // closes in to .05 at its end.
            var far = 1.5f * MathF.Min(1, 2.2f * (1 - high)) + .05f;
            // It swells from almost nothing over the first 16 points, and thins again towards the
            // tip.
            return new Ring(head.At(MathF.Sin(turn) * far, 3 + high * 10.6f, MathF.Cos(turn) * far), (.62f - .3f * high) * MathF.Min(1, .05f + i * .06f));
        })], null, 0, 480, 16);
    }
}
