namespace Pelso.ContentBuild.Heroes;

/// <summary>Diamonds woven into hanging cloth like the panes of a leaded window: they lie in its folds, and gather towards the hem.</summary>
static class PaneWeave
{
    /// <param name="columns">how many lie beside each other</param>
    /// <param name="rows">how many lie above each other, from the hem up</param>
    /// <param name="high">of one, as a share of the cloth's height</param>
    /// <param name="lit">the colour of every fifth of the lower ones</param>
    public static void Draw(SKCanvas c, Drapery cloth, int columns, int rows, float high, SKColor lead, SKColor lit, params SKColor[] panes)
    {
        for (var row = 0; row < rows; row++)
            for (var column = 0; column <= columns; column++)
            {
                var (across, down) = ((column + row % 2 * .5f) / columns, 1 - high * row * .5f);
                var there = 1 - (float)row / rows;
                using var pane = Curve.Poly([.. new[] { (X: 0f, Y: -.5f), (.5f, 0), (0, .5f), (-.5f, 0) }.SelectMany(corner =>
                {
                    var at = cloth.At(Math.Clamp(across + corner.X / columns, 0, 1), MathF.Min(1, down + corner.Y * high));
                    return new[] { at.X, at.Y };
                })]);
                // half faded before blue, yellow would be grey
                if ((row * 3 + column * 2) % 5 == 0 && there > .3f) c.Fill(pane, lit);
                else c.Fill(pane, panes[(row / 2 + column) % panes.Length].Thin(MathF.Min(1, there * 1.6f)));
                c.Line(pane, lead.Thin(MathF.Min(1, there * 1.4f)), 2);
            }
    }
}
