using static Pelso.Scene.ResearchResult.Tutorial.ResearchResultDefinesTutorial;

namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>Marks a part of the result for a hole in the guide's filter.</summary>
public sealed class ResearchResultTutoriallUnmaskTarget : Component
{
    [Field] UnMaskTargetType _unMaskType;
    [Field(Optional = true)] OskorButton? _button;

    public UnMaskTargetType UnMaskType => _unMaskType;
    public RectTransform RectTransform => Object.Rect;

    /// <summary>The filter lets one tap through to this part's button, and takes no other until then.</summary>
    public void SetButtonActionOneshot(Action action)
    {
        TutorialManager.SetOverrideOneshotRaycast(_button!);
        _button!.OnClickAsObservable().Take(1).Subscribe(_ => action()).RegisterTo(Object.Token);
    }
}
