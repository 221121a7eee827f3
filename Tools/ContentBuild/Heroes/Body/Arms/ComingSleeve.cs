namespace Pelso.ContentBuild.Heroes;

/// <summary>A sleeve out of which a hand points at us grows evenly towards that, and has no slack before its cuff.</summary>
static class ComingSleeve
{
    /// <summary>How much wider it is than others, by the share of the way from the elbow to the wrist.</summary>
    static readonly SKPoint[] _wide = [new(1, 0), new(1.04f, .3f), new(1.2f, .57f), new(1.13f, .77f), new(1.3f, .92f), new(1.34f, 1)];

    /// <summary>Where places of a usual sleeve lie on this one.</summary>
    public static Func<SKPoint, SKPoint> Form(SKPoint elbow, SKPoint wrist)
    {
        var down = (wrist - elbow).Unit();
        var aside = new SKPoint(down.Y, -down.X);
        return place =>
        {
            var way = place - elbow;
            var wide = Trunk.Along(_wide, (way.X * down.X + way.Y * down.Y) / Frame.Forearm);
            return place + aside.Times((way.X * aside.X + way.Y * aside.Y) * (wide - 1));
        };
    }
}
