using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Puts a whole character together as a rig.</summary>
static class Figure
{
    /// <param name="density">pixels of the atlas per unit of the figure</param>
    public static Rig Of(HeroLook look, Costume wear, float density)
    {
        var puppet = new Puppet(density);
        var frame = new Frame(look.Build);
        frame.AddJoints(puppet);
        var torso = new TorsoParts(puppet, frame, look, wear);
        torso.Add();
        new LegParts(puppet, frame, look, wear, torso).Add();
        new JacketParts(puppet, frame, wear, torso).Add();
        new GearParts(puppet, frame, look, wear, torso).Add();
        new ArmParts(puppet, frame, look, wear).Add();
        HeadParts.Add(puppet, look, look.Team.Color().Mix(Tone.White, .62f), wear.Metal);
        return puppet.Build();
    }
}
