namespace Pelso.Scene.Adv;

/// <summary>One thing at a time that a display object does over some frames. It goes on while the object is hidden, since a story may wait for it.</summary>
public sealed class AdvTicker(Component owner)
{
    Func<float, bool>? _step;

    /// <param name="step">gets the seconds since the start, and answers whether it goes on</param>
    public void Start(Func<float, bool> step)
    {
        var begin = Clock.Time;
        _step = step;
        Frames.Each(FramePhase.Update, () => ReferenceEquals(_step, step) && !owner.Object.IsDestroyed && step((float)(Clock.Time - begin)));
    }

    /// <summary>Writes from 0 to 1; without a length all happens within this call.</summary>
    public void Run(float seconds, Action<float> write, Action? finish = null)
    {
        Stop();
        if (Step(0)) Start(Step);

        bool Step(float time)
        {
            write(time < seconds ? time / seconds : 1);
            if (time < seconds) return true;
            finish?.Invoke();
            return false;
        }
    }

    public void Stop() => _step = null;
}
