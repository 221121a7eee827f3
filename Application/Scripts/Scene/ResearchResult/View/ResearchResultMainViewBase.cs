namespace Pelso.Scene.ResearchResult;

/// <summary>A part of the result that comes and goes.</summary>
public abstract class ResearchResultMainViewBase : AnimatedView
{
    public virtual void SetResultData(ResearchResultProgressData data) { }

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    /// <summary>It is there from its entrance until it has left.</summary>
    public async Task TaskPlayAanimation(ResearchResultDefine.PlayKey key)
    {
        if (key != ResearchResultDefine.PlayKey.Out) SetActive(true);
        await TaskPlay(key);
        if (key == ResearchResultDefine.PlayKey.Out) SetActive(false);
    }
}
