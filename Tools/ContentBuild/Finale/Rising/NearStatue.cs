using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero as somebody sees them who stands close by, so that what comes forward grows.</summary>
sealed class NearStatue(Statue statue, float away) : ChangedStatue(statue)
{
    public override float Away => away;
}
