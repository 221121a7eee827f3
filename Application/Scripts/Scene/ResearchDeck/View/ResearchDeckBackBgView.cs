namespace Pelso.Scene.ResearchDeck;

/// <summary>The band in the team's colour that the heroes stand before.</summary>
public sealed class ResearchDeckBackBgView : ResearchDeckViewBase;
