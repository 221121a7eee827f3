using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Set in a wall round 0, with the evening sky behind its bars.</summary>
static class RoundWindow
{
    const float Radius = 150;

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("A8583A")));
        using var frame = Geo.Disc(0, 0, Radius + 22);
        c.Throw(frame, 6, 12);
        c.Part(frame, wood, 3, .6f);
        using var glass = Geo.Disc(0, 0, Radius);
        c.Inside(glass, () =>
        {
            c.Move(50, 96, () => Skies.Evening(c, Tone.Hex("FFE08A")), .8f);
            foreach (var x in new[] { -50, 50 }) Bar(x, -Radius, x, Radius);
            foreach (var y in new[] { -50, 50 }) Bar(-Radius, y, Radius, y);
            // the wall is thick
            c.Crescent(glass, new(-5, -9), wood.Line.Fade(.55f));
        });
        c.Line(glass, wood.Line, 3);
        using var edge = Geo.Disc(0, 0, Radius + 15);
        c.Line(edge, wood.Light, 3);

        void Bar(float x, float y, float toX, float toY)
        {
            c.Trace($"{x},{y}! {toX},{toY}!", wood.Line, 12);
            c.Trace($"{x},{y}! {toX},{toY}!", wood.Base, 8);
            c.Trace($"{x - 2},{y - 2}! {toX - 2},{toY - 2}!", wood.Light, 2);
        }
    }
}
