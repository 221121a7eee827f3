using Pelso.Engine;

namespace Pelso.SystemManager;

/// <summary>Stands for the service that measures where players come from: it counts nothing.</summary>
public sealed class Adjust : Component
{
    public string AdId => "";
}

public sealed class AdjustManager : SystemManagerBase<AdjustManager>
{
    Adjust _adjust = null!;

    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _adjust = requiredPrefab.Adjust;
        SetReady(true);
        return Task.CompletedTask;
    }

    public static string GetAdId() => Manager._adjust.AdId;
}
