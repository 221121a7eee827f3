/*
 * Number views that differ only in the sprite name given to their base.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public sealed class StandardBattleDeckNumEmotion() : SeparatedSpriteNumView("StandardBattleDeck_Num01");
public sealed class StandardBattleDeckNum04() : SeparatedSpriteNumView("StandardBattleDeck_Num04");
