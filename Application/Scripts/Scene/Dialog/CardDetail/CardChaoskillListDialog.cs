namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>The chaos skills that one episode can give.</summary>
public sealed class CardChaoskillListDialog() : DialogBase<CardChaoskillListDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Dialog_Chaoskill.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("DialogTitle_Chaoskill");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<CardChaoskillListDialog>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        public required List<IChaoskillWithLevel> ChaoskillWithLevels { get; init; }
        /// <summary>Every skill is shown at <see cref="Level"/> in place of its own.</summary>
        public bool IsGashaDetail { get; init; }
        public int Level { get; init; } = 1;
    }
}

public sealed class CardChaoskillListDialogFacilitator : PanelListFacilitatorBase<CardChaoskillListDialog.DialogArgs>
{
    protected override Task Fill(PanelListView view, CancellationToken token) => Task.WhenAll(Args.ChaoskillWithLevels.ConvertAll(skill =>
        view.Add<ChaoskillPanel01View>()
            .SetChaoskillData(skill.ChaoskillModel.GetChaoskillInfoWithLevel(Args.IsGashaDetail ? Args.Level : skill.ChaoskillLv), token)));
}
