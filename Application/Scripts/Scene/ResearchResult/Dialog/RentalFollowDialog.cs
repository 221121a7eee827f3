using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.ResearchResult;

/// <summary>Offers to follow the player whose card was borrowed.</summary>
public sealed class RentalFollowDialog() : DialogBase<RentalFollowDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    "Application/Resource/UI/Scene/ResearchResult/Prefab/PrefabParts/Dialog/Dialog_Follow_Card.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_Follow");

    /// <summary>Nothing is asked about a player who is no longer there.</summary>
    public static async Task Offer(long rentalUserId, CancellationToken cancellationToken, bool isAutoClose = false)
    {
        if ((await APIFriendSearchUserId.Request(rentalUserId, cancellationToken)).FriendModel is { } owner)
            await DialogManager.Open<RentalFollowDialog>(new DialogArgs(owner, isAutoClose), cancellationToken);
    }

    /// <param name="IsAutoClose">declines by itself after a second</param>
    public sealed record DialogArgs(FriendModel Owner, bool IsAutoClose) : IDialogArgs;
}

public sealed class RentalFollowDialogFacilitator : DialogFacilitatorBase<RentalFollowDialog.DialogArgs>
{
    const int Follow = 1;
    const double AutoCloseSeconds = 1;

    protected override BotButton[] Buttons => [BotButton.No, BotButton.Yes];

    protected override PresenterBase CreatePresenter() => new RentalFollowDialogPresenter(Roles, Args.Owner);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var tap = CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        if (Args.IsAutoClose && await Task.WhenAny(tap, Frames.Delay(AutoCloseSeconds, cancellationToken)) != tap)
            CurrentFrame.BotButtonSet.BotButton1!.Press();
        var button = await tap;
        if (button == Follow) await APIFriendFollow.Request(Args.Owner.UserId, cancellationToken);
        return Answer(button);
    }
}

public sealed class RentalFollowDialogPresenter(Roles roles, FriendModel owner) : PresenterBase(roles)
{
    public override Task Prepare(CancellationToken cancellationToken) => Roles.View<RentalFollowDialogView>().Set(owner, cancellationToken);
}

public sealed class RentalFollowDialogView : ViewBase
{
    [Field] RentalFollowDialogPanelAgent _panelAgent = null!;

    public Task Set(FriendModel owner, CancellationToken cancellationToken) => _panelAgent.Set(owner, cancellationToken);
}

/// <summary>The lender's profile beside the card that leads it.</summary>
public sealed class RentalFollowDialogPanelAgent : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] LenderProfileView _lender = null!;

    public async Task Set(FriendModel owner, CancellationToken cancellationToken)
    {
        _cardIcon.SetCardImg(await ResourceManager.Load<Sprite>(owner.LeaderCardInfo.GetCard01Path(), cancellationToken, Object.Token));
        _cardIcon.SetCardIconNo01WithoutSprite(owner.LeaderCardInfo);
        await _lender.Set(owner, cancellationToken);
    }
}
