using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Puts a whole character together as a rig.</summary>
static class Figure
{
    /// <param name="density">pixels of the atlas per unit of the figure</param>
    public static Rig Of(LookBook book, HeroLook look, int costume, float density)
    {
        var puppet = new Puppet(density);
        var frame = new Frame(look.Build);
        frame.AddJoints(puppet);
        if (costume == Suit.Number) Suited(puppet, frame, look, book.Wear(look.Id, 1), book.Suit(look.Id));
        else Dressed(puppet, frame, look, book.Wear(look.Id, costume));
        puppet.Clips(new Motions(book, look.Id).Large(puppet, frame));
        return puppet.Build();
    }

    static void Dressed(Puppet puppet, Frame frame, HeroLook look, Costume wear)
    {
        var torso = new TorsoParts(puppet, frame, look, wear);
        torso.Add();
        new LegParts(puppet, frame, look, wear, torso).Add();
        new JacketParts(puppet, frame, wear, torso).Add();
        new GearParts(puppet, frame, look, wear, torso).Add();
        new ArmParts(puppet, frame, look, wear).Add();
        HeadParts.Add(puppet, look, look.Team.Color().Mix(Tone.White, .62f), wear.Metal);
    }

    static void Suited(Puppet puppet, Frame frame, HeroLook look, Costume wear, Suit suit)
    {
        new ArmParts(puppet, frame, look, wear, suit).Add();
        HeadParts.Add(puppet, look with { Marks = look.Marks & ~(Mark.HairClip | Mark.Earring | Mark.Beret | Mark.Moon) }, suit.Glow, wear.Metal);
        new SuitParts(puppet, frame, look, suit, wear.Metal).Add();
    }
}
