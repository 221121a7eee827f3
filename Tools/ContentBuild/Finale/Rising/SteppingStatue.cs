using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero who has leant in and moved the legs with it.</summary>
/// <param name="left">of the picture</param>
sealed class SteppingStatue(Statue statue, Lunge lunge, Step left, Step right) : ChangedStatue(new LungingStatue(statue, lunge))
{
    static readonly Step _behind = new(new(-.8f, -.66f, -.25f), new(-.86f, -.5f, -.3f), new(.4f, -.7f, .4f)),
        _bent = new(new(.9f, -.34f, .5f), new(.02f, -1, -.2f), new(1, -.05f, .45f)),
        _trailing = new(new(-.5f, -.9f, .2f), new(-.8f, -.36f, -.4f), new(-.7f, -.7f, -.2f)),
        _touching = new(new(.2f, -1, .16f), new(-.06f, -1, -.06f), new(.4f, -.9f, .36f)),
        _stretched = new(new(-1, -.36f, .1f), new(-1, -.24f, .1f), new(-1, -.3f, 0)),
        _drawn = new(new(-.5f, -.85f, .35f), new(-1, .06f, -.3f), new(-1, -.2f, 0));

    /// <summary>Low over a wide step: one leg is bent, the other one stretched far behind.</summary>
    public static SteppingStatue Low(Statue statue, Lunge lunge) => new(statue, lunge, _behind, _bent);

    /// <summary>Out of the air: one foot touches the ground with its tip, and the other one still flies behind.</summary>
    public static SteppingStatue Alighting(Statue statue, Lunge lunge) => new(statue, lunge, _trailing, _touching);

    /// <summary>In a leap through the air: both legs trail, one of them bent.</summary>
    public static SteppingStatue Flying(Statue statue, Lunge lunge) => new(statue, lunge, _stretched, _drawn);

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        // a gown may have nothing under it
        if (clay.Legs.Count == 2) new MovedLegs(clay, Eyes, lunge.Lean).Take(left, right, [.. clay.Forms.Where(IsLow)]);

        // a hand may be beside a knee
        bool IsLow(Form form) => form.Part != FigurePart.Weapon && LungingStatue.Middle(form.Points) is var middle
            && clay.Arms.Values.All(arm => arm.Distance(middle) > 9);
    }
}
