namespace Pelso.Scene.ResearchResult;

/// <summary>A mark that asks for the next tap; all that it does is in its motions.</summary>
public sealed class ResearchResultMainNextView : ResearchResultMainViewBase;
