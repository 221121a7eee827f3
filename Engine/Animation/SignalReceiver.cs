namespace Pelso.Engine.Animation;

/// <summary>Runs what is registered for the signals that timelines send to it.</summary>
public sealed class SignalReceiver : Component
{
    readonly Dictionary<string, Action> _reactions = [];

    public void On(string signal, Action reaction) =>
        _reactions[signal] = _reactions.TryGetValue(signal, out var others) ? others + reaction : reaction;

    internal void Send(string signal) => _reactions.GetValueOrDefault(signal)?.Invoke();
}
