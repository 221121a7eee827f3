using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Where the faces of a place are, for a hole in the filter.</summary>
public sealed class ResearchTutorialUnMaskTarget : Component
{
    [Field] UnMaskTargetType _unMaskTarget;
    [Field(Word = "well")] RectTransform _rectTransform = null!;

    public UnMaskTargetType MaskType => _unMaskTarget;
    public RectTransform RectTransform => _rectTransform;
}
