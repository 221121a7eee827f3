/*
 * Looks up, by object name, the places that the guide points at. Each access searches anew, so a
 * page that was replaced in the right view is respected. The names have to match the objects of
 * the screen; a renamed one fails only when it is accessed.
 */
namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>The parts of the result that the guide lights.</summary>
public sealed class ResearchResultTutorialTargets(ResearchResultMainView main)
{
    public RectTransform Chaostone => OnPage<ResearchResultMainRightResult01View>("linkChaostoneIcon");
    public RectTransform Status => OnPage<ResearchResultMainRightResult01View>("objectStatus");
    public RectTransform Red => OnPage<ResearchResultMainRightResult01View>("attributes.0");
    public RectTransform AgentExp => OnPage<ResearchResultMainRightResult05View>("userRank");
    /// <summary>
    /// Lies outside the pages, and is given as a button since it has to be pressed, not just lit.
    /// </summary>
    public OskorButton Next => main.RightBottomView.Object.FindBelow("buttonNext")!.GetComponent<OskorButton>()!;

    RectTransform OnPage<TPage>(string id) where TPage : Component => main.RightView.GetResultView<TPage>().Object.FindBelow(id)!.Rect;
}
