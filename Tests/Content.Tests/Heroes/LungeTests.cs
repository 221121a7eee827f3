/*
 * Models heroes in the pose of their glory card and measures how near the weapon comes to their
 * wrists. Build turns a hero into a finished Sculpture, with a hook through which a test can wrap
 * the statue in a LungingStatue first. Grip then gives the distance that the tests compare with a
 * limit of 9.
 */
using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class LungeTests
{
    public static TheoryData<int> Armed => [3, 4, 5, 8, 9, 10, 11, 12, 13, 15, 16];

    [Theory, MemberData(nameof(Armed))]
    public void Whoever_comes_at_us_has_the_weapon_in_hand(int hero)
    {
        var clay = Build(hero, static blow => blow);
        // The nearer of the hands counts, so a hero may hold the weapon in either.
        Assert.InRange(clay.Arms.Keys.Min(side => Grip(clay, side)), 0, 9);
    }

    [Theory, InlineData(4), InlineData(9), InlineData(17)]
    public void A_weapon_that_is_passed_on_lies_in_the_other_hand_alone(int hero)
    {
        var raised = new Lunge(Place.World, new(new(24, 34, 6), new(.5f, .86f, .1f)), Reach.Back);
        var kept = Build(hero, blow => new LungingStatue(blow, raised));
        var passed = Build(hero, blow => new LungingStatue(blow, raised with { IsPassed = true }));
        Assert.InRange(Grip(kept, 1), 0, 9);
        Assert.InRange(Grip(passed, -1), 0, 9);
        Assert.True(Grip(passed, 1) > 9);
    }

    [Fact]
    public void A_mould_gives_the_same_figure_again_after_its_weapon_was_passed_on()
    {
        // Filled by the first call of Corners and used again by the second, so a build that
        // altered the mould would show as a difference between the two lists.
        Statue? mould = null;
        var passed = new Lunge(Place.World, new(new(24, 34, 6), new(.5f, .86f, .1f)), Reach.Back, IsPassed: true);
        var (first, second) = (Corners(), Corners());
        Assert.Equal(first, second);

        int[] Corners() => [.. Build(7, blow => new LungingStatue(mould ??= blow.Moulded(), passed)).Forms.SelectMany(static form => form.Corners)];
    }

    static Sculpture Build(int hero, Func<Statue, Statue> pose)
    {
        var book = LookBook.Of(Checkout.Find());
        var clay = new Sculpture();
        pose(Glory.Of(GloryCutout.CardOf(book, hero), default).Blow(book.Suit(hero))).Build(clay);
        return clay;
    }

    /// <summary>How far the weapon is from a wrist.</summary>
    static float Grip(Sculpture clay, int side) => clay.Forms.Where(static form => form.Part == FigurePart.Weapon).SelectMany(static form => form.Points)
        .Min(at => Vector3.Distance(at, clay.Arms[side].Wrist));
}
