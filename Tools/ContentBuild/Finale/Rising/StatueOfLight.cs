using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The same figure made of white light: only its forms and their folds are seen.</summary>
sealed class StatueOfLight(Statue statue) : Statue
{
    /// <summary>Of the wide wings on a back one sees the drawing as well.</summary>
    static readonly Stuff _light = new(Tone.White), _vein = Stuff.Of("F2E2D0");

    const float Dark = .35f;

    public override Vector3 Eyes => statue.Eyes;
    public override float Away => statue.Away;
    public override float Tall => statue.Tall;

    public override void Build(Sculpture clay)
    {
        statue.Build(clay);
        for (var i = 0; i < clay.Forms.Count; i++) clay.Forms[i] = Lit(clay.Forms[i], clay.Pride.Contains(clay.Forms[i]));
    }

    static Form Lit(Form form, bool isDrawn)
    {
        var lit = new Form(mark => Of(form.Look(mark)), form.Group, form.Points.Count)
            { Part = form.Part, IsBefore = form.IsBefore, IsLight = form.IsLight };
        lit.Points.AddRange(form.Points);
        lit.Marks.AddRange(form.Marks);
        lit.Corners.AddRange(form.Corners);
        lit.Smooth();
        form.Normals.CopyTo(lit.Normals, 0);
        return lit;

        Stuff Of(Stuff stuff) => isDrawn && stuff.Pale < Dark ? _vein : stuff.IsDeep ? _light.Fold : _light;
    }
}
