using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class LungeTests
{
    public static TheoryData<int> Armed => [3, 4, 5, 8, 9, 10, 11, 12, 13, 15, 16];

    [Theory, MemberData(nameof(Armed))]
    public void Whoever_comes_at_us_has_the_weapon_in_hand(int hero)
    {
        var book = LookBook.Of(Checkout.Find());
        var glory = Glory.Of(GloryCutout.CardOf(book, hero), default);
        var clay = new Sculpture();
        glory.Blow(book.Suit(hero)).Build(clay);
        var weapon = clay.Forms.Where(static form => form.Part == FigurePart.Weapon).SelectMany(static form => form.Points).ToList();
        Assert.InRange(clay.Arms.Values.Min(arm => weapon.Min(at => Vector3.Distance(at, arm.Wrist))), 0, 9);
    }
}
