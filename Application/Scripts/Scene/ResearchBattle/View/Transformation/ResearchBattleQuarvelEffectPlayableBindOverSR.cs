namespace Pelso.Scene.ResearchBattle;

/// <summary>For the first half of an SR or SSR card.</summary>
public sealed class ResearchBattleQuarvelEffectPlayableBindOverSR : ResearchBattleQuarvelEffectPlayableBind;
