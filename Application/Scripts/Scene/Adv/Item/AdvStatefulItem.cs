namespace Pelso.Scene.Adv;

/// <summary>A display object whose states scripts name. A new state takes over from one that still plays.</summary>
public abstract class AdvStatefulItem(string firstState = "Off") : AdvItemBase
{
    /// <summary>The state that was asked for last.</summary>
    public string AnimName { get; private set; } = firstState;

    public override void Play(string animeName, Action? finishCallback = null, Action? updateCallback = null, int loopCount = 0)
    {
        if (Enter(animeName)) base.Play(animeName, finishCallback, updateCallback, loopCount);
        else finishCallback?.Invoke();
    }

    public override void Play(string animeName, float time)
    {
        if (Enter(animeName)) base.Play(animeName, time);
    }

    bool Enter(string state)
    {
        if (state.IsBlank) return false;
        Stop();
        AnimName = state;
        return true;
    }
}
