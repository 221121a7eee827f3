using Pelso.Scene.Dearness;

namespace Pelso.Scene.Dialog.ChrList;

/// <summary>Picks a hero, one team to a page.</summary>
public sealed class ChrListDialog() : DialogBase<ChrListDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    DearnessCommon.Dialogs + "Dialog_ChrList.prefab")
{
    public override string TitleText => "キャラクター一覧";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ChrListDialog, DialogResult>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        /// <summary>The figures wear their own clothes, not their suits.</summary>
        public bool IsClothes { get; init; }
        public bool IsTutorial { get; init; }
        public bool IsLeader { get; init; }
        public long LeaderId { get; init; }
        public long SelectedCharaId { get; init; }
        public List<long> ExistsCharaIds { get; init; } = [];

        /// <summary>Those who cannot be chosen.</summary>
        public List<long> OverrideCharas { get; init; } = [];

        /// <summary>A leader can neither leave nor be moved to an empty slot.</summary>
        public bool Refuses(CharaModel hero) => IsLeader && hero.CharaId == SelectedCharaId || OverrideCharas.Contains(hero.CharaId)
            || SelectedCharaId == -1 && DomainModelManager.GetCharaModel(LeaderId)?.CharaGroupId == hero.CharaGroupId;
    }

    public sealed record DialogResult(CharaModel? CharaModel) : IDialogResult
    {
        public bool IsCancel => CharaModel == null;
    }
}
