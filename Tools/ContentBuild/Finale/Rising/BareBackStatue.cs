using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero whose wings, or what else is on the back, have yet to come.</summary>
sealed class BareBackStatue(Statue statue) : ChangedStatue(statue)
{
    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        clay.Forms.RemoveAll(clay.Pride.Contains);
    }
}
