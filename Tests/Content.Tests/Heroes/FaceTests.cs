using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class FaceTests
{
    static readonly LookBook Book = new(Checkout.Find());

    [Fact]
    public void No_two_heroes_have_the_same_face() =>
        Assert.Equal(Book.Heroes.Count, Book.Heroes.DistinctBy(static hero => (hero.Face, hero.Eyes.Kind, hero.Brows)).Count());

    [Fact]
    public void No_mood_turns_an_open_eye_inside_out()
    {
        foreach (var hero in Book.Heroes)
            foreach (var (mood, side) in Book.Faces.SelectMany(mood => new[] { (mood, "L"), (mood, "R") }))
            {
                var eye = new EyeShape(hero.Eyes, mood.Values["Eye" + side] * hero.Eyes.Lids, mood.Values["Frown" + side], mood.Values["Cheek" + side]);
                for (var x = -18; x <= 18; x += 6)
                    Assert.True(EyeShape.At(eye.Lid, x) < EyeShape.At(eye.Low, x), $"{hero.Name}, {mood.Name}: the lids cross at {x}");
            }
    }
}
