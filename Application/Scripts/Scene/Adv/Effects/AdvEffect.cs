namespace Pelso.Scene.Adv;

/// <summary>Something laid over or behind the characters: particles, a motion, or both.</summary>
public class AdvEffect() : AdvStatefulItem(Shut)
{
    /// <summary>The state in which the door to a stone's world is not there.</summary>
    public const string Shut = "Door_Off";

    [Field(Optional = true)] protected AdvParticleSystem? advParticleSystem;

    /// <param name="state">blank: only the particles, which nobody waits for</param>
    /// <param name="prewarm">looks as if it had been running for a while</param>
    public void Start(string state, bool prewarm, Action? finishCallback = null)
    {
        SetActive(true);
        advParticleSystem?.Prewarm(prewarm);
        advParticleSystem?.Play();
        Play(state, finishCallback);
    }

    public void ParticleSystemStop(bool clear, Action? finishCallback)
    {
        if (advParticleSystem == null) finishCallback?.Invoke();
        else if (clear) advParticleSystem.StopAndEffectClear(finishCallback);
        else advParticleSystem.Stop(finishCallback);
    }

    /// <summary>Puts it into the middle of its play: for a step back over its end.</summary>
    public void Resume(string state)
    {
        Start("", true);
        Play(state, 1f);
    }
}

public sealed class AdvSmoke : AdvEffect
{
    public bool IsLooping { get; private set; } = true;

    /// <summary>Switched off, the round that runs is the last.</summary>
    public void SetParticleLoop(bool isOn) => advParticleSystem?.SetLoop(IsLooping = isOn);
}
