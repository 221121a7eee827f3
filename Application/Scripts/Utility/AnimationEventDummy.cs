namespace Pelso.Utility;

/// <summary>For a motion whose events matter only for their times: each must find something to call.</summary>
public sealed class AnimationEventDummy : Component
{
    public void DummyFunction() { }
}
