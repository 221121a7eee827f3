using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A head from behind. Turned far aside, it shows an ear and the cheek.</summary>
static class BackHead
{
    const Mark Behind = Mark.Buns | Mark.Ribbon | Mark.Headset;

    /// <summary>From how far on there is something of the face.</summary>
    const float Half = .5f;

    public static void Add(Puppet puppet, HeroLook look, SKColor rim)
    {
        var skin = Shades.Skin(look.Skin);
        puppet.Node("face", "head", 0, 20);
        var hair = new BackHair(look.Hair);
        foreach (var (side, name) in Frame.Sides)
        {
            puppet.Part("cheek" + name, 100, puppet.On("head"), c => c.Move(0, 0, () => Cheek(c, skin), mirror: side < 0))
                .While("Turn", side < 0 ? -2 : Half, side < 0 ? -Half : 2);
            if (!hair.CoversEars) puppet.Part("ear" + name, 101, puppet.On("head"), c => c.Move(0, 0, () => Ear(c, skin), mirror: side < 0));
        }
        new HairParts(puppet, hair.Loose, look.Skin, rim).Add();
        if (hair.Mane is { } mane) puppet.Part("mane", 151, puppet.On("hairFront"), mane.Paint, 40);
        new Trinkets(puppet, look with { Marks = look.Marks & Behind, Hair = hair.Loose }).Add();
    }

    static void Ear(SKCanvas c, Shades skin)
    {
        using var ear = Curve.Closed("92,-4! 104,-14 114,-6 112,16 104,36 94,40!");
        c.Part(ear, skin, 1.8f, .3f);
    }

    static void Cheek(SKCanvas c, Shades skin)
    {
        using var cheek = Curve.Closed("40,-120! 112,-84 121,-40 117,-8 124,28 119,56 104,80 82,92 58,92! 20,40!");
        c.Part(cheek, skin, 1.8f, .5f);
        c.Inside(cheek, () => c.Spot(112, 46, 20, 13, new SKColor(0xFF, 0x6F, 0x7E).Thin(.5f)));
    }
}
