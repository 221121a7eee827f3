using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The same figure made of white light: only its forms, their folds and the cut of the clothes are seen.</summary>
/// <param name="isPlain">nothing on the back hides where the body ends</param>
sealed class StatueOfLight(Statue statue, bool isPlain = false) : ChangedStatue(statue)
{
    /// <summary>What is dark in daylight shines a little less, so that one sees how the clothes are cut.</summary>
    static readonly Stuff _light = new(Tone.White), _dim = Stuff.Of("D8C8B8");

    /// <summary>Before wings and other things on the back one sees where the body ends.</summary>
    static readonly Stuff _behind = Stuff.Of("F2DEB8"), _veins = Stuff.Of("C8965A");

    const float Dark = .4f;

    public override void Build(Sculpture clay)
    {
        base.Build(clay);
        if (isPlain) clay.Forms.RemoveAll(clay.Pride.Contains);
        for (var i = 0; i < clay.Forms.Count; i++) clay.Forms[i] = Lit(clay.Forms[i], clay.Pride.Contains(clay.Forms[i]));
    }

    static Form Lit(Form form, bool isBehind)
    {
        var lit = new Form(mark => Of(form.Look(mark)), form.Group, form.Points.Count)
            { Part = form.Part, IsBefore = form.IsBefore, IsLight = form.IsLight };
        lit.Points.AddRange(form.Points);
        lit.Marks.AddRange(form.Marks);
        lit.Corners.AddRange(form.Corners);
        lit.Smooth();
        form.Normals.CopyTo(lit.Normals, 0);
        return lit;

        Stuff Of(Stuff stuff)
        {
            var isDark = stuff.Pale < Dark;
            var light = isBehind ? isDark ? _veins : _behind : isDark ? _dim : _light;
            return light.Folded(stuff.Depth);
        }
    }
}
