/*
 * Poses a figure lying on her front, hips turned almost flat, with arms raised and feet lifted
 * behind. Arms are placed from Eyes and legs from Hips, while Eyes comes from Chest and Chest from
 * Hips, so a change to Hips carries through the whole pose. The skirt comes last, a pleated tube
 * along the hips, coloured by Cloth.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lies on a counter with her feet in the air behind her, and holds something small up to us.</summary>
sealed class ShowingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    readonly Stuff _skirt = new(wear.BottomColor), _hem = new(wear.Top.Accent), _pale = new(Tone.Paper.Mix(wear.BottomColor, .12f));

    protected override Place Hips { get; } = Place.World.Turned(40, 92, 0);
    protected override Place Chest => Place.World.Turned(16, 62, -6) with { Origin = Hips.At(0, 28, -4) };
    protected override bool IsSeated => true;
    protected override float Hands => 1.05f;
    public override Vector3 Eyes => Chest.At(0, 24, 1) + new Vector3(0, 11, 9);
    public override float Away => 100;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Reach(1, Eyes + new Vector3(27, -17, 20), new(1, -1, -.2f), new(.1f, 1, .1f), new(.4f, 0, 1), static hand => hand.Relax(24, 4));
        body.Reach(-1, Eyes + new Vector3(-5, -30, 24), new(-1, -.1f, -.2f), new(.9f, -.05f, .25f), new(0, 1, .2f), static hand => hand.Relax(8, 5));
        body.Leg(-1, Hips.At(-4, -34, -43), Hips.Way(-.1f, -1, .5f), Hips.Way(-.2f, -.7f, -.8f));
        body.Leg(1, Hips.At(3, -50, -38), Hips.Way(.1f, -1, .5f), Hips.Way(.2f, -.9f, -.5f));
        Skirt(clay);
    }

    /// <summary>Its pleats lie on both thighs.</summary>
    void Skirt(Sculpture clay) => clay.Tube(at => at.X is > .88f and < .94f ? _hem : Cloth(at.Y), Hips.Front,
        [new(Hips.At(0, 10, 0), 11, 9, 9), new(Hips.At(0, 2, 0), 16.5f, 12, 12), new(Hips.At(0, -12, 0), 19, 12, 13), new(Hips.At(0, -32, 0), 23, 10, 14)],
        static (t, turn) => .9f * t * Pleat(turn), 0, 60, 180);

    Stuff Cloth(float around)
    {
        // The colour changes where around * 22 is .75, 1.75 and so on, just where Pleat is lowest,
        // so the edge falls within the dark fold. The count of 22 is even, so the stripes also
        // meet in order where the tube closes.
        var cloth = (int)(around * 22 + .25f) % 2 == 0 ? _pale : _skirt;
        return Pleat(around) < -.6f ? cloth.Fold : cloth;
    }

    static float Pleat(float around) => MathF.Sin(around * 22 * MathF.Tau);
}
