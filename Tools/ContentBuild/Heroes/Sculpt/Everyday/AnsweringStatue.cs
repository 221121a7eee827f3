using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Holds a lit bulb to her ear, as it has something to tell her. In its light a pink hoodie would look like skin.</summary>
sealed class AnsweringStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with
{
    Top = wear.Top with { Color = Tone.Hex("3CC4B4"), Print = PrintKind.Bolt, Sleeves = SleeveKind.Long },
})
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 4, 10);
    protected override Place Chest => Place.World.Turned(8, 10, -5) with { Origin = Hips.At(0, 29, 3) };
    protected override float Hands => 1.1f;
    public override float Away => 115;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var (cap, up) = (Eyes + new Vector3(18.2f, -17.5f, 12), new Vector3(-.06f, 1, -.05f).Unit());
        clay.IsBefore = true;
        body.Hold(1, cap, up, 2, new(.6f, -1, -.2f));
        clay.Bulb(Place.Along(cap + up * 5.4f, up, Vector3.UnitZ));
        clay.IsBefore = false;
        body.Hang(-1);
        body.Stand();
    }
}
