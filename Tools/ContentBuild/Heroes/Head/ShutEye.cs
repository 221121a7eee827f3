namespace Pelso.ContentBuild.Heroes;

/// <summary>The lines of an eye that is asleep, laughs, or is squeezed with pain.</summary>
sealed class ShutEye(EyeLook eyes)
{
    readonly EyeShape _lids = new(eyes, eyes.Lids);
    readonly SKColor _color = eyes.Ink;

    public void Sleep(SKCanvas c) => Arc(c, 2, [new(-26, 4), new(-13, 13), new(2, 16.5f), new(17, 12.5f), new(29, 2)],
        ["19,12 26,15 30,20", "25,6 32,8 37,11"]);

    public void Laugh(SKCanvas c) =>
        Arc(c, 0, [new(-26, 13), new(-15, -2), new(1, -9), new(17, -3), new(29, 11)], ["21,4 29,3 34,-1", "16,-1 24,-5 28,-10"]);

    /// <summary>A shut eye leans as the open one does.</summary>
    void Arc(SKCanvas c, float drop, SKPoint[] line, string[] tips)
    {
        var lean = Math.Clamp((_lids.Outer.Y - _lids.Inner.Y + 9) / 55, -.28f, .28f);
        using var arc = new Ribbon(Array.ConvertAll(line, Place),
            Ribbon.Widths([.. new[] { .8f, 3.0f, 4.2f, 4.2f, .7f }.Select(w => w * (.6f + .4f * eyes.Lash))])).Outline;
        c.Fill(arc, _color);
        if (eyes.Lash < .9f) return;
        foreach (var tip in tips)
        {
            using var hair = new Ribbon([.. Curve.Points(tip).Select(Place)], t => 2.2f * (1 - t)).Outline;
            c.Fill(hair, _color);
        }

        SKPoint Place(SKPoint p) => new(p.X * eyes.Wide, p.Y + drop + p.X * lean);
    }

    public void Squeeze(SKCanvas c)
    {
        foreach (var end in new[] { -11f, 21 })
        {
            using var line = new Ribbon([new(25, end), new(6, (end + 5) / 2), new(-16, 5)], Ribbon.Widths(1, 3.3f, 2.5f)).Outline;
            c.Fill(line, _color);
        }
    }
}
