/*
 * Two number views that differ only in the name given to their base.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed class StandardBattleLevelNum() : SeparatedSpriteNumView("StandardBattleLevel_Num01");
public sealed class StandardBattleLevelNum02() : SeparatedSpriteNumView("StandardBattleLevel_Num02");
