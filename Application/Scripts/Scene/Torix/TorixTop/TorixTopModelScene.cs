/*
 * Leads from the menu to its four destinations. Nothing is checked here: the presenter decides
 * whether battle decks are open before it calls MoveBattleDeck.
 */
using Pelso.Scene.Torix.TorixBattleDeck;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.Scene.Torix.TorixResearchDeck;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopModelScene : ModelBase
{
    public void MoveBattleDeck() => TorixBattleDeckScene.ToNextScene();
    public void MoveChaosstoneList() => TorixChaostoneListScene.ToNextScene();
    public void MoveResearchDeck() => TorixResearchDeckScene.ToNextScene();
    public void MoveTorixListButton() => TorixCardListScene.ToNextScene();
}
