namespace Pelso.Scene.ResearchResult;

/// <summary>The light ground and the title that come in with the first page.</summary>
public sealed class ResearchResultMainCommonView : ResearchResultMainViewBase;
