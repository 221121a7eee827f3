/*
 * Poses a squatting figure with a round paddle raised in one hand and the other arm bent before
 * him as if carrying. Pose sets the legs, then the paddle from the shoulder, then the carrying arm
 * from the eyes. The costume must have a jacket, as the constructor copies it with changes.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Squats among cats with one of them in his arm, and holds up a paddle because he is for fish.</summary>
sealed class VotingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(1.15f), wear with { Jacket = wear.Short().Jacket! with { Kind = JacketKind.Stand } })
{
    static readonly Place _view = Place.World.Turned(0, 14);
    static readonly Stuff _red = Stuff.Of("E2323F") with { Kind = "paddle" }, _stick = Stuff.Of("D8945A", Finish.Leather);
    // Static fields are set in the order of the text, so _red must stand above this line, which
    // reads its Kind.
    static readonly Stuff[] _print = Inscription.Print(Stuff.Of("FFFCF2", glow: .4f) with { Kind = _red.Kind }, "E2323F");
    static readonly Inscription _fish = Inscription.Across(12.7f, 12.7f, 10.8f, "魚");

    protected override Place Hips { get; } = _view.Turned(8, 4, 4);
    protected override Place Chest => _view.Turned(-8, 20, -9) with { Origin = Hips.At(0, 29, 5) };
    protected override Vector2 Shrug => new(5, 0);
    protected override bool IsSeated => true;
    protected override float Hands => 1.1f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 17, -22, 20), _view.Way(side * .7f, .7f, 1), _view.Way(side * .4f, 0, 1));
        var paddle = Place.World.Turned(8, 0, -8) with { Origin = body.Shoulder(-1) + _view.Way(-6.3f, 12.4f, 36) };
        body.Hold(-1, paddle.Origin, paddle.Up, 1.1f, new(-1, -1.3f, .1f));
        clay.Tube(_stick, paddle.Front, [new(paddle.At(0, -8, 0), 1.1f), new(paddle.At(0, 10, 0), 1.1f)], null, 0, 16, 20);
        // The disc has a radius of 8.1 round a middle 16.4 above the grip, so its lower edge at
        // 8.3 overlaps the stick, which ends at 10.
        clay.Plate(at => Stuff.Of(_print, _fish.Covers(at.X, at.Y)), _red, paddle.To(0, 16.4f, .6f),
            [.. Enumerable.Range(0, 40).Select(static i => (8.1f * MathF.Cos(i * MathF.Tau / 40), 8.1f * MathF.Sin(i * MathF.Tau / 40)))], .8f, .5f);
        var holding = body.Arm(1, Eyes + _view.Way(4, -36, 32), _view.Way(1, -.5f, 0), _view.Way(-1, .3f, .2f), _view.Way(.2f, .1f, 1));
        clay.IsBefore = true;
        // Fingers and cuff are added with IsBefore set, the arm itself without it, so only they
        // come before what he holds.
        holding.Pose(1, (6, 12, 6), (7, 13, 7), (8, 14, 8), (10, 16, 10));
        body.Cuff(1);
        clay.IsBefore = false;
    }
}
