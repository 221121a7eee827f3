namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits behind a table, seen from a little above.</summary>
/// <param name="yaw">from which side we look, in degrees</param>
/// <param name="pitch">from how far above</param>
/// <param name="lean">how far the chest leans over the table</param>
/// <param name="high">how much higher than usual the table is, in centimetres</param>
abstract class TableStatue(HeroLook look, Costume wear, float yaw, float pitch = 13, float lean = 24, float high = 0) : EverydayStatue(look, wear)
{
    static readonly Stuff _wood = Stuff.Of("B8703E", Finish.Wood), _edge = Stuff.Of("8A4A38");

    protected Place View { get; } = Place.World.Turned(yaw, pitch);

    protected override Place Hips => View.Turned(0, 12, 0);
    protected override Place Chest => View.Turned(-yaw * .7f, lean, 5) with { Origin = Hips.At(0, 29, 6) };
    protected override bool IsSeated => true;
    public override float Away => 118;
    public sealed override Place? Table => Top;

    Place Top => View with { Origin = Chest.At(0, high - 17, 13) };

    protected sealed override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => clay.Table(Top, _wood, _edge, 170, 64));
        Sit(clay, body, Top);
    }

    /// <param name="table">the middle of its near edge; the top is the ground of all that lies on it</param>
    protected abstract void Sit(Sculpture clay, DressedBody body, Place table);
}
