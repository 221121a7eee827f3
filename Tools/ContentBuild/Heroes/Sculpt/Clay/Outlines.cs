namespace Pelso.ContentBuild.Heroes;

/// <summary>Shapes that are cut from plates again and again, upright and against the clock.</summary>
static class Outlines
{
    /// <param name="waist">how far from the middle the outline turns back between two points</param>
    public static (float X, float Y)[] Star(int points, float reach, float waist) => [.. Enumerable.Range(0, points * 2).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
        var far = i % 2 == 0 ? reach : waist;
        return (-sin * far, cos * far);
    })];
}
