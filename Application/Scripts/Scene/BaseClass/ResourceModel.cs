namespace Pelso.Scene;

/// <summary>A model whose assets come and go with its screen. It adds them to <see cref="Resources"/> when it is made.</summary>
public abstract class ResourceModel : ModelBase
{
    public ResourceSet Resources { get; } = new();

    public override Task Download(CancellationToken cancellationToken) => Resources.Download(cancellationToken);
    public override Task Load(CancellationToken cancellationToken) => Resources.TaskAllLoad(cancellationToken);

    public override Task Unload(CancellationToken cancellationToken)
    {
        Resources.Dispose();
        return Task.CompletedTask;
    }
}
