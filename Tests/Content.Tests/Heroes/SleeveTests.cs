/*
 * Looks for places where an arm would poke out of a long or wide sleeve on the cards below the
 * rarest. Each statue is modelled once, Around scatters points about its arms, and IsWithin
 * decides whether a form encloses them. A point that no form encloses is reported with card, side
 * and position along the arm.
 */
using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class SleeveTests
{
    [Fact]
    public void A_sleeve_encloses_its_arm_in_every_pose()
    {
        var book = LookBook.Of(Checkout.Find());
        var bare =
            from card in book.Cards.Where(static card => card.Rarity != Rarity.Ssr).AsParallel()
            from layer in book.SceneOf(card.Scene)
            let statue = EverydayStatue.Of(layer, book.Hero(card.Hero), book.Wear(card.Hero, card.Costume))
            where statue?.Sleeves is SleeveKind.Long or SleeveKind.Wide
            let clay = Built(statue)
            let boxes = clay.Forms.ConvertAll(static form => (Form: form, Least: form.Points.Aggregate(Vector3.Min), Most: form.Points.Aggregate(Vector3.Max)))
            from arm in clay.Arms
            from at in Around(arm.Value)
            where !boxes.Exists(box => Vector3.Clamp(at.Point, box.Least, box.Most) == at.Point && IsWithin(box.Form, at.Point))
            select $"{card.Scene}: {(arm.Key > 0 ? "right" : "left")} arm at {at.Along:0.00}";

        Assert.Empty(bare.Distinct().Order());
    }

    static Sculpture Built(Statue statue)
    {
        var clay = new Sculpture();
        statue.Build(clay);
        return clay;
    }

    /// <summary>Places on an arm as thick as fills a sleeve, from above the elbow to the cuff.</summary>
    static IEnumerable<(float Along, Vector3 Point)> Around(ArmJoints arm)
    {
        const float thick = 1.8f;
        // Below 1 the position runs from shoulder to elbow, from 1 on from elbow to wrist: 0.7 is
        // in the upper arm, 1.3 is 0.3 down the forearm. Six positions with four directions each
        // give 24 points an arm.
        for (var along = .7f; along < 1.8f; along += .2f)
        {
            var at = along < 1 ? Vector3.Lerp(arm.Shoulder, arm.Elbow, along) : Vector3.Lerp(arm.Elbow, arm.Wrist, along - 1);
            var place = Place.Along(at, along < 1 ? arm.Upper : arm.Fore, Vector3.UnitZ);
            foreach (var (right, front) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) }) yield return (along, place.At(right * thick, 0, front * thick));
        }
    }

    /// <summary>Whether a surface is seen all round from a place.</summary>
    static bool IsWithin(Form form, Vector3 from)
    {
        // Adds up the signed solid angle of every triangle. A closed surface comes to 4π either
        // way from within and to 0 from outside. The limit of 2π, half the sphere, lets a form
        // that is open at an end still count as enclosing, and Abs makes the winding irrelevant.
        var seen = 0f;
        for (var i = 0; i < form.Corners.Count; i += 3)
        {
            var (a, b, c) = (form.Points[form.Corners[i]] - from, form.Points[form.Corners[i + 1]] - from, form.Points[form.Corners[i + 2]] - from);
            var (x, y, z) = (a.Length(), b.Length(), c.Length());
            seen += 2 * MathF.Atan2(Vector3.Dot(a, Vector3.Cross(b, c)), x * y * z + Vector3.Dot(a, b) * z + Vector3.Dot(b, c) * x + Vector3.Dot(c, a) * y);
        }
        return MathF.Abs(seen) > MathF.Tau;
    }
}
