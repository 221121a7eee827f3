namespace Pelso.Scene.Adv;

/// <summary>Something laid over or behind the characters: particles, a motion, or both.</summary>
public class AdvEffect() : AdvStatefulItem(Shut)
{
    /// <summary>The state in which the door to a stone's world is not there.</summary>
    public const string Shut = "Door_Off";

    /// <summary>The emitters below it follow it.</summary>
    [Field(Optional = true)] protected AdvParticleSystem? advParticleSystem;

    /// <param name="state">blank: only the particles, which nobody waits for</param>
    /// <param name="prewarm">looks as if it had been running for a while</param>
    public void Start(string state, bool prewarm, Action? finishCallback = null)
    {
        SetActive(true);
        ParticleSystemPrewarm(prewarm);
        ParticleSystemSumilate(0);
        ParticleSystemPlay();
        Play(state, finishCallback);
    }

    public void ParticleSystemPrewarm(bool prewarm) => advParticleSystem?.Prewarm(prewarm);

    public void ParticleSystemSumilate(float seconds) => advParticleSystem?.Simulate(seconds);

    public void ParticleSystemPlay() => advParticleSystem?.Play();

    /// <summary>Puts it into the middle of its play: for a step back over its end.</summary>
    public void ParticleSystemOn(string state)
    {
        SetActive(true);
        advParticleSystem?.On(null, null);
        Play(state, 1f);
    }

    public void ParticleSystemStop(Action? finishCallback)
    {
        if (advParticleSystem is not { IsStopCallback: false }) finishCallback?.Invoke();
        else advParticleSystem.Stop(finishCallback);
    }

    public void ParticleSystemStopAndEffectClear(Action? finishCallback)
    {
        if (advParticleSystem is not { IsStopCallback: false }) finishCallback?.Invoke();
        else advParticleSystem.StopAndEffectClear(finishCallback);
    }
}

public sealed class AdvSmoke : AdvEffect
{
    public bool IsLooping { get; private set; } = true;

    /// <summary>Switched off, the round that runs is the last.</summary>
    public void SetParticleLoop(bool isOn) => advParticleSystem?.SetLoop(IsLooping = isOn);
}
