namespace Pelso.Scene.Research;

/// <summary>The ground on which the attribute bar and the mode buttons stand.</summary>
public sealed class ResearchMainLeftBottomView : ResearchMainViewBase, IResearchMainViewUiAnimator;
