using Pelso.Engine.Drawing;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;

/// <summary>Offers to follow the player whose stone was borrowed.</summary>
public sealed class FriendFollowDialog() : DialogBase<FriendFollowDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    "Application/Resource/UI/Scene/StoryBattle/Prefab/PrefabParts/Dialog/Dialog_Follow.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_Follow");

    /// <summary>Nothing is asked about a player who is no longer there.</summary>
    public static async Task Offer(long userId, CancellationToken cancellationToken)
    {
        if ((await APIFriendSearchUserId.Request(userId, cancellationToken)).FriendModel is { } lender)
            await DialogManager.Open<FriendFollowDialog>(new DialogArgs(lender), cancellationToken);
    }

    public sealed record DialogArgs(FriendModel Lender) : IDialogArgs;
}

public sealed class FriendFollowDialogFacilitator : DialogFacilitatorBase<FriendFollowDialog.DialogArgs>
{
    const int Follow = 1;

    protected override BotButton[] Buttons => [BotButton.No, BotButton.Yes];

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var button = await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        if (button == Follow) await APIFriendFollow.Request(Args.Lender.UserId, cancellationToken);
        return Answer(button);
    }

    protected override PresenterBase CreatePresenter() => new FriendFollowDialogPresenter(Roles, Args.Lender);
}

public sealed class FriendFollowDialogPresenter(Roles roles, FriendModel lender) : PresenterBase(roles)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var icon = await ResourceManager.Load<Sprite>(lender.RentalChaostoneInfo.GetChaostone01Path(), cancellationToken, Token);
        await Roles.View<FriendFollowDialogView>().PanelAgent.Set(lender, icon, cancellationToken);
    }
}

public sealed class FriendFollowDialogView : ViewBase
{
    [Field] FriendFollowDialogPanelAgent _panelAgent = null!;

    public FriendFollowDialogPanelAgent PanelAgent => _panelAgent;
}

/// <summary>A lender's profile beside the stone that they lend.</summary>
public sealed class FriendFollowDialogPanelAgent : Component
{
    [Field] ChaostoneIcon01View _chaostone = null!;
    [Field] LenderProfileView _profile = null!;

    public Task Set(FriendModel lender, Sprite? icon, CancellationToken cancellationToken)
    {
        var stone = lender.RentalChaostoneInfo;
        _chaostone.SetChaostoneType1WithoutSprite(stone.AttributeType);
        _chaostone.SetRank(stone.ChaostoneRank);
        _chaostone.ShowRank(true);
        _chaostone.SetChaostoneImg(icon);
        return _profile.Set(lender, cancellationToken);
    }
}
