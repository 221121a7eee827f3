namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

// The digit pictures of a battle: damage, a stone's power, its gain, and the two layers of the result's damage.
public sealed class StandardBattleIngameSpriteNum01() : SeparatedSpriteNumView("StandardBattle_Num01");
public sealed class StandardBattleIngameSpriteNum02() : SeparatedSpriteNumView("StandardBattle_Num02");
public sealed class StandardBattleIngameSpriteNum03() : SeparatedSpriteNumView("StandardBattle_Num03");
public sealed class StandardBattleIngameResultNum01() : SeparatedSpriteNumView("StandardBattleResult_Num01");
public sealed class StandardBattleIngameResultNum02() : SeparatedSpriteNumView("StandardBattleResult_Num02");
