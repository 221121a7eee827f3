namespace Pelso.Scene.ResearchBattle;

/// <summary>For the first half of an R card.</summary>
public sealed class ResearchBattleQuarvelEffectPlayableBindUnderR : ResearchBattleQuarvelEffectPlayableBind;
