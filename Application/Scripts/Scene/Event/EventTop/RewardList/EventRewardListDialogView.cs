/*
 * Draws the reward dialog for its presenter: the points, one featured reward with its bar, and a
 * scrolling list whose cells are filled on demand from the sorted rows.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Event.EventTop;

public sealed class EventRewardListDialogView : ViewBase
{
    [Field] EventTopSpriteNum _currentEventPt = null!;
    [Field] EventRewardView _featureReward = null!;
    [Field] OskorImage _progress = null!;
    [Field] OskorButton _prevButton = null!, _nextButton = null!;
    [Field] LoopScrollRectVertical _loopScrolllRectVertical = null!;

    public Observable<Unit> OnClickPrevButton => _prevButton.OnClickAsObservable();
    public Observable<Unit> OnClickNextButton => _nextButton.OnClickAsObservable();

    public void SetCurrentEventPt(long points) => _currentEventPt.SetValue(points);
    public void SetEnablePrevButton(bool isEnabled) => _prevButton.Interactable = isEnabled;
    public void SetEnableNextButton(bool isEnabled) => _nextButton.Interactable = isEnabled;

    public void SetFeatureReward(EventRewardInfo row, long remainEventPt)
    {
        _featureReward.Set(row, remainEventPt);
        // The bar shows the share already earned: 200 missing of 500 gives 0.6. The cast keeps the
        // division from dropping its fraction.
        _progress.FillAmount = 1 - (float)remainEventPt / row.MinEventPt;
        _featureReward.GetComponent<Animator>()!.Play("In");
    }

    public void SetLoopScrollRect(List<EventRewardInfo> rows, Template panel)
    {
        _loopScrolllRectVertical.Prepare(LoopScrollRectVertical.ScrollRectType.Normal);
        // Set before Initialize, which needs it to fill cells. Only the top row can be marked as
        // next, and only if unreceived, which relies on the rows being sorted with unreceived ones
        // first.
        _loopScrolllRectVertical.ActionCreateData = (cell, index) =>
            cell.GetComponent<EventRewardListPanel>()!.SetPanel(rows[index], index == 0 && !rows[0].IsReceived);
        _loopScrolllRectVertical.Initialize(rows.Count, panel);
    }
}
