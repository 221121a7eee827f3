namespace Pelso.SystemManager;

/// <summary>Stands for the service that brings messages from afar: here none come.</summary>
public sealed class FireBaseManager : Component
{
    protected override void OnCreated() => Log.Info("messages from afar are not received");
}
