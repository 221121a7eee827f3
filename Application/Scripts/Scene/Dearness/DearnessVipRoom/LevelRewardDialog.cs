/*
 * Lists the rewards of one level source, claims them and reports whether any were received. A
 * row's button claims its own reward, and the second bottom button claims those that are due. Both
 * ways meet in Claim, which lets one claim run at a time, redraws the list and opens the receipt.
 * DialogMain ends with the closing button and returns _isGetReward.
 */
using Pelso.Scene.Dialog.RewardGet;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The rewards of a hero's or a team's levels, taken a level at a time or all at once.</summary>
public sealed class LevelRewardDialog() : DialogBase<LevelRewardFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    DearnessCommon.Dialogs + "Dialog_LvReward.prefab")
{
    public override string TitleText => "";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<LevelRewardDialog, DialogResult>(args, token);

    public sealed record DialogArgs(ILevelSource Source) : IDialogArgs;
    public sealed record DialogResult(bool IsGetReward) : IDialogResult;
}

public sealed class LevelRewardFacilitator : DialogFacilitatorBase<LevelRewardDialog.DialogArgs>
{
    /// <summary>
    /// _isGetReward stays true once a claim has succeeded, whatever happens to later ones;
    /// _isClaiming covers a single claim.
    /// </summary>
    bool _isGetReward, _isClaiming;

    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UICommonDialog.Text("Btn_AllGet")).Tapping];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The dialog's own TitleText is empty, since the title depends on the source.
        dialogFrame.Title!.SetTitleText(Args.Source.RewardsTitle);
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Redraw();
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Index 1 is the claim button; another index ends the loop. The claim is not awaited, so
        // the next tap is heard while it runs. One reward stands for its level: due rewards of
        // levels 2, 2 and 3 give two entries.
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 1)
            ButtonFlow.Start(() => Claim([.. Args.Source.Rewards.Where(static reward => reward.IsDue).DistinctBy(static reward => reward.Level)]));
        return new LevelRewardDialog.DialogResult(_isGetReward);
    }

    Task Redraw()
    {
        // Read from the source on every redraw, so that the button and the rows follow the state
        // after a claim.
        var rewards = Args.Source.Rewards;
        CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(rewards.Exists(static reward => reward.IsDue));
        return Roles.View<LevelRewardViewMain>().List.Show<LevelReward, LevelRewardItem>(rewards,
            (row, reward, token) => row.Show(reward, () => Claim([reward]), token), keepsPlace: true);
    }

    async Task Claim(LevelReward[] rewards)
    {
        // Drops a tap made during a running claim, and a claim with nothing due, before any
        // request is made.
        if (_isClaiming || rewards.Length == 0) return;
        _isClaiming = true;
        try
        {
            var result = await Args.Source.Claim(rewards, Roles.Token);
            // Reached after the source's claim has succeeded, so a failed one does not count as a
            // reward received.
            _isGetReward = true;
            // The list is redrawn while the receipt opens. The lock holds until both tasks have
            // ended.
            await Task.WhenAll(Redraw(), RewardGetDialog.Open(new(result.RewardInfoList, false, false, Args.Source.ReceiptTitle), Roles.Token));
        }
        finally
        {
            // Releases the lock on failure too, so that the player can try again.
            _isClaiming = false;
        }
    }
}

public sealed class LevelRewardViewMain : ViewBase
{
    [Field] IconGrid _list = null!;

    public IconGrid List => _list;
}

public sealed class LevelRewardItem : Component
{
    [Field] IconItemView _iconItemView = null!;
    [Field] Text _itemName = null!, _level = null!;
    [Field] OskorButton _getButton = null!;
    [Field] SceneObject _notAchieved = null!, _getIcon = null!;

    public Task Show(LevelReward reward, Func<Task> claim, CancellationToken token)
    {
        (_itemName.Value, _level.Value) = (IconItemView.GetRewradName(reward.Info), $"Lv.{reward.Level}");
        // Each object is switched on or off by its own flag of the reward: the button by IsDue,
        // the not-achieved mark by a missing IsOpen, the received mark by IsReceived.
        _getButton.Object.SetActive(reward.IsDue);
        _notAchieved.SetActive(!reward.IsOpen);
        _getIcon.SetActive(reward.IsReceived);
        // Bound to the token that the list gives to the row, not to the row's own object, so the
        // list decides how long this claim stays attached.
        _getButton.OnClickAsObservable().Bind(claim, token, DialogButtonSEType.Confirm);
        return _iconItemView.SetItemIcon(reward.Info, token);
    }
}
