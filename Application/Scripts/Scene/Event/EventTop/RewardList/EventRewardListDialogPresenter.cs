/*
 * Fills the reward list and steps through the featured rewards. Start sets the points and rows,
 * opens on the next featured reward and binds both buttons; each of them goes through Show, the
 * one place that changes the index.
 */
namespace Pelso.Scene.Event.EventTop;

public sealed class EventRewardListDialogPresenter(Roles roles, int currentEventPt) : PresenterBase(roles)
{
    readonly EventRewardListDialogView _view = roles.View<EventRewardListDialogView>();
    readonly EventRewardListDialogModelPrefab _modelPrefab = roles.Model<EventRewardListDialogModelPrefab>();
    List<EventRewardInfo> _featured = [];
    int _featureRewardIndex;

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.SetCurrentEventPt(currentEventPt);
        _view.SetLoopScrollRect(_modelPrefab.Rows, _modelPrefab.Panel);
        _featured = _modelPrefab.Rows.FindAll(static row => row.IsFeatureReward);
        // A reward not found gives -1, which Show turns into the first.
        Show(_featured.IndexOf(EventRewardInfo.NextOf(_featured, currentEventPt)));
        Bind(_view.OnClickPrevButton, () => Show(_featureRewardIndex - 1));
        Bind(_view.OnClickNextButton, () => Show(_featureRewardIndex + 1));
        return Task.CompletedTask;
    }

    void Show(int index)
    {
        // Clamped, so stepping past either end stays on the last valid reward.
        _featureRewardIndex = Math.Clamp(index, 0, _featured.Count - 1);
        _view.SetFeatureReward(_featured[_featureRewardIndex], _featured[_featureRewardIndex].Missing(currentEventPt));
        _view.SetEnablePrevButton(_featureRewardIndex > 0);
        _view.SetEnableNextButton(_featureRewardIndex < _featured.Count - 1);
    }
}
