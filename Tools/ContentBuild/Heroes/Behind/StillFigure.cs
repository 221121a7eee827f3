using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Figures as only stills show them: from behind, or sitting.</summary>
static class StillFigure
{
    /// <param name="density">pixels of the atlas per unit of the figure</param>
    /// <param name="side">to which the face looks</param>
    public static Rig Of(LookBook book, HeroLook look, Costume wear, Seen seen, float density, int side, Prop? prop = null)
    {
        var puppet = new Puppet(density);
        var frame = new Frame(look.Build);
        frame.AddJoints(puppet);
        if (seen == Seen.Over) Sink(puppet, side);
        var (trunk, skin) = (new Trunk(puppet, frame), Shades.Skin(look.Skin));
        var isBack = seen is Seen.Over or Seen.Away;
        var gear = new GearParts(puppet, frame, look, wear, trunk);
        if (isBack) new BackTrunk(puppet, frame, look, wear, trunk, seen == Seen.Over).Add();
        else
        {
            new TorsoParts(puppet, frame, look, wear, trunk).Add();
            new JacketParts(puppet, frame, wear, trunk).Add();
            if (wear.Extra == Extra.TeamGear) gear.Add();
            else new ExtraParts(puppet, frame, wear, trunk).Add();
        }
        if (seen == Seen.Seated) new SeatedLegs(puppet, frame, look, wear).Add();
        // the bib of overalls is in front
        else new LegParts(puppet, frame, look, isBack && wear.Bottom == BottomKind.Overall ? wear with { Bottom = BottomKind.Trousers } : wear, trunk).Add();
        var hands = new Hands(look, skin, Shades.Of(wear.Pocket), wear.Sleeve.Kind is SleeveKind.Long or SleeveKind.Wide);
        var arms = new ArmParts(puppet, frame, new Sleeves(look.Build, skin, wear.Sleeve, null), hands);
        arms.Add();
        if (prop != null) arms.Give(prop.Draw, prop.Far);
        var rim = look.Team.Color().Mix(Tone.White, .62f);
        if (seen == Seen.Side) SideHead.Add(puppet, look, rim, wear.Metal);
        else if (seen == Seen.Away) BackHead.Add(puppet, look, rim, wear.Metal);
        else HeadParts.Add(puppet, seen == Seen.Over ? look with { Hair = BackHair.OverShoulder(look.Hair, side) } : look, rim, wear.Metal);
        gear.AddOnHead();
        if (seen != Seen.Side) HeadTurn.Apply(puppet);
        if (!isBack) ArmShadows.Add(puppet, frame, wear.Top.Color);
        return puppet.Build();
    }

    /// <summary>Who looks back has the chin behind the shoulder.</summary>
    static void Sink(Puppet puppet, int side)
    {
        const float down = 17, aside = 30;
        puppet.Parameter("Sink", 1, 1, 1);
        puppet.Bend("Sink", "head", RigChannel.Y, (0, 0), (1, down));
        puppet.Bend("Sink", "head", RigChannel.X, (0, 0), (1, side * aside));
    }
}
