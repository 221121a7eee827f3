namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

// The digit pictures of the event's points, and of what is left of its boss.
public sealed class StandardBattleIngameClassEventEventNum01() : SeparatedSpriteNumView("Event_Num01");
public sealed class StandardBattleIngameClassEventEventBattleNum01() : SeparatedSpriteNumView("Event_Battle_Num01");
