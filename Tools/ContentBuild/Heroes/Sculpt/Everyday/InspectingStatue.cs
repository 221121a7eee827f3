/*
 * Poses a figure at a table who pinches a large button before an eye and a smaller one in the
 * other hand. The base class supplies the table, and Sit builds each hand before its button,
 * because the pinch returns the point at which the button is held. IsHand tells the hands apart by
 * the IsBefore mark and by their side of the eyes, so the switching of that flag matters here.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a button before one eye, between thumb and forefinger.</summary>
sealed class InspectingStatue(HeroLook look, Costume wear) : TableStatue(look.WithArms(.84f), wear, -14)
{
    static readonly Stuff _button = Stuff.Of("2EB86A", Finish.Enamel), _rim = Stuff.Of("1E8A52", Finish.Enamel), _hole = Stuff.Of("123A3A"),
        _red = Stuff.Of("F0485A", Finish.Enamel), _redRim = Stuff.Of("B82A48", Finish.Enamel);

    protected override float Hands => 1.16f;
    public override float Away => 104;

    /// <summary>The other one is at her eye.</summary>
    public override bool IsHand(Form form) => form.IsBefore && form.Points[0].X < Eyes.X - 1;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var tips = Eyes + new Vector3(12.3f, -8.6f, 15);
        clay.IsBefore = true;
        var held = body.Pinch(1, tips, View.Way(.8f, -1, -.2f), View.Way(-.35f, 1, .1f), View.Way(.65f, .1f, -.8f), .3f);
        // The centre lies about 6.2 from the fingertips while the rim has a radius of 5.6, so they
        // hold the edge and leave the face free.
        var button = Place.World.Turned(-12, -8, 12) with { Origin = held + new Vector3(-4.7f, 4, .2f) };
        Button(clay, button, _button, _rim, 1);
        clay.IsBefore = false;
        var hand = body.Arm(-1, table.At(-16, 13, 13), View.Way(-1, -.4f, .1f), View.Way(.5f, -.7f, .2f), View.Way(-.8f, .1f, .5f));
        // The arm was added unmarked; its hand, the small button and the cuff are marked, and
        // IsHand finds the hand by that.
        clay.IsBefore = true;
        var picked = hand.Pinch();
        Button(clay, View.Turned(10) with { Origin = picked + View.Way(4, -1.8f, 2.6f) }, _red, _redRim, .54f);
        body.Cuff(-1);
        clay.IsBefore = false;
    }

    /// <param name="size">1 is the one at her eye</param>
    static void Button(Sculpture clay, Place at, Stuff face, Stuff rim, float size)
    {
        clay.Ball(rim, at, 5.6f * size, 5.6f * size, size);
        // The face reaches 1.4 to the front and the rim 1, so the rim shows as a border. The holes
        // are dark balls set into the face at 1.4, not openings.
        clay.Ball(face, at.To(0, 0, .6f * size), 4.6f * size, 4.6f * size, .8f * size);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            clay.Ball(_hole, at.To(x * 1.4f * size, y * 1.4f * size, 1.4f * size), .75f * size, .75f * size, .3f * size);
    }
}
