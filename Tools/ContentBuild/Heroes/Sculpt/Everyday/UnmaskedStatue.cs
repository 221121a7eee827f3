/*
 * Poses a figure at a table with one fist at her cheek and a large spoon held up before her, and
 * lays make-up on the table. Sit places fist and spoon from the eyes, so they follow the face, and
 * the make-up from the table. What is added while IsBefore is set counts as before the rest, so
 * the order of calls matters.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has come off the stage, and finds her face in a large spoon, as there is no mirror.</summary>
sealed class UnmaskedStatue(HeroLook look, Costume wear) : TableStatue(look.WithArms(.8f), wear, -10, high: 10.5f)
{
    static readonly Stuff _silver = Stuff.Of("DCE4FA", Finish.Metal), _hollow = Stuff.Of("C4D4FF", glow: .6f);

    protected override Vector2 Shrug => new(3, 0);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        // her cheek lies on it
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-8.6f, -17.5f, 10), View.Way(-.7f, -1, .5f), new(.2f, 1, 0), new(-.6f, .1f, .8f)).Fist();
        clay.IsBefore = false;
        var spoon = Place.Along(Eyes + new Vector3(19.4f, -23.5f, 30), new(.1f, 1, 0), new(-.2f, 0, 1));
        clay.IsBefore = true;
        body.Hold(1, spoon.Origin, spoon.Up, 1.2f, new(1, -.7f, -.1f), 14);
        Bowl(clay, spoon, _silver, 1, 0);
        // A smaller bowl, 1.1 nearer to the front, leaves the silver one visible as a rim: at the
        // widest 6.6 against 7.9.
        Bowl(clay, spoon, _hollow, .84f, 1.1f);
        // The handle ends at 11 and the silver bowl begins at 9, so they overlap without a gap.
        clay.Tube(_silver, spoon.Front, [new(spoon.At(0, -11, 0), 2, .7f, .7f), new(spoon.At(0, -7, 0), 1.7f, .7f, .7f), new(spoon.At(0, 0, 0), 1, .7f, .7f),
            new(spoon.At(0, 11, 0), .9f, .8f, .8f)], null, 0, 30, 20);
        MakeUp.Brushes(clay, table.To(38, 0, 29.5f));
        clay.IsBefore = false;
        MakeUp.Lipstick(clay, table.To(10.5f, 0, 27));
        MakeUp.Compact(clay, table.To(-2, 0, 12));
    }

    /// <summary>Like an egg whose point is at the handle.</summary>
    static void Bowl(Sculpture clay, Place spoon, Stuff stuff, float size, float near) => clay.Tube(stuff, spoon.Front,
        [.. new[] { (-11f, .5f), (-9.4f, 2.2f), (-5, 5.6f), (0, 7.8f), (4.6f, 7.9f), (8.6f, 5.8f), (10.6f, 2.8f), (11.2f, .3f) }
            .Select(at => new Ring(spoon.At(0, 20 + at.Item1 * size, near), at.Item2 * size, .9f, .9f))], null, 0, 60, 40);
}
