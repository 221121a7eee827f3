namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>What is being typed into a form.</summary>
public abstract class FormModel : ModelBase
{
    /// <summary>There is something to confirm.</summary>
    public abstract bool IsChanged { get; }

    public virtual Task Request(CancellationToken cancellationToken) => Task.CompletedTask;
}
