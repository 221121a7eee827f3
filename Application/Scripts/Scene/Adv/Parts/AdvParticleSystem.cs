using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>An emitter of a display object, which tells when its last particle has gone.</summary>
public sealed class AdvParticleSystem : Component
{
    [Field] Particles _particleSystem = null!;

    Action? _stopFinishCallback;

    IEnumerable<Particles> Emitters => Object.GetComponentsInChildren<Particles>(true);

    /// <summary>It has been stopped, and its last particle has gone.</summary>
    public bool IsStopCallback { get; private set; }

    /// <summary>Starts anew with the emitters below, and stands as if they had been running for so many seconds.</summary>
    public void Simulate(float time)
    {
        _particleSystem.Stop(clear: true);
        if (time > 0) _particleSystem.Simulate(time);
    }

    public void Play()
    {
        (_stopFinishCallback, IsStopCallback) = (null, false);
        _particleSystem.Play();
    }

    /// <summary>As if it had never stopped.</summary>
    public void On(Action? finishCallback, Action? beginCallback)
    {
        Prewarm(true);
        beginCallback?.Invoke();
        Simulate(0);
        Play();
        finishCallback?.Invoke();
    }

    public void Prewarm(bool isOn)
    {
        foreach (var emitter in Emitters) emitter.Prewarm = isOn;
    }

    public void SetLoop(bool isOn)
    {
        foreach (var emitter in Emitters) emitter.Loop = isOn;
        if (isOn) _particleSystem.Play();
    }

    public void ColorChange(SKColor color) => _particleSystem.Color = color;

    /// <summary>What flies plays out before the callback comes.</summary>
    public void Stop(Action? finishCallback = null) => Stop(finishCallback, false);

    public void StopAndEffectClear(Action? finishCallback = null) => Stop(finishCallback, true);

    protected override void OnLateUpdate() => ReportStop();

    void Stop(Action? finishCallback, bool clear)
    {
        _particleSystem.Stop(clear: clear);
        _stopFinishCallback = finishCallback;
        ReportStop();
    }

    void ReportStop()
    {
        if (_stopFinishCallback is not { } finish || Emitters.Any(static emitter => emitter.IsAlive)) return;
        (_stopFinishCallback, IsStopCallback) = (null, true);
        finish();
    }
}
