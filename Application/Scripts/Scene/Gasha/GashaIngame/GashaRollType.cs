/*
 * Names the kinds of draw by fixed numbers, so that reordering the names changes no value.
 */
namespace Pelso.Scene.Gasha.GashaIngame;

public enum GashaRollType
{
    PaidRoll = 0, SingleRoll = 1, TenShotRoll = 2, TicketSingleRoll = 3, TicketTenShotRoll = 4, FreeSingleRoll = 5, FreeTenShotRoll = 6,
    EventSingleRoll = 7, EventTenShotRoll = 8, EventTicketSingleRoll = 9, EventTicketTenShotRoll = 10,
}
