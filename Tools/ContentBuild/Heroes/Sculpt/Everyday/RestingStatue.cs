/*
 * Poses a seated figure with drawn-up knees on a case, which is made as FigurePart.Ground. Body
 * and view face different ways: _way is _view turned by 38, and limbs and case go by it. The
 * bottom of the costume is replaced before the base class gets it.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits on her suitcase in the crowd, hugs her knees, and hears nobody. In a skirt she would not sit like that.</summary>
sealed class RestingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Bottom = BottomKind.Joggers, BottomColor = Tone.Hex("5A78C8") })
{
    // _way is worked out from _view, so it must stay after it.
    static readonly Place _view = Place.World.Turned(0, 12), _way = _view.Turned(-38);
    static readonly Stuff _case = Stuff.Of("F0607A", Finish.Leather), _edge = Stuff.Of("C83E68", Finish.Leather),
        _strap = Stuff.Of("FFC47A", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(-38, -4, 0);
    protected override Place Chest => _view.Turned(-30, 34, 8) with { Origin = Hips.At(0, 28, 7) };
    protected override bool IsSeated => true;
    public override float Away => 118;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _way.Way(side * 7, -6, 34), _way.Way(side * .1f, 1, .3f), _way.Way(side * .2f, -.1f, 1));
        body.Arm(-1, Hips.Origin + _way.Way(-6, 17, 48), _way.Way(-1, -.4f, 0), _way.Way(1, -.1f, .1f), _way.Way(0, .2f, 1)).Relax(16, 4);
        body.Arm(1, Hips.Origin + _way.Way(8, 12, 47), _way.Way(1, -.8f, 0), _way.Way(-1, .1f, .1f), _way.Way(0, .2f, 1)).Relax(16, 4);
        var top = _way with { Origin = Hips.Origin + _way.Way(0, -19, 18) };
        clay.As(FigurePart.Ground, () =>
        {
            // Its middle is 15 down and half its thickness is 15, so the lid is level with top.
            clay.Plank(_case, _edge, new(top.At(0, -15, 0), top.Right, -top.Front, top.Up), 44, 31, 15);
            // The straps reach .6 and .5 beyond the case, or they would vanish inside it.
            foreach (var x in new[] { -27, 27 }) clay.Plank(_strap, _strap, new(top.At(x, -15, 0), top.Right, -top.Front, top.Up), 3, 31.6f, 15.5f);
        });
    }
}
