/*
 * Binds the generic button to the hero page's actions; tabs and heroes derive from it.
 */
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

public class ResearchDeckMainCharaSelectButton : ActionButton<ButtonActtionTypeCharaSelect>;
