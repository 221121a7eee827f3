using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Lets a still picture come at the viewer from its middle on: what is far from there, hair, weapon and cloth, follows late, comes nearest and goes on
/// swaying.
/// </summary>
public sealed class Surge : Component, IMeshModifier
{
    const int Columns = 12, Rows = 8;
    const float Back = -.02f, Forth = .1f, Sway = .03f, Pace = 9, Lag = 2.6f;
    const double Swing = .5;

    [Field] MeshGraphic _graphic = null!;

    /// <summary>What stays, as shares of the picture from its lower left corner.</summary>
    [Field] Vector2 _middle = new(.5f, .5f);

    double _start;

    public void ModifyMesh(MeshBuilder mesh)
    {
        if (mesh.QuadCount != 1) return;
        Span<Vertex> whole = stackalloc Vertex[4], cell = stackalloc Vertex[4];
        mesh.GetQuad(0, whole);
        mesh.Clear();
        var (low, high) = (whole[0], whole[2]);
        var time = (float)(Clock.Time - _start);
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns; x++)
            {
                (cell[0], cell[1], cell[2], cell[3]) = (At(x, y), At(x, y + 1), At(x + 1, y + 1), At(x + 1, y));
                mesh.AddQuad(cell);
            }

        Vertex At(int x, int y)
        {
            var share = new Vector2((float)x / Columns, (float)y / Rows);
            var size = high.Position - low.Position;
            var way = (share - _middle) * size;
            var far = way.Length() / size.X * 2;
            var come = Math.Clamp(time / (float)Swing - far * .35f, 0, 1);
            var near = float.Lerp(Back, Forth, come * come * (3 - 2 * come)) * far;
            var sway = MathF.Sin(time * Pace - far * Lag) * Sway * far * far;
            return low with
            {
                Position = low.Position + _middle * size + way * (1 + near) + new Vector2(-way.Y, way.X) * sway,
                Uv = low.Uv + share * (high.Uv - low.Uv),
            };
        }
    }

    protected override void OnEnabled() => _start = Clock.Time;

    protected override void OnUpdate() => _graphic.SetVerticesDirty();
}
