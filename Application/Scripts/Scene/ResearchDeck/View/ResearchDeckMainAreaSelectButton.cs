using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.ResearchDeck;

public class ResearchDeckMainAreaSelectButton : ActionButton<ResearchDeckDefins.ButtonActtionTypeAreaSelect>;
