namespace Pelso.Scene.Adv;

/// <summary>What up to four heroes transform with, side by side. Its own states move them all; their common ones let them ring.</summary>
public sealed class AdvQuarvelBelt : AdvStatefulItem
{
    [Field] QuarvinBeltItem[] _quarvinBeltItems = [];

    public string QuarVelAnimName { get; private set; } = "Off";

    /// <param name="charaIds">by slot; one with 0 stays empty</param>
    public void SetUp(IReadOnlyList<int> charaIds)
    {
        foreach (var (slot, item) in _quarvinBeltItems.Index()) item.LoadImages(charaIds.ElementAtOrDefault(slot));
    }

    public void QuarvelAnimPlay(string state, float time, Action? finishCallback = null)
    {
        QuarVelAnimName = state;
        // The first one reports the end, and comes last here because the story may go on within that call.
        for (var slot = _quarvinBeltItems.Length - 1; slot >= 0; slot--) _quarvinBeltItems[slot].Play(state, time, slot == 0 ? finishCallback : null);
    }
}
