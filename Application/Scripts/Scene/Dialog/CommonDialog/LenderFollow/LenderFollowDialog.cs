/*
 * Looks up a lender, asks whether to follow them, and sends the follow request on a yes. Offer
 * opens the concrete dialog, the facilitator waits for the answer, and the presenter passes the
 * lender through the view to a panel agent. A subclass of the agent fills in what was lent.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.LenderFollow;

/// <summary>Offers to follow the player who has lent a card or a stone.</summary>
public abstract class LenderFollowDialog<TDialog>(string bodyPath)
    : DialogBase<LenderFollowDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double, bodyPath) where TDialog : LenderFollowDialog<TDialog>, new()
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_Follow");

    /// <summary>Nothing is asked about a player who is no longer there.</summary>
    /// <param name="isAutoClose">declines by itself after a second</param>
    public static async Task Offer(long lenderId, CancellationToken cancellationToken, bool isAutoClose = false)
    {
        // A search that finds nobody gives null, and the method then ends without opening a
        // dialog.
        if ((await APIFriendSearchUserId.Request(lenderId, cancellationToken)).FriendModel is { } lender)
            await DialogManager.Open<TDialog>(new LenderFollowDialogArgs(lender, isAutoClose), cancellationToken);
    }
}

public sealed record LenderFollowDialogArgs(FriendModel Lender, bool IsAutoClose) : IDialogArgs;

public sealed class LenderFollowDialogFacilitator : DialogFacilitatorBase<LenderFollowDialogArgs>
{
    /// <summary>
    /// The place of Yes in Buttons; the two must change together.
    /// </summary>
    const int Follow = 1;
    const double AutoCloseSeconds = 1;

    protected override BotButton[] Buttons => [BotButton.No, BotButton.Yes];

    protected override PresenterBase CreatePresenter() => new LenderFollowDialogPresenter(Roles, Args.Lender);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var tap = CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        // When the delay ends before a tap, the first button, No, is pressed in code. The same tap
        // task then completes with it, so both ways go on through one path below.
        if (Args.IsAutoClose && await Task.WhenAny(tap, Frames.Delay(AutoCloseSeconds, cancellationToken)) != tap)
            CurrentFrame.BotButtonSet.BotButton1!.Press();
        var button = await tap;
        // The request is awaited before the answer, so the dialog does not finish until the follow
        // has been sent.
        if (button == Follow) await APIFriendFollow.Request(Args.Lender.UserId, cancellationToken);
        return Answer(button);
    }
}

public sealed class LenderFollowDialogPresenter(Roles roles, FriendModel lender) : PresenterBase(roles)
{
    public override Task Prepare(CancellationToken cancellationToken) => Roles.View<LenderFollowDialogView>().Set(lender, cancellationToken);
}

public sealed class LenderFollowDialogView : ViewBase
{
    [Field] LenderFollowDialogPanelAgent _panelAgent = null!;

    public Task Set(FriendModel lender, CancellationToken cancellationToken) => _panelAgent.Set(lender, cancellationToken);
}

/// <summary>A lender's profile beside what they lend.</summary>
public abstract class LenderFollowDialogPanelAgent : Component
{
    [Field] LenderProfileView _profile = null!;

    /// <summary>
    /// Loan and profile load side by side, and Prepare is done only when both are.
    /// </summary>
    public Task Set(FriendModel lender, CancellationToken cancellationToken) =>
        Task.WhenAll(SetLoan(lender, cancellationToken), _profile.Set(lender, cancellationToken));

    protected abstract Task SetLoan(FriendModel lender, CancellationToken cancellationToken);
}
