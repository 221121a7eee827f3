using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a button before one eye, between thumb and forefinger.</summary>
sealed class InspectingStatue(HeroLook look, Costume wear) : TableStatue(look.WithArms(.84f), wear, -14)
{
    static readonly Stuff _button = Stuff.Of("2EB86A", Finish.Enamel), _rim = Stuff.Of("1E8A52", Finish.Enamel), _hole = Stuff.Of("123A3A");

    protected override float Hands => 1.16f;
    public override float Away => 104;

    /// <summary>The other one is at her eye.</summary>
    public override bool IsHand(Form form) => form.IsBefore && form.Points[0].X < Eyes.X - 6;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        var tips = Eyes + new Vector3(12.3f, -8.6f, 15);
        clay.IsBefore = true;
        var held = body.Pinch(1, tips, View.Way(.8f, -1, -.2f), View.Way(-.35f, 1, .1f), View.Way(.65f, .1f, -.8f), .3f);
        var button = Place.World.Turned(-12, -8, 12) with { Origin = held + new Vector3(-4.7f, 4, .2f) };
        clay.Ball(_rim, button, 5.6f, 5.6f, 1);
        clay.Ball(_button, button.To(0, 0, .6f), 4.6f, 4.6f, .8f);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) }) clay.Ball(_hole, button.To(x * 1.4f, y * 1.4f, 1.4f), .75f, .75f, .3f);
        clay.IsBefore = false;
        var hand = body.Arm(-1, table.At(-11.5f, 12.5f, 9), View.Way(-1, -.4f, .1f), View.Way(.75f, -.4f, .6f), View.Way(.1f, 1, .6f));
        clay.IsBefore = true;
        hand.Pinch(.4f);
        body.Cuff(-1);
        clay.IsBefore = false;
    }
}
