using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Another statue, to which something is done as soon as it is built, or which is seen from elsewhere.</summary>
abstract class ChangedStatue(Statue statue) : Statue
{
    protected Statue Original => statue;

    public override Vector3 Eyes => statue.Eyes;
    public override float Away => statue.Away;
    public override float Tall => statue.Tall;

    public override void Build(Sculpture clay) => statue.Cast(clay);
}
