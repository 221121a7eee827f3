using Pelso.Engine.Templates;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>The pages at the right, of which one is seen at a time.</summary>
public sealed class ResearchResultMainRightView : ResearchResultMainViewBase
{
    [Field] ResearchResultMainRightResultBase[] rightResultBases = null!;

    public TPage GetResultView<TPage>() => rightResultBases.OfType<TPage>().First();

    public override void SetResultData(ResearchResultProgressData data) => Array.ForEach(rightResultBases, page => page.SetResultData(data));

    public Task TaskDisplaySwitch(DisplayType type, PlayKey key)
    {
        foreach (var page in rightResultBases) page.SetActive(page.DisplayType == type);
        return rightResultBases.First(page => page.DisplayType == type).TaskPlayAanimation(key);
    }

    /// <summary>Puts another page of drops in the place of the usual one.</summary>
    public void ViewSwitch(ResearchResultMainRightResult03View drops) =>
        rightResultBases = Array.ConvertAll(rightResultBases, page => page.DisplayType == drops.DisplayType ? drops : page);

    public void DisplayResult05Off() => GetResultView<ResearchResultMainRightResult05View>().SetActive(false);
}
