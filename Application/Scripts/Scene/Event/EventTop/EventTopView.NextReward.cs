/*
 * Feeds the panel that alternates between the next reward and the next featured one. SetNextReward
 * prepares the data of both and subscribes to the state manager; each change of state goes through
 * SetRewardInfoData, which redraws the panel and rewires the item pop-up. While a pop-up is held
 * the rewiring is put off, and the pop-up's closing callback makes up for it.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Gasha.GashaTop;

namespace Pelso.Scene.Event.EventTop;

/// <summary>One panel shows the next reward and the next featured one in turn.</summary>
public sealed partial class EventTopView
{
    [Field] EventRewardView _nextReward = null!;
    [Field] Text _nextRewardText = null!;
    [Field] OskorImage _nextRewardProgress = null!;
    [Field] Transform _popUpLink = null!;
    [Field] EventTopRewardIconStateManager _eventTopRewardIconStateManager = null!;

    RewardInfoData _rewardInfoDataNormal = null!, _rewardInfoDataFeature = null!, _rewardInfoDataCurrentDisplay = null!;
    CancellationToken _sceneCancellationToken;

    /// <summary>Wiring the icon anew would close the pop-up that is being held.</summary>
    bool _isCancellationLock;

    void SetNextReward(EventTopModelPrefab model, int points, CancellationToken token)
    {
        // Kept for the pop-up and the card dialog, which are opened from later callbacks.
        _sceneCancellationToken = token;
        (_rewardInfoDataNormal, _rewardInfoDataFeature) = (new(model.NextReward, points, true), new(model.NextFeatureReward, points, false));
        // A long tap locks the wiring only if the reward on display has a pop-up, since only the
        // closing of one releases the lock.
        _nextReward.ItemIcon.OnLongTapIcon.Subscribe(_ => _isCancellationLock = !_rewardInfoDataCurrentDisplay.IsDisablePopup).RegisterTo(token);
        _nextReward.CardIcon.OnLongTapIcon.Bind(RewardCardDetail, token);
        // A reactive property sends its current value on subscribing, so this also draws the panel
        // for the first time. Both data objects must therefore exist before this line.
        _eventTopRewardIconStateManager.ShowRewardState
            .Subscribe(state => SetRewardInfoData(state == EventTopRewardIconState.Reward ? _rewardInfoDataNormal : _rewardInfoDataFeature)).RegisterTo(token);
    }

    void SetRewardInfoData(RewardInfoData data)
    {
        // Set first, as the tap handlers and Closed read it to learn what is on display.
        _rewardInfoDataCurrentDisplay = data;
        _nextRewardText.Value = data.RewardText;
        _nextReward.Set(data.Reward, data.RemainEventPt);
        _nextRewardProgress.FillAmount = data.Progress;
        SetPopup(data);
    }

    void SetPopup(RewardInfoData data)
    {
        // The text, icon and bar have already changed by now; only the wiring stays with the
        // reward whose pop-up is held.
        if (_isCancellationLock) return;
        if (data.IsDisablePopup) PopUpWiring.Unwire(_nextReward.ItemIcon);
        else PopUpDialogItemDetail.SetUp(_nextReward.ItemIcon, data.Reward.CommonItemRewardInfo, _popUpLink, Closed, _sceneCancellationToken);

        void Closed()
        {
            _isCancellationLock = false;
            // Here data is the reward this pop-up was wired for. If the panel has turned from the
            // normal to the featured one meanwhile, the featured one is wired now; if it has
            // turned back again, the old wiring still fits.
            if (_rewardInfoDataCurrentDisplay != data) SetPopup(_rewardInfoDataCurrentDisplay);
        }
    }

    Task RewardCardDetail() => _rewardInfoDataCurrentDisplay.Reward.CardModel is { } card
        ? GashaCardDetailDialog.Open(new(card), _sceneCancellationToken) : Task.CompletedTask;

    /// <summary>
    /// Works out its figures on each read from the points given at the start, so it does not follow
    /// later changes of the player's points.
    /// </summary>
    sealed class RewardInfoData(EventRewardInfo reward, int points, bool isNormal)
    {
        public EventRewardInfo Reward => reward;
        public string RewardText => StringCategory.UIEvent.Text(isNormal ? "Reward_PtLeft" : "Featured_PtLeft");
        public long RemainEventPt => reward.Missing(points);
        public float Progress => reward.Progress(points);
        /// <summary>
        /// Cards open their own detail dialog instead, and an item without a description has
        /// nothing to pop up.
        /// </summary>
        public bool IsDisablePopup => reward.IsTypeCard || ItemDescription.Of(reward.CommonItemRewardInfo) == null;
    }
}
