namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits behind a table, with the arms on it.</summary>
abstract class TabledStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    // it is never seen, and what shines has no outline
    static readonly Stuff _wood = Stuff.Of("C98A5A", glow: 1);

    protected override bool IsSeated => true;
    public override float Away => 170;

    protected sealed override void Pose(Sculpture clay, DressedBody body)
    {
        clay.As(FigurePart.Ground, () => clay.Table(View with { Origin = Hips.Origin + View.Way(0, 16, 20) }, _wood, _wood, 300, 90));
        Rest(body);
    }

    protected abstract void Rest(DressedBody body);
}
