using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;
using static Pelso.SystemManager.HttpRequest.User.APIFriendCard;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

/// <summary>Borrows another player's card for the last place of a run's deck.</summary>
public sealed class RentalSupportSelectDialog() : DialogBase<RentalSupportSelectDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Scene/ResearchDeck/Prefab/Dialog/Dialog_RentalSupportSelect.prefab")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_SupportRental");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RentalSupportSelectDialog, DialogResult>(args, token);

    public sealed record DialogArgs : IDialogArgs
    {
        /// <summary>Who is in the deck already, and is not offered.</summary>
        public List<long> SelfCharaGroupId { get; init; } = [];

        public long ClassEventId { get; set; } = -1;
    }

    public sealed record DialogResult(DialogCloseType DialogCloseType, FriendCardInfo? FriendCardInfo = null) : IDialogResult;
}
