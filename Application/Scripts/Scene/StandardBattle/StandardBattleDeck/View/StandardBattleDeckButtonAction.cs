/*
 * A button that carries a deck ButtonAction and is hidden together with its object.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public sealed class StandardBattleDeckButtonAction : ActionButton<StandardBattleDeckDefines.ButtonAction>
{
    public void SetActive(bool isActive) => Object.SetActive(isActive);
}
