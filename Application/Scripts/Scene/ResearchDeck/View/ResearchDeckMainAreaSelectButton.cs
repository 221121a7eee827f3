/*
 * Binds the generic button to the map page's actions; the district widgets derive from it.
 */
namespace Pelso.Scene.ResearchDeck;

public class ResearchDeckMainAreaSelectButton : ActionButton<ResearchDeckDefins.ButtonActtionTypeAreaSelect>;
