/*
 * Goes through all heroes of the book and checks the geometry of their faces without painting:
 * eyes in each mood, the widest laugh, and the head's morphs. Y grows downwards throughout, so
 * what is higher has the smaller value.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class FaceTests
{
    static readonly LookBook Book = new(Checkout.Find());

    /// <summary>
    /// Two heroes may share two of the three features, but not face, kind of eye and brows
    /// together.
    /// </summary>
    [Fact]
    public void No_two_heroes_have_the_same_face() =>
        Assert.Equal(Book.Heroes.Count, Book.Heroes.DistinctBy(static hero => (hero.Face, hero.Eyes.Kind, hero.Brows)).Count());

    [Fact]
    public void No_mood_turns_an_open_eye_inside_out()
    {
        foreach (var hero in Book.Heroes)
            foreach (var (mood, side) in Book.Faces.SelectMany(mood => new[] { (mood, "L"), (mood, "R") }))
            {
                // The mood's opening is scaled by the hero's own lids, so a mood that suits one
                // hero can still fail on another.
                var eye = new EyeShape(hero.Eyes, mood.Values["Eye" + side] * hero.Eyes.Lids, mood.Values["Frown" + side], mood.Values["Cheek" + side]);
                // Seven points across the eye. The upper lid must lie strictly above the lower
                // one, so touching fails too.
                for (var x = -18; x <= 18; x += 6)
                    Assert.True(EyeShape.At(eye.Lid, x) < EyeShape.At(eye.Low, x), $"{hero.Name}, {mood.Name}: the lids cross at {x}");
            }
    }

    [Fact]
    public void The_widest_laugh_keeps_off_nose_and_chin()
    {
        foreach (var hero in Book.Heroes)
        {
            var face = new FaceShape(hero);
            var mouth = OpenMouth.Of(hero.Laugh, 22.5f * face.Smile, 1, 1);
            var chin = face.Outline.Bounds.Bottom + FaceShape.Sinks;
            // Only points less than 10 from the middle can meet the nose. The others count as 0,
            // the mouth's own height, which keeps them out of the minimum unless the middle lies
            // lower.
            Assert.True(face.Mouth + mouth.Upper.Min(static p => MathF.Abs(p.X) < 10 ? p.Y : 0) > face.Nose, $"{hero.Name}'s lip touches the nose");
            // Leaves more than 3 between the lower lip and the chin.
            Assert.True(face.Mouth + mouth.Lower.Max(static p => p.Y) < chin - 3, $"{hero.Name}'s mouth reaches over the chin");
        }
    }

    [Fact]
    public void No_head_is_torn_when_it_turns()
    {
        foreach (var hero in Book.Heroes)
        {
            var head = Figure.Head(hero, Book.Wear(hero.Id, 1), .5f);
            // A part without moves is null and passes. Adding X and Y tests both at once, since a
            // NaN or an infinity in either makes the sum not finite.
            foreach (var morph in head.Morphs)
                Assert.True(morph.Moves.All(static moves => moves?.All(static by => float.IsFinite(by.X + by.Y)) != false),
                    $"{hero.Name}'s {head.Parts[morph.Part].Name} has a hole");
        }
    }
}
