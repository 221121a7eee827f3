/*
 * Number views that differ only in the sprite name they pass to their base. BattleDeckNum01 and
 * BattleDeckNumEmotion pass the same name, yet remain separate component types.
 */
namespace Pelso.CommonComponent.BattleDeck;

public sealed class BattleDeckNum01() : SeparatedSpriteNumView("StandardBattleDeck_Num01");
public sealed class BattleDeckNum02() : SeparatedSpriteNumView("StandardBattleDeck_Num02");
public sealed class BattleDeckNumEmotion() : SeparatedSpriteNumView("StandardBattleDeck_Num01");
public sealed class BattleDeckEventNum01() : SeparatedSpriteNumView("Event_Num01");
public sealed class BattleDeckEventNum02() : SeparatedSpriteNumView("Event_Num02");
