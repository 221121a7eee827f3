/*
 * Paints a sign from Kit, using a copy of its path that can be disposed, with its 48-unit square
 * centred on (x, y). The edge is scaled along with it: a width of 7 becomes 3.5 at size 24.
 */
namespace Pelso.ContentBuild.Brushes;

/// <summary>The game's signs, painted into pictures.</summary>
static class Icons
{
    public static void Icon(this SKCanvas c, string name, float x, float y, float size, SKColor color, SKColor? edge = null, float edgeWidth = 7)
    {
        using var p = new SKPath(Kit.Sign(name));
        c.Move(x, y, () =>
        {
            c.Translate(-24, -24);
            if (edge is { } e) c.Line(p, e, edgeWidth);
            c.Fill(p, color);
        }, size / 48);
    }
}
