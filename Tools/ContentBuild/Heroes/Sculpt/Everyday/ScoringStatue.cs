/*
 * Poses a standing figure with a sign in one hand and a finger at the hair. The sign is placed
 * from Eyes, and its hand, stick and plate from the place of the sign, whose origin is the grip.
 * All of these are made while IsBefore is set.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Is her own jury: she points at her fringe, and holds up the score.</summary>
sealed class ScoringStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _paper = Stuff.Of("FFFDF6", glow: .4f) with { Kind = "score" }, _ink = Stuff.Of("F0286E") with { Kind = "score" },
        _edge = Stuff.Of("FFC531", Finish.Leather), _stick = Stuff.Of("7A5AE0", Finish.Leather);
    static readonly Inscription _score = Inscription.Across(20, 12, 8.6f, "100");

    protected override Place Hips { get; } = Place.World.Turned(-10, 2, 8);
    protected override Place Chest => Place.World.Turned(4, 6, -5) with { Origin = Hips.At(0, 29, 2) };
    protected override float Hands => 1.1f;
    public override float Away => 118;

    /// <summary>Its tip would stick out behind her waist.</summary>
    public override bool Hides(string part) => part == "back5";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.IsBefore = true;
        var board = Place.World.Turned(8, 0, 8) with { Origin = Eyes + new Vector3(-13, -38, 23) };
        // 1.2 is also the radius of the stick, so the two should change together.
        body.Hold(-1, board.Origin, board.Up, 1.2f, new(-1, -.8f, 0));
        clay.Tube(_stick, board.Front, [new(board.At(0, -8, 0), 1.2f), new(board.At(0, 8, 0), 1.2f)], null, 0, 16, 20);
        // The lower edge of the plate is at 6 and the stick ends at 8, so they overlap; .6 forward
        // brings the plate before the stick.
        clay.Plate(at => _score.Shows(at.X, at.Y) ? _ink : _paper, _edge, board.To(0, 13, .6f), [(-10.5f, -7), (10.5f, -7), (10.5f, 7), (-10.5f, 7)], .9f, .7f);
        body.Arm(1, Eyes + new Vector3(17, -7, 13), new(1, -1, 0), new(-.55f, .8f, 0), new(.5f, .2f, .8f)).Point();
        clay.IsBefore = false;
        body.Stand();
    }
}
