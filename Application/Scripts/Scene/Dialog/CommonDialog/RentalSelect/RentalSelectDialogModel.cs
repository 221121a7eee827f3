using Pelso.Engine.Drawing;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.RentalSelect;

/// <summary>The stones on offer. Their pictures are kept by path, since a stone's number is unique only among those of its lender.</summary>
public sealed class RentalSelectDialogModel(RentalSelectDialog.DialogArgs args) : ResourceModel
{
    public List<APIFriendChaostone.RentalChaostoneInfo> RentalChaostoneInfos { get; private set; } = [];

    /// <summary>Without the stones of cards that are in the deck; none under the guide.</summary>
    public List<APIFriendChaostone.FriendChaostoneInfo> FriendChaostoneInfos { get; private set; } = [];

    public bool IsSame(LentChaostoneInfo stone) => args.ExistsCardIds.Contains(stone.CardId);

    public override async Task Download(CancellationToken cancellationToken)
    {
        var offer = await APIFriendChaostone.Request(args.StoryBattleId, cancellationToken);
        (RentalChaostoneInfos, FriendChaostoneInfos) = (offer.RentalChaostoneInfoList, offer.FriendChaostoneInfoList.FindAll(stone => !args.IsTutorial && !IsSame(stone)));
        foreach (var stone in RentalChaostoneInfos.Concat<LentChaostoneInfo>(FriendChaostoneInfos))
            Resources.Add<Sprite>(new[] { stone.GetChaostone01Path(), stone.HonorModel1?.GetLogoHonorPath(), stone.HonorModel2?.GetLogoHonorPath() }.OfType<string>());
        await base.Download(cancellationToken);
    }
}
