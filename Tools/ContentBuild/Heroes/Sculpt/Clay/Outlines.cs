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

    /// <param name="half">its width</param>
    public static (float X, float Y)[] Heart(float half) => [.. new[] { 0, 5, 7, 8, 9, 10, 11, 12, 13, 15, 18, 21, 23, 24, 25, 26, 27, 28, 29, 31 }.Select(i =>
    {
        // its points and its notch have one corner each
        var turn = MathF.PI - i * MathF.Tau / 36;
        var high = 13 * MathF.Cos(turn) - 5 * MathF.Cos(2 * turn) - 2 * MathF.Cos(3 * turn) - MathF.Cos(4 * turn);
        return (MathF.Pow(MathF.Sin(turn), 3) * half, high * half / 16);
    })];
}
