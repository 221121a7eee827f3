namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>A gacha that takes nothing but its own tickets.</summary>
public sealed class GashaFreeView : GashaRollViewBase
{
    protected override void ShowDraws()
    {
        base.ShowDraws();
        _gashaItemData.UpdateFreeItemData(_selectSingleTicketModel, _selectTenShotTicketModel, _selectSingleTicketPaidModel, _selectTenShotTicketPaidModel);
    }
}
