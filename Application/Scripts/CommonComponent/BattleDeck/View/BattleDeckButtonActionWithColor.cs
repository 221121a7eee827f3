/*
 * A deck button with two colour sets: Active applies set 1 for true and set 0 for false.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.BattleDeck;

public class BattleDeckButtonActionWithColor : BattleDeckButtonActionType
{
    [Field] OskorColorSetController _colorSetController = null!;

    public void Active(bool isActive) => _colorSetController.applyingColorSetIndex = isActive ? 1 : 0;
}
