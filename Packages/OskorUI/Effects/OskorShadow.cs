/*
 * Rewrites the graphic's triangles so that coloured, moved copies come before the graphic and are
 * drawn beneath it. ModifyMesh passes one distance to AddCopies, and a subclass may pass several.
 * For each, ApplyShadowZeroAlloc works on the block that the pass before left at the end. The
 * property setters go through Set, which asks for a new mesh.
 */
using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Effects;

/// <summary>A copy of the graphic in another colour beneath it.</summary>
public class OskorShadow : BaseMeshEffect
{
    const float kMaxEffectDistance = 600;

    [Field(Word = "color")] SKColor m_EffectColor = new(0, 0, 0, 128);
    [Field(Word = "distance")] Vector2 m_EffectDistance = new(1, -1);
    [Field(Word = "useGraphicAlpha")] bool m_UseGraphicAlpha = true;

    public SKColor effectColor { get => m_EffectColor; set => Set(ref m_EffectColor, value); }
    public bool useGraphicAlpha { get => m_UseGraphicAlpha; set => Set(ref m_UseGraphicAlpha, value); }

    public Vector2 effectDistance
    {
        get => m_EffectDistance;
        set
        {
            value = Vector2.Clamp(value, new(-kMaxEffectDistance), new(kMaxEffectDistance));
            // Moves shorter than about a hundred-thousandth do not rebuild the mesh.
            if (Vector2.DistanceSquared(value, m_EffectDistance) >= 9.9999994e-11f) Set(ref m_EffectDistance, value);
        }
    }

    public override void ModifyMesh(MeshBuilder mesh) => AddCopies(mesh, [m_EffectDistance]);

    /// <summary>One copy for each distance, and the graphic itself on top of them.</summary>
    protected void AddCopies(MeshBuilder mesh, ReadOnlySpan<Vector2> distances)
    {
        var verts = ListPool<Vertex>.Get();
        mesh.GetTriangleStream(verts);
        var count = verts.Count;
        verts.EnsureCapacity(count * (distances.Length + 1));
        // With 6 vertices and two distances, 0 to 5 become the first shadow, 6 to 11 the second,
        // and the graphic ends at 12 to 17.
        for (var i = 0; i < distances.Length; i++)
            ApplyShadowZeroAlloc(verts, m_EffectColor, count * i, count * (i + 1), distances[i].X, distances[i].Y);
        mesh.Clear();
        mesh.AddTriangleStream(verts);
        ListPool<Vertex>.Release(verts);
    }

    /// <summary>Turns a block into its shadow and puts the block itself to the end.</summary>
    protected void ApplyShadowZeroAlloc(List<Vertex> verts, SKColor color, int start, int end, float x, float y)
    {
        for (var i = start; i < end; i++)
        {
            var vertex = verts[i];
            // Added before it is changed, so the next copy starts from the graphic's own colour
            // and place, not from a shadow's.
            verts.Add(vertex);
            vertex.Position += new Vector2(x, y);
            // A shadow alpha of 128 on a vertex of alpha 128 gives 64.
            vertex.Color = m_UseGraphicAlpha ? color.WithAlpha((byte)(color.Alpha * vertex.Color.Alpha / 255)) : color;
            verts[i] = vertex;
        }
    }
}
