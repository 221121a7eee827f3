
namespace Pelso.ContentBuild.Heroes;

/// <summary>The whole head. Origin between the eyes; it turns on the neck.</summary>
static class HeadParts
{
    /// <param name="lamp">the side of the picture from which light falls</param>
    /// <param name="metal">where it is lit by a stone; else it is brass</param>
    public static void Add(Puppet puppet, HeroLook look, SKColor rim, int lamp = -1, SKColor? metal = null)
    {
        puppet.Node("face", "head", 0, 20);
        var hair = new HairParts(puppet, look.Hair, look.Skin, rim);
        new FaceParts(puppet, look, hair, lamp).Add();
        EyeParts.AddParameters(puppet);
        foreach (var (side, name) in Frame.Sides) new EyeParts(puppet, look, hair, side, name).Add();
        hair.Add();
        Signs.Add(puppet, look);
        new Trinkets(puppet, look, metal).Add();
    }
}
