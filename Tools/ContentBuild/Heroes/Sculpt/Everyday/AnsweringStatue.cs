using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Holds a lit bulb to her ear, as it has something to tell her, and keeps the handset down. In the bulb's light a pink hoodie would look like skin.
/// </summary>
/// <param name="isHandOnly">for the hand that lies on the handset, which is painted after the body</param>
sealed class AnsweringStatue(HeroLook look, Costume wear, bool isHandOnly) : EverydayStatue(look, wear with
{
    Top = wear.Top with { Color = Tone.Hex("3CC4B4"), Print = PrintKind.Bolt, Sleeves = SleeveKind.Long },
})
{
    protected override Place Hips { get; } = Place.World.Turned(-18, 4, 10);
    protected override Place Chest => Place.World.Turned(-6, 12, -9) with { Origin = Hips.At(0, 29, 3) };
    protected override float Hands => 1.1f;
    public override float Away => 115;

    public override bool Hides(string part) => part is "lock1";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var (cap, up) = (Eyes + new Vector3(19.5f, -20.9f, 20), new Vector3(-.06f, 1, -.05f).Unit());
        clay.IsBefore = !isHandOnly;
        body.Hold(1, cap, up, 2, new(.6f, -1, -.2f));
        clay.Bulb(Place.Along(cap + up * 5.4f, up, Vector3.UnitZ));
        clay.IsBefore = false;
        var hand = body.Arm(-1, Eyes + new Vector3(-7, -30.3f, 21), new(-1, -.3f, -.2f), new(1, -.55f, .3f), new(.3f, .65f, .75f));
        clay.IsBefore = isHandOnly;
        if (isHandOnly) body.Cuff(-1);
        hand.Pose(4, (40, 50, 30), (44, 54, 30), (48, 58, 30), (52, 60, 30));
        clay.IsBefore = false;
        body.Stand();
    }
}
