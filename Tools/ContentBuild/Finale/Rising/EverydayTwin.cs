using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero in everyday clothes who is posed as another figure is.</summary>
/// <param name="fists">the sides on which a hand is clenched</param>
sealed class EverydayTwin(HeroLook look, Costume wear, Sculpture other, IReadOnlyCollection<int> fists) : EverydayStatue(look, wear)
{
    /// <summary>A coat would have a kink where the waist is bent.</summary>
    protected override Place Hips => Place.Along(other.Body!.Hips.Origin, Chest.Origin - other.Body!.Hips.Origin, other.Body!.Hips.Front + Chest.Front);

    protected override Place Chest => other.Body!.Chest;
    protected override Vector3 Wind => new(0, 14, -4);

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // on the card an arm may lie across the chest, and its sleeve would tear when it is moved
            var (shoulder, elbow) = (body.Shoulder(side), Chest.Way(side * .4f, -1, -.2f));
            var wrist = shoulder + Chest.Way(side * 30, 16, 12);
            var fore = wrist - StatueBody.Bend(shoulder, wrist, StatueBody.UpperArm, StatueBody.Forearm, elbow);
            var hand = body.Arm(side, wrist, elbow, fore, new(0, .3f, 1));
            if (fists.Contains(side)) hand.Fist();
            else hand.Relax(10, 8);
            // a gown may have nothing under it
            var (knee, ankle) = other.Legs.GetValueOrDefault(side, (Hips.At(side * 9, -40, 14), Hips.At(side * 8, side > 0 ? -84 : -70, side > 0 ? 0 : -24)));
            var toes = other.Feet.Where(foot => Vector3.Distance(foot.Origin, ankle) < 6).Select(static foot => foot.Front)
                .FirstOrDefault(new Vector3(side * .2f, -1, .6f));
            (knee, ankle) = (Nearer(knee), Nearer(ankle));
            body.Leg(side, ankle, knee - (Hips.Origin + ankle) / 2, toes);
        }

        // a coat hides a leg that is far aside
        Vector3 Nearer(Vector3 joint) => joint - Hips.Right * (Hips.From(joint).X * .5f);
    }
}
