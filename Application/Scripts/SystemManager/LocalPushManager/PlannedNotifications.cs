namespace Pelso.SystemManager;

/// <summary>Notifications to come, by their number. Only this process knows them, so they come while it runs.</summary>
public sealed class PlannedNotifications(Action<string> show)
{
    readonly Dictionary<int, (double Time, string Body)> _planned = [];

    public void Plan(int id, TimeSpan delay, string body) => _planned[id] = (Clock.UnscaledTime + delay.TotalSeconds, body);
    public void Cancel(int id) => _planned.Remove(id);

    public void ShowDue()
    {
        foreach (var (id, (time, body)) in _planned)
            if (time <= Clock.UnscaledTime && _planned.Remove(id)) show(body);
    }
}
