namespace Pelso.Scene.Research;

/// <summary>An effect that can be held at its trigger point, as the tutorial does to explain it.</summary>
public interface IResearchParameterIntercept
{
    bool IsTriggerPause { get; set; }

    /// <summary>Called when the effect stands still.</summary>
    Action? ActionPausedTrigger { get; set; }

    /// <summary>Filled in by the view; lets the effect go on.</summary>
    Action? ActionRelease { get; set; }
}
