using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Auto, skip and repeat, which the guide only names.</summary>
public sealed class ResearchTutorialRightBottom : ResearchTutorialViewBase
{
    public override TargetType TargetType => TargetType.RightBottom;
}
