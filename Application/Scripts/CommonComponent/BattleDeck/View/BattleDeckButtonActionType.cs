/*
 * Ties the generic action button to the deck screens' ButtonAction values.
 */
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

public class BattleDeckButtonActionType : ActionButton<ButtonAction>;
