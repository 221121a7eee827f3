using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>One of the player's stones, or an entry of a ranking, in full.</summary>
public sealed class ChaostoneDetailDialog() : DialogBase<ChaostoneDetailDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Dialog_ChaostoneDetail.prefab")
{
    public override string TitleText => "カオストーン詳細";

    /// <summary>The marks that the player has changed are sent from wherever it was opened: one that only seemed locked would be sold.</summary>
    public static async Task Open(ChaostoneModel stone, CancellationToken token)
    {
        var marks = await Open<ChaostoneDetailDialog, DialogResult>(new DialogArgs(stone), token);
        if (marks.IsFav != stone.IsFavorite) await APIChaostoneFavorite.Request(stone, marks.IsFav, token);
        if (marks.IsLock != stone.IsLock) await APIChaostoneLock.Request(stone, marks.IsLock, token);
    }

    public static Task Open(ChaostoneRankingModel entry, CancellationToken token) => DialogManager.Open<ChaostoneDetailDialog>(new DialogArgs(entry), token);

    public sealed class DialogArgs : IDialogArgs
    {
        public DialogArgs(ChaostoneModel chaostoneModel) => ChaostoneModel = chaostoneModel;
        public DialogArgs(ChaostoneRankingModel chaostoneRankingModel) => ChaostoneRankingModel = chaostoneRankingModel;

        public ChaostoneModel? ChaostoneModel { get; }
        public ChaostoneRankingModel? ChaostoneRankingModel { get; }
    }

    public sealed record DialogResult(bool IsFav, bool IsLock) : IDialogResult;
}

public sealed class ChaostoneDetailDialogFacilitator : ChaostoneDetailFacilitatorBase
{
    ChaostoneDetailDialogPresenterMain _presenterMain = null!;

    protected override DialogBotButton CloseButton => Roles.View<ChaostoneDetailDialogViewMain>().CloseButton;

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles);

    protected override IDialogResult Answer(int button) => _presenterMain.GetResult();
}
