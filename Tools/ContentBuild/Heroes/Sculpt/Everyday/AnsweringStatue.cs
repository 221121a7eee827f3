using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has been rung herself: a phone at her ear, and a hand on her heart.</summary>
sealed class AnsweringStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(22);

    protected override Place Hips { get; } = _view.Turned(-8, 4, -8);
    protected override Place Chest => _view.Turned(6, 8, 8) with { Origin = Hips.At(0, 30, 2) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var phone = Place.World.Turned(-52, 0, -14) with { Origin = Eyes + new Vector3(19, -9, 6) };
        clay.IsBefore = true;
        clay.Phone(phone);
        body.Arm(1, phone.At(4, -16, -2.7f), new(1, -.8f, .2f), phone.Way(-.02f, 1, 0), -phone.Front).Carry(1.6f);
        clay.IsBefore = false;
        body.Arm(-1, body.Chest.At(-5, -3, 17), new(-1, -.8f, 0), new(1, .3f, .1f), new(-.2f, .3f, 1)).Relax(10, 5);
        body.Stand();
    }
}
