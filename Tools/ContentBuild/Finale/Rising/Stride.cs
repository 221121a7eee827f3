using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>
/// Lets a hero of any pose stand upright, seen from the side near the ground: one foot stands on it, and the other one is still in the air.
/// </summary>
sealed class Stride(Sculpture clay, FootShot shot)
{
    readonly Place _view = shot == FootShot.Front ? Place.World.Turned(16, -22, 6) : Place.World.Turned(70, -10, 0);

    /// <summary>The foot that comes down on its tip, and the other one, which nobody sees.</summary>
    Step Alighting => new(Seen(-.12f, -1, .9f), Seen(.06f, -1, -.5f), Seen(-.16f, -.72f, 1));
    Step Lifted => new(Seen(.1f, -.2f, -1), Seen(0, .8f, -1), Seen(0, .8f, -1));

    /// <summary>From the front, where a stretched foot would be a tip: the whole sole, and the other one far behind.</summary>
    Step Standing => new(Seen(-.12f, -1, .7f), Seen(.06f, -1, .1f), Seen(-.16f, -.24f, 1));
    Step Trailing => new(Seen(.42f, -.86f, -.3f), Seen(.5f, -.3f, -1), Seen(.5f, -.9f, -.5f));

    /// <summary>How much shorter a foot is than on a hero seen from the front, and how far from the middle of its sole a shoe reaches.</summary>
    const float Shorter = .24f, Shoe = 23;

    /// <summary>A heel may be so much lower than the toes.</summary>
    const float Sole = 5;

    /// <summary>The middle of the picture, seen from the toes, in centimetres.</summary>
    static readonly Vector3 Above = new(-12, 20.6f, 0);

    readonly Place _hips = clay.Body!.Hips;

    /// <returns>a place above the toes on the ground</returns>
    public Vector3 Take()
    {
        if (shot == FootShot.Alone) Leave(clay.Legs[1].Knee, clay.Legs[1].Ankle);
        foreach (var foot in clay.Feet) Shorten(foot);
        foreach (var form in clay.Forms) form.Turn(_hips.Origin, Upright);
        var legs = new MovedLegs(clay, _hips.Origin, Upright);
        var (coming, other) = shot == FootShot.Front ? (Standing, Trailing) : (Alighting, Lifted);
        if (shot == FootShot.Other) legs.Take(other, coming, clay.Forms);
        else legs.Take(coming, other, clay.Forms);
        var points = clay.Forms.SelectMany(static form => form.Points).ToList();
        var ground = points.Min(static at => at.Y);
        return points.Where(at => at.Y < ground + Sole).MaxBy(static at => at.X) with { Y = ground } + Above;
    }

    /// <summary>Takes away a leg from the knee down, with all that is worn there.</summary>
    void Leave(Vector3 knee, Vector3 ankle)
    {
        var toes = clay.Feet.MinBy(foot => Vector3.Distance(foot.Origin, ankle)).At(0, -4, 20);
        clay.Forms.RemoveAll(form => form.Points.TrueForAll(at => MathF.Min(Vectors.Distance(at, knee, ankle), Vectors.Distance(at, ankle, toes)) < Shoe));
    }

    void Shorten(Place foot)
    {
        var sole = foot.At(0, -4, 7);
        foreach (var form in clay.Forms.Where(form => form.Points.TrueForAll(at => Vector3.Distance(at, sole) < Shoe)))
            for (var i = 0; i < form.Points.Count; i++)
                form.Points[i] -= foot.Front * (Shorter * MathF.Max(0, Vector3.Dot(form.Points[i] - foot.Origin, foot.Front)));
    }

    /// <summary>How the world's axes lie once the body stands upright.</summary>
    Place Upright => new(default, Seen(_hips.Right.X, _hips.Up.X, _hips.Front.X), Seen(_hips.Right.Y, _hips.Up.Y, _hips.Front.Y),
        Seen(_hips.Right.Z, _hips.Up.Z, _hips.Front.Z));

    Vector3 Seen(float x, float y, float z) => _view.Way(x, y, z);
}
