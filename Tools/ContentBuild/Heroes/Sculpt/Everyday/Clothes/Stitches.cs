using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Seams whose thread is seen on the outside of cloth.</summary>
static class Stitches
{
    /// <summary>Thread on a cloth: of the colour that goes with it, if that can be told from the cloth.</summary>
    public static Stuff On(Stuff cloth, SKColor thread)
    {
        var paler = new Stuff(thread).Pale - cloth.Pale;
        var colour = paler > .18f ? cloth.Colour.Mix(thread, .8f) : paler < -.18f ? cloth.Colour.Mix(thread, .6f) : cloth.Colour.Mix(Tone.Ink, .34f);
        return new(colour, cloth.Finish) { Kind = cloth.Kind, IsMatt = cloth.IsMatt, IsDull = cloth.IsDull, Soft = cloth.Soft };
    }

    /// <summary>A cloth with a seam in it, beside which runs a row of stitches.</summary>
    /// <param name="along">the seam, in centimetres</param>
    /// <param name="off">from it, in centimetres; the stitches are on the side above 0</param>
    public static Stuff Seam(Stuff cloth, Stuff thread, float along, float off) =>
        MathF.Abs(off) < .17f ? cloth.Crease : Row(along, off - .85f) ? thread : cloth;

    /// <param name="off">from the row, in centimetres</param>
    public static bool Row(float along, float off) => MathF.Abs(off) < .17f && (along + 300) % 1.5f < 1;
}
