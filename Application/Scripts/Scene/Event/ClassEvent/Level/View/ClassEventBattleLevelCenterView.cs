/*
 * Shows the deck's name and power, its leader, and the player's points and tickets. SetInfo copies
 * one ClassEventBattleLevelInfo into the fields, SetBtlLive2D deals with the leader, and the
 * inherited TaskPlay brings the part in.
 */
using Pelso.Scene.StandardBattle.StandardBattleLevel;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The stage, the deck with its leader, and what the player has in the event.</summary>
public sealed class ClassEventBattleLevelCenterView : ClassEventBattleLevelViewBase
{
    [Field] StandardBattleLevelCenterView _figure = null!;
    [Field] Text _txtDeckName = null!;
    [Field] ClassEventBattleLevelViewEventNum02 _numTotalPower = null!;
    [Field] ClassEventBattleLevelViewEventNum01 _numTotalEventPt = null!, _numTicket = null!;
    [Field] OskorImage _itemIcon = null!;
    [Field] BlurredImage _imageBackground = null!;

    public void SetInfo(ClassEventBattleLevelInfo info)
    {
        (_txtDeckName.Value, _imageBackground.Sharp, _itemIcon.Sprite) = (info.DeckName, info.Background, info.IconTicket);
        _numTotalPower.SetValue(info.TotalPower);
        _numTotalEventPt.SetValue(info.EventPt);
        _numTicket.SetValue(info.Ticket);
    }

    public void SetBtlLive2D(CharaModel? leader)
    {
        // The leader is null when the deck's first slot is empty; the whole figure is then hidden.
        if (leader == null) _figure.Object.SetActive(false);
        else _figure.SetBtlLive2D(leader);
    }
}
