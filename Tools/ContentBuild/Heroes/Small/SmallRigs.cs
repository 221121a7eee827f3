using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Small figures as the game loads them, with all their motions.</summary>
static class SmallRigs
{
    /// <summary>A figure is seven and a half units tall and fills half the screen's height; the atlas is as fine as that on a large screen.</summary>
    const float Density = .85f, Scale = 7.5f / (Footing.Ground + 174), Beast = 1.4f;

    public static Rig Of(LookBook book, int hero, int costume)
    {
        var look = book.Hero(hero);
        var puppet = new Puppet(Density);
        var wear = costume == Suit.Number ? SmallWear.Of(look, book.Suit(hero)) : SmallWear.Of(look, book.Wear(hero, costume));
        new SmallFigure(puppet, look, wear, new SmallHead(book, hero, costume)).Add();
        var style = wear.Suit?.Weapon switch
        {
            null or Weapon.Gauntlet or Weapon.Claw or Weapon.Pin or Weapon.Spear => FightStyle.Thrust,
            Weapon.Bow or Weapon.Cannon or Weapon.Wand or Weapon.Baton or Weapon.Lantern => FightStyle.Shoot,
            _ => FightStyle.Swing,
        };
        Footing.AddTrail(puppet, style, wear.Suit?.Colour ?? look.Accent, new(wear.Suit == null ? 230 : 340, style == FightStyle.Swing ? 240 : 180), 1);
        return Finish(puppet, book, hero, Scale, style);
    }

    public static Rig Of(LookBook book, EnemyKind enemy, SKColor colour)
    {
        var puppet = new Puppet(Density * Beast);
        new EnemyFigure(puppet, enemy, colour).Add();
        Footing.AddTrail(puppet, enemy is EnemyKind.Golem or EnemyKind.Ball ? FightStyle.Thrust : FightStyle.Swing, colour, new(240, 330), .66f);
        return Finish(puppet, book, (int)enemy, Scale * Beast, FightStyle.Beast);
    }

    static Rig Finish(Puppet puppet, LookBook book, int who, float scale, FightStyle style)
    {
        puppet.Clips(new Motions(book, who).Small(puppet, style));
        return puppet.Build() with { Origin = new(0, Footing.Ground), Scale = scale };
    }
}
