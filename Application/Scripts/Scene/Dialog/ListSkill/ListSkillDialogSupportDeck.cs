using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.Scene.Dialog.ListSkill.ListSkillDialogDefines;

namespace Pelso.Scene.Dialog.ListSkill;

/// <summary>Every skill that a deck brings into a run, on a tab for each kind.</summary>
public sealed class ListSkillDialogSupportDeck() : DialogBase<LListSkillDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_ListSkill.prefab")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_EffectNotice");
    public override DialogButtonType TopButtonType => DialogButtonType.Triple;

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<ListSkillDialogSupportDeck>(args, token);

    public sealed record DialogArgs(TabType DefaultTabType) : IDialogArgs
    {
        /// <summary>Without one there is no tab for its skills.</summary>
        public ChaostoneModel? ChaostoneModel { get; init; }

        public required List<ResearchDeckEditCardModel> CardModels { get; init; }
        public required ResearchDeckEditCardModel MainCard { get; init; }
    }
}
