namespace Pelso.Scene.Research;

/// <summary>A layer or part of the run screen. The parts below it end with it.</summary>
public abstract class ResearchViewBase : CancellableView, IResearchCancelletion
{
    protected virtual IEnumerable<ICancellable> Members => [];

    public override void CreateCancellationTokenSource(CancellationToken cancellationToken)
    {
        base.CreateCancellationTokenSource(cancellationToken);
        foreach (var member in Members) member.CreateCancellationTokenSource(Token);
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var member in Members) member.Dispose();
    }
}
