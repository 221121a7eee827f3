using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small figures as the game loads them, with all their motions.</summary>
static class SmallRigs
{
    /// <summary>Pixels per unit of the atlas: a figure fills half the height of a large screen.</summary>
    const float Density = .85f, Tall = 7.5f;

    public static Rig Of(LookBook book, int hero, int costume, float density = Density)
    {
        var look = book.Hero(hero);
        var puppet = new Puppet(density);
        var wear = costume == Suit.Number ? SmallWear.Of(look, book.Suit(hero)) : SmallWear.Of(look, book.Wear(hero, costume));
        new SmallFigure(puppet, look, wear, new SmallHead(book, hero, costume)).Add();
        puppet.Clips(new Motions(book, hero).Small(puppet));
        return puppet.Build() with { Origin = new(0, SmallFigure.Ground), Scale = Tall / (SmallFigure.Ground + 174) };
    }
}
