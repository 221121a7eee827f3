using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Home.HomeTop;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

public sealed record ResearchDeckCharaPanelData(CharaModel Chara, Sprite? Sprite);
