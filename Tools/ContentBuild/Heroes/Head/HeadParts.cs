
namespace Pelso.ContentBuild.Heroes;

/// <summary>The whole head. Origin between the eyes; it turns on the neck.</summary>
static class HeadParts
{
    public static void Add(Puppet puppet, HeroLook look, SKColor rim, SKColor metal)
    {
        puppet.Node("face", "head", 0, 20);
        var hair = new HairParts(puppet, look.Hair, look.Skin, rim);
        new FaceParts(puppet, look, hair).Add();
        EyeParts.AddParameters(puppet);
        foreach (var (side, name) in Frame.Sides) new EyeParts(puppet, look, hair, side, name).Add();
        hair.Add();
        Signs.Add(puppet, look);
        new Trinkets(puppet, look, metal).Add();
    }
}
