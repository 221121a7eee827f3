namespace Pelso.Scene.Research;

/// <summary>The counter of the event's finds. It lies inside the panel of the other counters, and comes and goes with that.</summary>
public sealed class ResearchMainRightTopViewClassEvent : Component
{
    [Field] ResearchSpriteNumCommonUINum01View _dropNumEvent = null!;
    [Field] Transform _transformDropEvent = null!;

    public Transform ItemTargetTransform => _transformDropEvent;

    public void SetItemNum(int num) => _dropNumEvent.SetSpriteValue(num);
}
