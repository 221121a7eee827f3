using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>The link skills of a deck, and on a second tab those of its chaos skills that fire for certain.</summary>
public class BattleLinkSkillDialog(string bodyPath) : DialogBase<BattleLinkSkillDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single, bodyPath)
{
    public BattleLinkSkillDialog() : this("Application/Resource/UI/Common/Prefab/Dialog/Dialog_LinkSkill.prefab") { }

    public override string TitleText => StringCategory.UICommonDialog.Text("SkillCheck");
    public override DialogButtonType TopButtonType => DialogButtonType.Double;

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<BattleLinkSkillDialog>(args, token);

    /// <param name="ChaostoneModels">the slots, blank ones too</param>
    public record DialogArgs(IReadOnlyList<BattleLinkSkillModel> BattleLinkSkillModels, IReadOnlyList<BattleDeckChaostone> ChaostoneModels,
        int EffectiveAttribute = BattleCommon.NoAttribute) : IDialogArgs;
}
