/*
 * Collects the marked parts once when the view is created, and answers the guide's requests for a
 * place or a button by their type.
 */
using static Pelso.Scene.ResearchResult.Tutorial.ResearchResultDefinesTutorial;

namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>Finds the marked parts of the result's pages.</summary>
public sealed class ResearchResultTutorialView : ViewBase
{
    ResearchResultTutoriallUnmaskTarget[] _tutorialUnmaskTargets = [];

    /// <summary>
    /// Throws if no part carries the type; if several do, the first found is taken.
    /// </summary>
    public ResearchResultTutoriallUnmaskTarget GetUnmaskTarget(UnMaskTargetType type) => _tutorialUnmaskTargets.First(target => target.UnMaskType == type);
    public RectTransform GetMaskTargetRectTrasnsform(UnMaskTargetType type) => GetUnmaskTarget(type).RectTransform;
    /// <summary>
    /// The type must belong to a part that has a button.
    /// </summary>
    public void SetButtonOneshotAction(UnMaskTargetType type, Action action) => GetUnmaskTarget(type).SetButtonActionOneshot(action);

    /// <summary>
    /// With true, inactive objects are searched too, which is needed because only one page is
    /// active at a time.
    /// </summary>
    protected override void OnCreated() => _tutorialUnmaskTargets = [.. Object.GetComponentsInChildren<ResearchResultTutoriallUnmaskTarget>(true)];
}
