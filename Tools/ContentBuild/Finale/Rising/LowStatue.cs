using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero who has leant in and stands low over a wide step: one leg is bent, the other one stretched far behind.</summary>
sealed class LowStatue(Statue statue, Lunge lunge) : ChangedStatue(new LungingStatue(statue, lunge))
{
    static readonly Step _behind = new(new(-.8f, -.66f, -.25f), new(-.86f, -.5f, -.3f), new(.4f, -.7f, .4f)),
        _bent = new(new(.9f, -.34f, .5f), new(.02f, -1, -.2f), new(1, -.05f, .45f));

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        // a gown may have nothing under it
        if (clay.Legs.Count == 2) new MovedLegs(clay, Eyes, lunge.Lean).Take(_behind, _bent, [.. clay.Forms.Where(IsLow)]);

        // a hand may be beside a knee
        bool IsLow(Form form) => form.Part != FigurePart.Weapon && LungingStatue.Middle(form.Points) is var middle
            && clay.Arms.Values.All(arm => arm.Distance(middle) > 9);
    }
}
