using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>The link skills of a deck, and on a second tab those of its chaos skills that fire for certain.</summary>
public sealed class BattleLinkSkillDialog()
    : DialogBase<BattleLinkSkillDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
        "Application/Resource/UI/Common/Prefab/Dialog/Dialog_LinkSkill.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("SkillCheck");
    public override DialogButtonType TopButtonType => DialogButtonType.Double;

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<BattleLinkSkillDialog>(args, token);

    /// <param name="ChaostoneModels">the slots, blank ones too</param>
    /// <param name="ClassEventModel">marks the skills that it raises</param>
    public sealed record DialogArgs(IReadOnlyList<BattleLinkSkillModel> BattleLinkSkillModels, IReadOnlyList<BattleDeckChaostone> ChaostoneModels,
        int EffectiveAttribute = BattleCommon.NoAttribute, ClassEventModel? ClassEventModel = null) : IDialogArgs;
}

public sealed class BattleLinkSkillDialogFacilitator : DialogFacilitatorBase<BattleLinkSkillDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels([new BattleLinkSkillDialogModelControl(Args)]);
        return base.Download(cancellationToken);
    }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        var (view, model, tabs) = (Roles.View<BattleLinkSkillDialogView>(), Roles.Model<BattleLinkSkillDialogModelControl>(), dialogFrame.TopButtonSet!);
        view.SetLinkSkillData(model.LinkSkills);
        view.SetChaoSkillData(model.ChaoSkills);
        view.SwitchTab(BattleLinkSkillDialogView.DisplayType.LinkSkill);
        tabs.SetButtonTexts(StringCategory.UICommon.Text("LinkSkill"), StringCategory.UICommon.Text("Chaoskill"));
        tabs.SetSelectedIndex(0);
        foreach (var (index, tab) in tabs.GetDialogButtons().Index())
            tab.OnClickButton.Subscribe(_ =>
            {
                SoundManager.PlaySeTabClick();
                tabs.SetSelectedIndex(index);
                view.SwitchTab((BattleLinkSkillDialogView.DisplayType)index);
            }).RegisterTo(Roles.Token);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}
