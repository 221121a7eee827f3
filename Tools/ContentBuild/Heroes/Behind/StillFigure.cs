using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Figures as only stills show them: also from behind.</summary>
static class StillFigure
{
    static readonly (string Part, float Below)[] Tops = [("leg", 340), ("knee", 540), ("shin", 540), ("shoe", 800), ("kicked", 800)];

    /// <param name="density">pixels of the atlas per unit of the figure</param>
    /// <param name="pose">the parameters of the only pose that it takes</param>
    /// <param name="lamp">the side from which light falls on it</param>
    /// <param name="hasArms">false for forearms that come out from behind something, and have to end by themselves</param>
    /// <param name="isSeen">as for the <see cref="Puppet"/></param>
    public static Rig Of(HeroLook look, Costume wear, Seen seen, float density, IReadOnlyDictionary<string, float> pose, Prop? prop = null,
        int lamp = -1, Func<string, float, bool>? isSeen = null, bool hasArms = true)
    {
        var puppet = new Puppet(density, isSeen, still: pose);
        var frame = new Frame(look.Build);
        frame.AddJoints(puppet);
        var (trunk, skin) = (new Trunk(puppet, frame), Shades.Skin(look.Skin));
        var isBack = seen == Seen.Away;
        var gear = new GearParts(puppet, frame, look, wear, trunk);
        if (isBack) new BackTrunk(puppet, frame, look, wear, trunk).Add();
        else
        {
            new TorsoParts(puppet, frame, look, wear, trunk).Add();
            new JacketParts(puppet, frame, wear, trunk).Add();
            if (wear.Extra == Extra.TeamGear) gear.Add();
            else new ExtraParts(puppet, frame, wear, trunk).Add();
        }
        // the bib of overalls is in front
        new LegParts(puppet, frame, look, isBack && wear.Bottom == BottomKind.Overall ? wear with { Bottom = BottomKind.Trousers } : wear, trunk).Add();
        var cuffed = wear.Sleeve.Kind is SleeveKind.Long or SleeveKind.Wide;
        var hands = new Hands(look, skin, Shades.Of(wear.Pocket), cuffed, HandShape.Carry, underCuff: cuffed);
        var arms = new ArmParts(puppet, frame, new Sleeves(look.Build, skin, wear.Sleeve, null)
        {
            Bent = hasArms ? Bent : null,
        }, hands);
        arms.Add();
        arms.Clasp();
        if (cuffed) arms.Button();
        if (prop != null) arms.Give(prop.Draw, prop.Far);
        if (isBack) BackHead.Add(puppet, look, look.Rim);
        else
        {
            HeadParts.Add(puppet, HairJewels.Under(look, wear), look.Rim, lamp);
            HairJewels.Add(puppet, look, wear);
        }
        gear.AddOnHead();
        HeadTurn.Apply(puppet, look);
        if (!isBack) ArmShadows.Add(puppet, frame);
        return puppet.Build();

        float Bent(int side) => pose.GetValueOrDefault(side < 0 ? "ForeL" : "ForeR");
    }

    /// <summary>How far below the eyes of somebody who stands a part begins at most; 0 for all above the legs.</summary>
    public static float TopOf(string part) => Tops.FirstOrDefault(top => part.StartsWith(top.Part, StringComparison.Ordinal)).Below;
}
