/*
 * Adds a head seen from behind to a puppet. BackHair first turns the haircut round; its result
 * decides whether ears show, and its loose locks go to both HairParts and Trinkets, so that these
 * agree.
 */
namespace Pelso.ContentBuild.Heroes;

/// <summary>A head from behind, of which the face is never seen.</summary>
static class BackHead
{
    /// <summary>
    /// A mask over the hero's marks: those not named here, such as glasses, are dropped.
    /// </summary>
    const Mark Behind = Mark.Buns | Mark.Ribbon | Mark.Headset;

    public static void Add(Puppet puppet, HeroLook look, SKColor rim)
    {
        var skin = Shades.Skin(look.Skin);
        puppet.Node("face", "head", 0, 20);
        var hair = new BackHair(look.Hair);
        foreach (var (side, name) in Frame.Sides)
            if (!hair.CoversEars) puppet.Part("ear" + name, 101, puppet.On("head"), c => c.Move(0, 0, () => Ear(c, skin), mirror: side < 0));
        new HairParts(puppet, hair.Loose, look.Skin, rim).Add();
        if (hair.Mane is { } mane) puppet.Part("mane", 151, puppet.On("hairFront"), mane.Paint, 40);
        new Trinkets(puppet, look with { Marks = look.Marks & Behind, Hair = hair.Loose }).Add();
    }

    static void Ear(SKCanvas c, Shades skin)
    {
        using var ear = Curve.Closed("92,-4! 104,-14 114,-6 112,16 104,36 94,40!");
        c.Part(ear, skin, 1.8f, .3f);
    }
}
