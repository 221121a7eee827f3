namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans forward with a friend on her back, and holds her with both hands behind her. Of bare forearms only scraps would show.</summary>
sealed class CarryingStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket! with { Sleeves = SleeveKind.Long } })
{
    protected override Place Hips { get; } = Place.World.Turned(-14, 12, 10);
    protected override Place Chest => Place.World.Turned(-8, 22, -7) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 120;

    /// <summary>Locks that would cross others before her shoulder.</summary>
    public override bool Hides(string part) => part is "back1" or "back2" or "back6" or "back7" or "lock0";

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, Hips.At(side * 9, 8, -19), new(side, -.2f, .1f), new(side * -1, 0, -.2f), new(0, -1, 0)).Relax(22, 1);
        body.Stand();
    }
}
