using Pelso.Scene.Event.EventTop;
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Scene.ResearchResult;

/// <summary>The tickets that the run has brought.</summary>
public sealed class ResearchResultRightResult06ViewClassEvent : ResearchResultMainViewBase
{
    [Field] EventTopSpriteNum _numBaseTicket = null!, _numSpecialEffectValue = null!, _numGetTicker = null!, _numTotalTicket = null!;
    [Field] IconItemView _itemIcon = null!;
    [Field] OskorButton _buttonEventTop = null!, _buttonEventBattle = null!;

    public Observable<Unit> OnEventTop => _buttonEventTop.OnClickAsObservable();
    public Observable<Unit> OnEventBattle => _buttonEventBattle.OnClickAsObservable();

    public Task SetEventResultData(APIResearchResult.Result result, ItemModel ticket, CancellationToken token)
    {
        _numBaseTicket.SetValue(result.BossTicketNum);
        _numSpecialEffectValue.SetValue(result.BossTicketNumEventSpecialEffect);
        _numGetTicker.SetValue(result.BossTicketNum + result.BossTicketNumEventSpecialEffect);
        _numTotalTicket.SetValue(ticket.Num);
        _itemIcon.HideItemNum();
        _itemIcon.ButtonDisable();
        return _itemIcon.SetItemIcon(ticket, token);
    }
}
