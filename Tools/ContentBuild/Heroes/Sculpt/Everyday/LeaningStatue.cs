namespace Pelso.ContentBuild.Heroes;

/// <summary>Leans to one side, against a friend or in sleep, with arms that have nothing to do.</summary>
sealed class LeaningStatue(HeroLook look, Costume wear)
    : EverydayStatue(look, wear with { Jacket = wear.Jacket is { } jacket ? jacket with { Kind = JacketKind.Stand, Sleeves = SleeveKind.Long } : null })
{
    protected override Place Hips { get; } = Place.World.Turned(12, 2, -4);
    protected override Place Chest => Place.World.Turned(16, 4, -8) with { Origin = Hips.At(0, 30, 1) };
    public override float Away => 130;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 }) body.Hang(side);
        body.Stand();
    }
}
