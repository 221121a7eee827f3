/*
 * Bends the trunk over a striped barrier whose place is reckoned from the chest, then closes both
 * hands round it and stands the legs beneath.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans on the closed barrier of a crossing, ready to go on.</summary>
sealed class CrossingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    const float Stripe = 8, Thick = 1.9f;

    static readonly Place _view = Place.World.Turned(-4, 6);
    static readonly Stuff _yellow = Stuff.Of("FFC531", Finish.Leather), _black = Stuff.Of("34305E", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(10, 14, 6);
    protected override Place Chest => _view.Turned(18, 34, -9) with { Origin = Hips.At(0, 28, 6) };
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var bar = _view.Turned(0, 0, -7) with { Origin = Chest.Origin + _view.Way(0, -17, 24) };
        // Along the bar, at.X * 240 is the distance, and at.Y folded at .5 adds up to 4, so the
        // stripes run aslant and meet without a step where the round closes. At X .05 and Y 0, 12
        // / 8 = 1.5 gives black; at Y .5 it is 16 / 8 = 2, which % 2 turns to 0, yellow.
        clay.Tube(at => (at.X * 240 + (at.Y < .5f ? at.Y : 1 - at.Y) * 8) / Stripe % 2 < 1 ? _yellow : _black, bar.Up,
            [new(bar.At(-120, 0, 0), Thick), new(bar.At(120, 0, 0), Thick)], null, 0, 240, 40);
        foreach (var side in new[] { -1, 1 })
            body.Hold(side, bar.At(side * 19, 0, 0), bar.Way(-side, 0, 0), Thick, _view.Way(side, -.5f, -.4f));
        body.Stand();
    }
}
