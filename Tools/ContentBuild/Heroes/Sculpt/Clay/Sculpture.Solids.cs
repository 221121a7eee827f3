/*
 * Builds hard solids into the figure: bevelled plates, hoops, cut stones and balls. Plate lays out
 * its own corners and triangles, and Gem stacks two plates, while Hoop and Ball only work out
 * rings and leave the skin to Tube. Either way New appends the forms to Forms with the part and
 * flags that hold at that moment, so these must be set before the call.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Sculpture
{
    /// <summary>A hard thing cut from a plate, with ground edges.</summary>
    /// <param name="outline">to the right and up, seen from the front, against the clock</param>
    /// <param name="bevel">how far the ground edge reaches inwards</param>
    /// <param name="dome">how far the middle rises above the ground edge</param>
    public void Plate(Func<Vector3, Stuff> look, Stuff edge, Place place, (float X, float Y)[] outline, float thick, float bevel, float dome = 0,
        bool both = true)
    {
        // Facets and faces share this group; given 0, New would start another one for each form.
        var group = NewGroup();
        var middle = new Vector2(outline.Average(p => p.X), outline.Average(p => p.Y));
        Vector2[] border = [.. outline.Select(p => new Vector2(p.X, p.Y))];
        var inset = Inset(border, bevel);
        // Each side rises by thick from the border at height 0, so a plate with both is twice as
        // thick.
        foreach (var side in both ? new[] { 1, -1 } : [1])
        {
            for (var i = 0; i < border.Length; i++)
            {
                var j = (i + 1) % border.Length;
                Facet(edge, group, side, On(border[i], 0), On(border[j], 0), On(inset[j], thick), On(inset[i], thick));
            }
            var face = New(look, group);
            // The third mark falls from bevel * 4 here to 0 at the rim, so look can tell the
            // middle from the edge. The fan needs an outline whose corners can all be seen from
            // their mean.
            var top = face.Add(Of(On(middle, thick + dome)), new(middle, bevel * 4));
            foreach (var p in inset) face.Add(Of(On(p, thick)), new(p, 0));
            // The back is mirrored, so its corners run the other way round to face outwards.
            for (var i = 0; i < inset.Length; i++)
                if (side > 0) face.Triangle(top, top + 1 + i, top + 1 + (i + 1) % inset.Length);
                else face.Triangle(top, top + 1 + (i + 1) % inset.Length, top + 1 + i);
            face.Smooth();

            Vector3 On(Vector2 p, float high) => new(p, high * side);
        }

        Vector3 Of(Vector3 p) => place.At(p.X, p.Y, p.Z);

        void Facet(Stuff stuff, int group, int side, params Vector3[] corners)
        {
            // A form for each facet keeps its edges sharp when it is smoothed.
            var facet = New(Plain(stuff), group);
            foreach (var corner in corners) facet.Add(Of(corner), default);
            for (var i = 2; i < corners.Length; i++)
                if (side > 0) facet.Triangle(0, i - 1, i);
                else facet.Triangle(0, i, i - 1);
            facet.Smooth();
        }
    }

    /// <summary>
    /// Inwards is to the left of each edge, which holds only against the clock. Neighbouring
    /// corners must differ, or the edge has no direction.
    /// </summary>
    static Vector2[] Inset(Vector2[] border, float by)
    {
        var inset = new Vector2[border.Length];
        for (var i = 0; i < border.Length; i++)
        {
            var (before, at, after) = (border[(i + border.Length - 1) % border.Length], border[i], border[(i + 1) % border.Length]);
            var (a, b) = (Vector2.Normalize(at - before), Vector2.Normalize(after - at));
            var (na, nb) = (new Vector2(-a.Y, a.X), new Vector2(-b.Y, b.X));
            // At a right angle the dot is 0 and the corner moves by along both normals; on a
            // straight run it is 1 and the sum is halved. The floor of .4 keeps a sharp tip from
            // shooting inwards: no corner moves more than about 2.24 times by.
            inset[i] = at + (na + nb) * (by / MathF.Max(.4f, 1 + Vector2.Dot(na, nb)));
        }
        return inset;
    }

    /// <summary>It lies in the plane of its place, and its ends run into each other.</summary>
    public void Hoop(Stuff stuff, Place place, float radius, float thick) => Tube(stuff, place.Front, [.. Enumerable.Range(0, 99).Select(i =>
        new Ring(place.At(MathF.Sin(i / 96f * MathF.Tau) * radius, MathF.Cos(i / 96f * MathF.Tau) * radius, 0), thick))], null, 0, 98, 16);

    /// <summary>A cut stone.</summary>
    public void Gem(Stuff stuff, Stuff setting, Place place, float wide, float high)
    {
        (float, float)[] outline = [(0, -high), (wide, -high * .45f), (wide, high * .45f), (0, high), (-wide, high * .45f), (-wide, -high * .45f)];
        Plate(Plain(setting), setting, place, [.. outline.Select(p => (p.Item1 * 1.32f, p.Item2 * 1.26f))], .7f, .5f, 0, false);
        // The stone starts at .6, sunk .1 into the setting's face at .7. Bevel and height are
        // equal, so its facets slope at 45 degrees.
        Plate(Plain(stuff), stuff, place.To(0, 0, .6f), outline, wide * .5f, wide * .5f, 0, false);
    }

    public Form Ball(Stuff stuff, Place place, float wide, float high, float deep, int group = 0) =>
        Ball(Plain(stuff), place, wide, high, deep, group);

    public Form Ball(Func<Vector3, Stuff> look, Place place, float wide, float high, float deep, int group = 0)
    {
        Ring[] rings = [.. Enumerable.Range(0, 13).Select(i =>
        {
            // Runs from .01 to .99 of the half turn, so the end rings keep about 3% of the width
            // instead of shrinking to a point.
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / 12f * .98f + .01f));
            return new Ring(place.At(0, -cos * high, 0), wide * sin, deep * sin, deep * sin);
        })];
        return Tube(look, place.Front, rings, null, group, 24, 32);
    }
}
