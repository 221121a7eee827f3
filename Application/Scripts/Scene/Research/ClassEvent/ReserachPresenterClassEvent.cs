namespace Pelso.Scene.Research;

/// <summary>A run during an event: its drops fly to a counter of their own.</summary>
public sealed class ReserachPresenterClassEvent(Roles roles, ResearchScene.SceneArgs sceneArgs) : ResearchPresenter(roles, sceneArgs)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await base.Prepare(cancellationToken);
        var (normal, rare) = Main.GetDropItemTransform();
        Effects.SetClassEventDropItemTransform(normal, rare, Main.ActiveClassEvent().ItemTargetTransform);
        ((ResearchModelAreaClassEvent)Area).SetAreaModelDefaultData();
    }
}
