namespace Pelso.Scene.Adv;

/// <summary>What up to four heroes transform with, side by side. Its own states move them all; their common ones let them ring.</summary>
public sealed class AdvQuarvelBelt : AdvStatefulItem
{
    [Field] QuarvinBeltItem[] _quarvinBeltItems = [];

    public string CtrlAnimName => AnimName;
    public string QuarVelAnimName { get; private set; } = "Off";

    /// <param name="charaIds">by slot; one with 0 stays empty</param>
    public void SetUpQuarvinBelt(params int[] charaIds)
    {
        foreach (var (item, charaId) in _quarvinBeltItems.Zip(charaIds)) item.LoadImages(charaId);
    }

    public void BeltOn()
    {
        SetActive(true);
        foreach (var item in _quarvinBeltItems) item.SetBeltEnable(true);
    }

    public void BeltOff() => SetActive(false);

    public void BackAnimPlay(string state) => Play(state, 1f);

    public void QuarvelAnimPlay(string state, Action? finishCallback)
    {
        QuarVelAnimName = state;
        // The first that is shown reports the end, and comes last here because the story may go on within that call.
        var first = Math.Max(0, Array.FindIndex(_quarvinBeltItems, static item => item.Object.ActiveSelf));
        for (var slot = _quarvinBeltItems.Length - 1; slot >= first; slot--) _quarvinBeltItems[slot].Play(state, slot == first ? finishCallback : null);
    }

    /// <summary>From its beginning.</summary>
    public void BackQuarvinAnimPlay(string state) => QuarvelAnimPlay(state, null);
}
