using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies in bed and cannot believe what her phone says.</summary>
sealed class NotifiedStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(0, 0, -56);
    static readonly Stuff _linen = Stuff.Of("D8C4FF", glow: .1f), _seam = Stuff.Of("FFFFFF", glow: .3f);

    protected override Place Hips { get; } = _view.Turned(14, 0, 8);
    protected override Place Chest => _view.Turned(-8, 4, -4) with { Origin = Hips.At(0, 30, 1) };
    public override Vector3 Eyes => Chest.At(0, 38, 9);
    public override float Away => 118;

    public override bool Hides(string part) => part is "back7" or "back8" or "back11" or "back12";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => clay.Cushion((_view with { Origin = Eyes + _view.Way(2, 2, -24) }).Turned(0, 0, 4),
            static mark => mark.Z < 1 ? _seam : Pillow.IsFold(mark) ? _linen.Fold : _linen, new(48, 34), 14,
            static (x, y) => 7 * StatueBody.Bump(x, 0, .4f) * StatueBody.Bump(y, 0, .5f)));
        var phone = (_view with { Origin = Eyes + _view.Way(27, -7, 14) }).Turned(-28, 8, -12);
        clay.Phone(phone);
        body.Arm(1, phone.At(4.8f, -15.3f, -2.7f), _view.Way(1, -.6f, -.2f), phone.Way(-.02f, 1, 0), -phone.Front).Carry(1.6f);
        clay.IsBefore = true;
        body.Arm(-1, Eyes + _view.Way(-9.5f, -25.8f, 13), _view.Way(.2f, -1, .8f), _view.Way(.1f, 1, .1f), _view.Way(-.2f, .1f, 1)).Relax(24, 5);
        clay.IsBefore = false;
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.At(side * 9, -86, 0), Hips.Front, Hips.Front);
    }
}
