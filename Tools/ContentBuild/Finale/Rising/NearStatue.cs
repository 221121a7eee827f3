using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero as somebody sees them who stands close by, so that what comes forward grows.</summary>
sealed class NearStatue(Statue statue, float away = 95) : Statue
{
    public override Vector3 Eyes => statue.Eyes;
    public override float Away => away;
    public override float Tall => statue.Tall;
    public override void Build(Sculpture clay) => statue.Build(clay);
}
