/*
 * Fills the ticket page from one ResearchResultClassEventData: the stone's rank in its colours,
 * the ticket icon and four numbers. The blink of the stone is started apart from this, so it can
 * be timed by whoever plays the page.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchResult;

/// <summary>The tickets that the run has brought, beside the rank that they are paid for.</summary>
public sealed class ResearchResultRightResult06ViewClassEvent : ResearchResultMainViewBase
{
    [Field] ResearchResultEventNum01 _numBaseTicket = null!, _numSpecialEffectValue = null!, _numGetTicker = null!, _numTotalTicket = null!;
    [Field] OskorImage _imageChasotoneRank = null!;
    [Field] Animator _animatorBlink = null!;
    [Field] OskorColorSetController _colorSetChaostone = null!;
    [Field] IconItemView _itemIcon = null!;

    public void PlayChaostoneBlink() => _animatorBlink.Play("On");

    public void SetEventResultData(ResearchResultClassEventData data)
    {
        (_imageChasotoneRank.Sprite, _colorSetChaostone.applyingColorSetIndex) = (data.SpriteChaostoneRank, data.ChaostoneApplyIndex);
        _itemIcon.SetItemSprite(data.SpriteItemIcon);
        // The icon is only a picture here: its own count is hidden, as the numbers stand beside
        // it, and it can't be tapped.
        _itemIcon.HideItemNum();
        _itemIcon.ButtonDisable();
        _numSpecialEffectValue.SetValue(data.SpecialEffectValue);
        _numBaseTicket.SetValue(data.TicketBase);
        // The sum of the two numbers above it, worked out by the data itself: 3 and 4 show as 7.
        _numGetTicker.SetValue(data.TicketGet);
        _numTotalTicket.SetValue(data.TicketTotal);
    }
}

/// <summary>
/// Hands the name Event_Num01 to the base, so the four number fields needn't set it.
/// </summary>
public sealed class ResearchResultEventNum01() : SeparatedSpriteNumView("Event_Num01");
