/*
 * Adds switching the button on and off; Hidden(true) shows it.
 */
namespace Pelso.CommonComponent.BattleDeck;

public sealed class BattleDeckButtonActionWithHidden : BattleDeckButtonActionWithColor
{
    public void Hidden(bool isShown) => Object.SetActive(isShown);
}
