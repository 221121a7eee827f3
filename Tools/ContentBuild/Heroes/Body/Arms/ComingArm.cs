namespace Pelso.ContentBuild.Heroes;

/// <summary>A forearm that comes towards us grows evenly as far as its hand. Its sleeve has no slack before the cuff; a bare one still has a wrist.</summary>
static class ComingArm
{
    /// <summary>How much wider it is than others, by the share of the way from the elbow to the wrist.</summary>
    static readonly SKPoint[]
        _aiming = [new(1, 0), new(1.14f, .3f), new(1.42f, .57f), new(1.46f, .77f), new(1.64f, .92f), new(1.68f, 1)],
        _sleeve = [new(.94f, 0), new(1.06f, .3f), new(1.3f, .57f), new(1.32f, .77f), new(1.44f, .92f), new(1.47f, 1)],
        _bare = [new(1, 0), new(1, .35f), new(.62f, .84f), new(.94f, 1)];

    /// <summary>The same for one whose hand points at us.</summary>
    public static Func<SKPoint, SKPoint> Aiming(SKPoint elbow, SKPoint wrist) => Form(elbow, wrist, _aiming);

    /// <summary>Where places of a usual forearm lie on this one.</summary>
    public static Func<SKPoint, SKPoint> Form(SKPoint elbow, SKPoint wrist, bool isClothed) =>
        Form(elbow, wrist, isClothed ? _sleeve : _bare);

    static Func<SKPoint, SKPoint> Form(SKPoint elbow, SKPoint wrist, SKPoint[] wider)
    {
        var down = (wrist - elbow).Unit();
        var aside = new SKPoint(down.Y, -down.X);
        return place =>
        {
            var way = place - elbow;
            var wide = Trunk.Along(wider, (way.X * down.X + way.Y * down.Y) / Frame.Forearm);
            return place + aside.Times((way.X * aside.X + way.Y * aside.Y) * (wide - 1));
        };
    }
}
