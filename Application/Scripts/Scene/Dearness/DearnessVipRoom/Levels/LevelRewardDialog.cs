/*
 * Lists the rewards of a hero's or a team's levels and claims them through the level source held
 * by the arguments. A row's button and the button for all rewards both end in ItemRequest of the
 * presenter, which lets one claim run at a time. After a claim the rows and the bottom button are
 * read again from the source and a receipt opens. The dialog's result tells the opener whether
 * anything was claimed.
 */
using Pelso.Scene.Dialog.RewardGet;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The rewards of a hero's or a team's levels, taken a level at a time or all at once.</summary>
public sealed class LevelRewardDialog() : DialogBase<LevelRewardFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    DearnessCommon.Dialogs + "Dialog_LvReward.prefab")
{
    /// <summary>The arguments decide it.</summary>
    public override string TitleText => "";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<LevelRewardDialog, DialogResult>(args, token);

    /// <summary>Exactly one of the two is given.</summary>
    public sealed record DialogArgs(ClassModel? ClassModel, CharaModel? CharaModel) : IDialogArgs
    {
        /// <summary>
        /// Made once with the arguments, so the title, the presenter and the bottom button share
        /// one source. A hero takes precedence over a team.
        /// </summary>
        public ILevelSource Source { get; } = CharaModel != null ? new HeroLevel(CharaModel) : new TeamLevel(ClassModel!);
    }

    public sealed record DialogResult(bool IsGetReward) : IDialogResult;
}

public sealed class LevelRewardFacilitator : DialogFacilitatorBase<LevelRewardDialog.DialogArgs>
{
    LevelRewardPresenterMain _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UICommonDialog.Text("Btn_AllGet")).Tapping];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The title depends on the source, so it is set here and not by TitleText.
        dialogFrame.Title!.SetTitleText(Args.Source.RewardsTitle);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    /// <summary>
    /// Button 1 claims all that is due and the loop goes on listening without waiting for the
    /// claim; any other button ends the dialog.
    /// </summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 1) ButtonFlow.Start(_presenterMain.RewardAllGet);
        return new LevelRewardDialog.DialogResult(_presenterMain.IsGetReward);
    }

    /// <summary>
    /// The presenter is kept in a field because DialogMain needs its RewardAllGet and IsGetReward.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args.Source, UpdateRewardBtn);

    void UpdateRewardBtn() => CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(Args.Source.Rewards.Exists(static reward => reward.IsDue));
}

public sealed class LevelRewardPresenterMain(Roles roles, ILevelSource source, Action allRewardUpdate) : PresenterBase(roles)
{
    readonly LevelRewardViewMain _viewMain = roles.View<LevelRewardViewMain>();
    /// <summary>
    /// True from the start of a claim until the receipt and the new rows are done.
    /// </summary>
    bool _isBtnTap;

    public bool IsGetReward { get; private set; }

    public override Task Start(CancellationToken cancellationToken) => UpdateItems();

    /// <summary>The server pays by level, so each is named once.</summary>
    public Task RewardAllGet() => ItemRequest([.. source.Rewards.Where(static reward => reward.IsDue).DistinctBy(static reward => reward.Level)]);

    /// <summary>
    /// Runs at the start and after each successful claim. The bottom button is updated first, as it
    /// depends on the same rewards as the rows.
    /// </summary>
    Task UpdateItems()
    {
        allRewardUpdate();
        return _viewMain.SetUp(source.Rewards, reward => ItemRequest([reward]));
    }

    async Task ItemRequest(LevelReward[] rewards)
    {
        // A second tap during a claim is dropped, not queued. An empty claim, as when nothing is
        // due, never reaches the server.
        if (_isBtnTap || rewards.Length == 0) return;
        _isBtnTap = true;
        try
        {
            var result = await source.Claim(rewards, Token);
            // Set after the request has returned, so a claim that throws does not count as
            // received.
            IsGetReward = true;
            // The rows are refreshed while the receipt opens, so they don't wait for it to end.
            await Task.WhenAll(UpdateItems(), RewardGetDialog.Open(new(result.RewardInfoList, false, false, source.ReceiptTitle), Token));
        }
        finally
        {
            // Released on failure too, or one failed request would block all further claims in
            // this dialog.
            _isBtnTap = false;
        }
    }
}

public sealed class LevelRewardViewMain : ViewBase
{
    [Field] IconGrid _list = null!;

    public Task SetUp(List<LevelReward> rewards, Func<LevelReward, Task> buttonAct) =>
        _list.Show<LevelReward, LevelRewardItem>(rewards, (row, reward, token) => row.Init(reward, () => buttonAct(reward), token), keepsPlace: true);
}
