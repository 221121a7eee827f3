/*
 * Closes the generic button over the deck's tap kinds, so that scene objects can bear it.
 */
using static Pelso.CommonComponent.ResearchSupportDeck.ResearchSupportDeckDefines;

namespace Pelso.CommonComponent.ResearchSupportDeck;

public class ResearchSupportDeckButton : ActionButton<ButtonActionType>;
