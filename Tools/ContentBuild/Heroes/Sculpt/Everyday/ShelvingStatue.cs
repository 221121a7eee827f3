/*
 * Poses a figure that lifts a bulb in one hand and has the other at a labelled box. The costume
 * must come with a jacket, since the base call copies it with long sleeves and another colour.
 * Pose works from two anchors, the bulb's cap near a shoulder and the box near the hips, and each
 * hand shares the anchor of its thing, so they stay together.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has taken a bulb from its box, and lifts it to the light. A thin or bare arm would be a stick up there, and a white sleeve a tube.</summary>
sealed class ShelvingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look.WithArms(1.08f), wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long, Color = Tone.Hex("8E7CE4") } })
{
    // Static, as the initialiser of Hips reads it and can't reach instance members.
    static readonly Place _view = Place.World.Turned(0, -10);

    static readonly Stuff _board = Stuff.Of("E0A868") with { Kind = "box" }, _edge = Stuff.Of("B87A4A"), _tape = Stuff.Of("F4DCA8") with { Kind = "box" };
    static readonly Stuff[] _print = Inscription.Print(Stuff.Of("FFFCF4", glow: .3f), "2A2458");
    static readonly Inscription _notYet = Inscription.Across(11, 5, 4.6f, "まだ");

    protected override Place Hips { get; } = _view.Turned(22, 0, -14);
    protected override Place Chest => _view.Turned(-16, 2, -10) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector2 Shrug => new(0, 2);
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 4, 0);
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var (cap, up) = (body.Shoulder(1) + new Vector3(9.9f, 9.8f, 38), new Vector3(-.18f, 1, .1f).Unit());
        body.Hold(1, cap, up, 2, new(.7f, -1, -.1f));
        clay.Bulb(Place.Along(cap + up * 5.8f, up, Vector3.UnitZ));
        var box = _view.Turned(14, 14, 7) with { Origin = Hips.Origin + _view.Way(-4, 25, 20) };
        clay.Plate(Side, _edge, box, [(-9.5f, -6.5f), (9.5f, -6.5f), (9.5f, 6.5f), (-9.5f, 6.5f)], 6, .3f);
        body.Arm(-1, box.At(-11, -8.4f, 2), _view.Way(-1, -.3f, -.4f), box.Way(1, .04f, .3f), box.Way(-.1f, -1, .1f)).Carry(3, 8);
        body.Stand();
    }

    // The label spans X from -2.8 to 8.6 and is tested first, so it covers the tape between -1.6
    // and 1.6. Subtracting 2.9 puts the middle of the inscription in the middle of the label.
    static Stuff Side(Vector3 at) => MathF.Abs(at.X - 2.9f) < 5.7f && MathF.Abs(at.Y) < 3 ? Stuff.Of(_print, _notYet.Covers(at.X - 2.9f, at.Y))
        : MathF.Abs(at.X) < 1.6f ? _tape : _board;
}
