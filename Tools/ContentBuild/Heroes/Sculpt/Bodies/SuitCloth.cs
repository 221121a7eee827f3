using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of what a suit's arms and legs are made, by place on them.</summary>
sealed class SuitCloth
{
    public Func<Vector3, Stuff>? Sleeve { get; set; }
    public Func<Vector3, Stuff>? Trousers { get; set; }
    public Func<Vector3, Stuff>? Shoe { get; set; }
    public Stuff? Glove { get; set; }
    public Stuff? Sole { get; set; }
}
