/*
 * Draws the attribute bar by looking up, for a given colour, the child view that carries that
 * colour. OnCreated gathers the four sets of child views, and the setters work only after that.
 * Values, rises and reserves need a view for the colour asked for, as First throws without one.
 */
namespace Pelso.Scene.Research;

/// <summary>The four colours: value and grade, the gain that a place promises, and what the reserved request still lacks.</summary>
public sealed class ResearchMainBottomView : ResearchMainViewBase, IResearchMainViewUiAnimator, IResearchViewDoubleSpeed
{
    ResearchMainBottomNumView[] researchMainBottomNumViews = [];
    ResearchMainBottomPredictionNumView[] researchSpriteNumNum02UpViews = [];
    ResearchMainBottomUpAnimation[] _researchMainBottomUpAnimations = [];
    ResearchMainBottomReserveView[] _researchMainBottomReserveViews = [];

    public void SetElementValue(int value, CAttributeType type) => researchMainBottomNumViews.First(view => view.ElementType == type).SetSpriteValue(value);
    public void PlayUpAnimation(CAttributeType type) => _researchMainBottomUpAnimations.First(rise => rise.AttributeType == type).TaskPlay(Token).Forget();
    public void SetPlaySpeed(bool isDoubleSpeed) => Array.ForEach(_researchMainBottomUpAnimations, rise => rise.SetPlaySpeed(isDoubleSpeed));

    public void SetPredictionElementValue(int gain, CAttributeType type)
    {
        // A colour without a prediction view is skipped, unlike in the other lookups.
        if (Array.Find(researchSpriteNumNum02UpViews, view => view.ElementType == type) is not { } prediction) return;
        prediction.SetSpriteValue(gain);
        // A negative gain stays visible; just 0 hides the number.
        prediction.SetActive(gain != 0);
    }

    /// <param name="target">what the reserved request asks of this colour; 0 when none is reserved</param>
    public void SetRequestReserve(int value, CAttributeType type, int target) =>
        _researchMainBottomReserveViews.First(view => view.AttributeType == type).SetValue(target - value);

    protected override void OnCreated()
    {
        // Inactive children have to be included here and below, since prediction and reserve views
        // are switched off while they have nothing to show.
        researchMainBottomNumViews = [.. Object.GetComponentsInChildren<ResearchMainBottomNumView>(true)];
        researchSpriteNumNum02UpViews = [.. Object.GetComponentsInChildren<ResearchMainBottomPredictionNumView>(true)];
        _researchMainBottomUpAnimations = [.. Object.GetComponentsInChildren<ResearchMainBottomUpAnimation>(true)];
        _researchMainBottomReserveViews = [.. Object.GetComponentsInChildren<ResearchMainBottomReserveView>(true)];
    }
}
