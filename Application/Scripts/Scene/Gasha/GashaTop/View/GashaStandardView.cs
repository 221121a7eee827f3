/*
 * Shows the common draw buttons first, then both ticket counters and the diamonds, which this
 * panel keeps in view.
 */
namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The gacha that is always there.</summary>
public sealed class GashaStandardView : GashaDiamondViewBase
{
    protected override void ShowDraws()
    {
        base.ShowDraws();
        _gashaItemData.UpdateStandardItemData(
            _userStatus, _selectSingleTicketModel, _selectTenShotTicketModel, _selectSingleTicketPaidModel, _selectTenShotTicketPaidModel);
    }
}
