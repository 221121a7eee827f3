namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>
/// Where light enters a room behind the viewer, as panes that it would draw on the back wall; what lies below the floor there falls on the floor.
/// </summary>
/// <param name="X">left edge of the panes at the height of the floor, from the middle of the wall</param>
/// <param name="Slant">how far the panes lean to the right for each centimetre of height</param>
readonly record struct Opening(float X, float Top, float Pane, float Height, int Columns, int Rows, float Slant = -.42f)
{
    const float Bar = 15, Soft = 3.5f;

    /// <summary>How much light arrives at a point of the back wall, 0 to 1.</summary>
    public float At(float x, float y) => Panes(x - X - y * Slant, Pane, Columns) * Panes(Top - y, Height, Rows);

    static float Panes(float at, float size, int count)
    {
        var step = size + Bar;
        if (at < -Soft || at > step * count) return 0;
        at -= MathF.Max(0, MathF.Floor(at / step)) * step;
        return Math.Clamp(MathF.Min(at, size - at) / Soft / 2 + .5f, 0, 1);
    }
}
