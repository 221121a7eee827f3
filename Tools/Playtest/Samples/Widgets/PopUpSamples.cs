/*
 * Holds a finger on a widget until its pop-up opens. PopUpSample.Lay places the prefab and lets
 * the subclass's Wire bind the pop-up to it and fill it with the same data; Pose presses the
 * middle of the widget and waits for the dialog. Subclasses differ only in prefab, dialog and
 * data.
 */
using static Pelso.Playtest.Samples.Specimens;

namespace Pelso.Playtest.Samples;

/// <summary>Something that has a pop-up, with a finger held on it.</summary>
abstract class PopUpSample<TDialog, THeld>(string path) : PartSample where TDialog : IDialog where THeld : Component
{
    /// <summary>
    /// Set by Lay and read by Pose, so Lay must have run first.
    /// </summary>
    THeld _held = null!;

    /// <summary>
    /// The sample stands for the pop-up, not for the widget that is held.
    /// </summary>
    public override Type Shows => typeof(TDialog);

    /// <summary>
    /// Asks for the card anew on each read; a subclass therefore takes its skill or effect once and
    /// uses that for both the pop-up and the panel.
    /// </summary>
    protected static CardModel Supporter => Card(CCardRarity.SSR, level: 50, evolution: 2);

    protected abstract Task Wire(THeld held, Transform anchor);

    protected override async Task Lay()
    {
        _held = await Place<THeld>($"{Prefabs}{path}.prefab", 0, -170);
        // The widget's parent serves as anchor, so the widget must have one.
        await Wire(_held, _held.Transform.Parent!);
    }

    public override async Task Pose(Walk walk)
    {
        await walk.Until(() => walk.Reachable().Count > 0, "reach what is held");
        // The watch is set up before the press, so an opening cannot be missed.
        var seen = walk.Until(Walk.IsOpen<TDialog>, "see the pop-up");
        var lifted = Frames.Delay(3, Token);
        // Not awaited, since it ends only when the finger is lifted; the pose waits for the pop-up
        // instead, and may end while the finger is still down.
        walk.Driver.HoldUntil(Engine.Platform.Driver.Middle(_held.Object), () => lifted.IsCompleted).Forget();
        await seen;
    }
}

sealed class PopUpDialogItemDetailSample() : PopUpSample<PopUpDialogItemDetail, IconItemView>("Icon/Icon_Item")
{
    protected override Task Wire(IconItemView held, Transform anchor)
    {
        var reward = Reward(CCommonRewardType.DiamondFree, 300);
        PopUpDialogItemDetail.SetUp(held, reward, anchor, Token);
        return held.SetItemIcon(reward, Token);
    }
}

sealed class PopUpDialogChaoskillDetailSample() : PopUpSample<PopUpDialogChaoskillDetail, ChaoskillPanel03View>("SkillPanel/Panel03_Chaoskill")
{
    protected override Task Wire(ChaoskillPanel03View held, Transform anchor)
    {
        var skill = Supporter.GetChaoskillListInSupportEp()[0];
        PopUpDialogChaoskillDetail.SetUp(held, skill, anchor, Token);
        return held.SetChaoskill(skill, Token);
    }
}

sealed class PopUpDialogResearchSkillDetailSample() : PopUpSample<PopUpDialogResearchSkillDetail, ResearchSkillPanel03View>("SkillPanel/Panel03_ResearchSkill")
{
    protected override Task Wire(ResearchSkillPanel03View held, Transform anchor)
    {
        var skill = DomainModelManager.GetAllResearchPartSkillModelCollection()[2];
        PopUpDialogResearchSkillDetail.SetUp(held, skill, anchor, Token);
        return held.SetResearchSkill(skill, Token);
    }
}

sealed class PopUpDialogSupportSkillDetailSample() : PopUpSample<PopUpDialogSupportSkillDetail, SupportEffectPanel03View>("SkillPanel/Panel03_SupportEffect")
{
    protected override Task Wire(SupportEffectPanel03View held, Transform anchor)
    {
        var effect = Supporter.GetCurrentSupportEffectInfoList()[0];
        PopUpDialogSupportSkillDetail.SetUp(held, effect, anchor, Token);
        // Filling this panel is synchronous, so a completed task is returned.
        held.SetSupportEffectInfo(effect);
        return Task.CompletedTask;
    }
}

sealed class PopUpDialogInitialBondDetailSample() : PopUpSample<PopUpDialogInitialBondDetail, SupportEffectPanel03View>("SkillPanel/Panel03_SupportEffect")
{
    protected override Task Wire(SupportEffectPanel03View held, Transform anchor)
    {
        var bond = Supporter.GetBondStartDashInfo();
        PopUpDialogInitialBondDetail.SetUp(held, bond, anchor, Token);
        // The rarity comes from the bond itself, which keeps the panel in step with the pop-up.
        held.SetBondStartDash(bond, bond.Rarity);
        return Task.CompletedTask;
    }
}
