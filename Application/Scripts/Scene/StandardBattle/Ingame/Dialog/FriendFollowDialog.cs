using Pelso.Engine.Drawing;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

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

    public override async Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        await base.OnCreate(dialogBody, cancellationToken);
        await Roles.View<FriendFollowDialogView>().Set(Args.Lender, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var button = await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken);
        if (button == Follow) await APIFriendFollow.Request(Args.Lender.UserId, cancellationToken);
        return Answer(button);
    }
}

public sealed class FriendFollowDialogView : ViewBase
{
    [Field] ChaostoneIcon01View _chaostone = null!;
    [Field] LenderProfileView _panelAgent = null!;

    public async Task Set(FriendModel lender, CancellationToken cancellationToken)
    {
        var stone = lender.RentalChaostoneInfo;
        _chaostone.SetChaostoneType1WithoutSprite(stone.AttributeType);
        _chaostone.SetRank(stone.ChaostoneRank);
        _chaostone.ShowRank(true);
        _chaostone.SetChaostoneImg(await ResourceManager.Load<Sprite>(stone.GetChaostone01Path(), cancellationToken, Object.Token));
        await _panelAgent.Set(lender, cancellationToken);
    }
}
