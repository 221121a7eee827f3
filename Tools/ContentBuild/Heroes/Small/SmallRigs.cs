using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small figures as the game loads them, with all their motions.</summary>
static class SmallRigs
{
    /// <summary>A figure is seven and a half units tall and fills half the screen's height; the atlas is as fine as that on a large screen.</summary>
    const float Density = .85f, Scale = 7.5f / (SmallFigure.Ground + 174), Beast = 1.4f;

    public static Rig Of(LookBook book, int hero, int costume)
    {
        var look = book.Hero(hero);
        var puppet = new Puppet(Density);
        var wear = costume == Suit.Number ? SmallWear.Of(look, book.Suit(hero)) : SmallWear.Of(look, book.Wear(hero, costume));
        new SmallFigure(puppet, look, wear, new SmallHead(book, hero, costume)).Add();
        return Finish(puppet, book, hero, Scale);
    }

    public static Rig Of(LookBook book, EnemyKind enemy, SKColor colour)
    {
        var puppet = new Puppet(Density * Beast);
        new EnemyFigure(puppet, enemy, colour).Add();
        return Finish(puppet, book, (int)enemy, Scale * Beast);
    }

    static Rig Finish(Puppet puppet, LookBook book, int who, float scale)
    {
        puppet.Clips(new Motions(book, who).Small(puppet));
        return puppet.Build() with { Origin = new(0, SmallFigure.Ground), Scale = scale };
    }
}
