namespace Pelso.Scene.Dialog.ChrList;

/// <summary>Picks a hero, one team to a page.</summary>
public sealed class ChrListDialog() : DialogBase<ChrListDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_ChrList.prefab")
{
    public override string TitleText => "キャラクター一覧";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ChrListDialog, DialogResult>(args, token);

    public sealed class DialogArgs(bool isClothes) : IDialogArgs
    {
        /// <summary>The figures wear their own clothes, not their suits.</summary>
        public bool IsClothes => isClothes;
        public bool IsTutorial { get; init; }
        public bool IsLeader { get; init; }
        public long LeaderId { get; init; }

        /// <summary>-1 for an empty slot, into which the leader may not move.</summary>
        public long SelectedCharaId { get; init; }
        public List<long> ExistsCharaIds { get; init; } = [];

        /// <summary>Those who cannot be chosen.</summary>
        public List<long> OverrideCharas { get; init; } = [];
    }

    public sealed record DialogResult(CharaModel? CharaModel) : IDialogResult
    {
        public bool IsCancel => CharaModel == null;
    }
}
