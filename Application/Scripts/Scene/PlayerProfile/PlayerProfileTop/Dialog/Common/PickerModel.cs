namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>The entry that a picker was opened with, until another is picked.</summary>
public abstract class PickerModel<TEntry>(TEntry? current) : ModelBase, IChoiceModel where TEntry : class
{
    readonly TaskCompletionSource _chosen = new();

    public TEntry? Selected { get; private set; } = current;
    public Task Chosen => _chosen.Task;

    public void SetCard(TEntry entry)
    {
        if (Chosen.IsCompleted) return;
        Selected = entry;
        _chosen.SetResult();
    }

    public abstract Task Request(CancellationToken cancellationToken);
}
