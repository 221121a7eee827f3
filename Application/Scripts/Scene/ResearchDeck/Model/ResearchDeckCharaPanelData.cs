namespace Pelso.Scene.ResearchDeck;

public sealed record ResearchDeckCharaPanelData(CharaModel Chara, Sprite? Sprite);
