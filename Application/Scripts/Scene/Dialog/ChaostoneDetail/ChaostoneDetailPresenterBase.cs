/*
 * Drives the details of a stone. Prepare picks the first tab and binds the taps; Start fills the
 * view, builds both skill lists and then sets the moving picture going if there is one. A stone
 * and a ranking entry take the same path, which branches only where the view needs the concrete
 * model. The view comes from the derived class and the data from the info model, which must be
 * filled before Start.
 */
using Pelso.Scene.Dialog.ResearchSkill;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>Fills the details of a stone, whoever's it is, and runs its pictures and lists.</summary>
public abstract class ChaostoneDetailPresenterBase(Roles roles, ChaostoneDetailViewBase view) : PresenterBase(roles)
{
    readonly ChaostoneDetailDialogModelPrefab _modelPrefab = roles.Model<ChaostoneDetailDialogModelPrefab>();
    readonly ChaostoneDetailDialogModelChaostoneInfo _modelChaostoneInfo = roles.Model<ChaostoneDetailDialogModelChaostoneInfo>();
    /// <summary>
    /// Made at the first enlargement and reused after that, so repeated taps do not pile up copies.
    /// </summary>
    EnlargeChaostoneView? _enlargeChaostoneView;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        view.ViewTab.ChangeTabType(ChaostoneDetailDialogViewTab.TabType.Chaoskill);
        Bind(view.ViewResearchInfo.OnClickChaostoneIcon, OpenInheritedSkills, DialogButtonSEType.Confirm);
        // The still picture and the moving one have a button each; merged, both lead to the same
        // enlargement.
        Bind(view.OnClickEnlargeCardButton.Merge(view.OnClickEnlargeAnimationCardButton), Enlarge, DialogButtonSEType.Confirm);
        Bind(view.OnClickAnimationSwitchButton, SwitchAnimation);
        return Task.CompletedTask;
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        var info = _modelChaostoneInfo;
        view.ShowAnimationSwitch(info.HasChaostoneMovie);
        // The details, the deck and both lists load side by side, so this takes as long as the
        // slowest of them, and a failure in one surfaces here.
        await Task.WhenAll(
            info.ChaostoneModel is { } stone ? view.SetChaostoneModel(stone, Token) : view.SetChaostoneRankingModel(info.ChaostoneRankingModel!, Token),
            view.ViewResearchInfo.SetResearchInfo(info.GetResearchDeckInfo(), Token), CreateChaoskillPanels(), CreateResearchPartSkillPanels());
        // Not awaited, so Start ends without waiting for the movie.
        if (info.HasChaostoneMovie) ComeAlive().Forget("stone");
    }

    /// <summary>The model takes longer than a dialog may, so it is fetched when the dialog is on its way in.</summary>
    async Task ComeAlive()
    {
        await Frames.Delay(.1, Token);
        await SwitchAnimation();
    }

    /// <summary>
    /// The panels are created while the skills are enumerated, so they keep the order of the list
    /// however long each one's loading takes.
    /// </summary>
    Task CreateChaoskillPanels() => Task.WhenAll(_modelChaostoneInfo.GetAcquiredChaoskillInfoList().Select(skill =>
    {
        var panel = _modelPrefab.CreateChaoskillPanel03(view.ViewChaoskillList.ContentParent);
        PopUpDialogChaoskillDetail.SetUp(panel, skill, view.PopupSkillLink, Token);
        panel.SetSkillDetail(skill.GetSkillDetail());
        return panel.SetChaoskill(skill, Token);
    }));

    Task CreateResearchPartSkillPanels() => Task.WhenAll(_modelChaostoneInfo.GetResearchPartSkillModelCollection().Select(skill =>
    {
        var panel = _modelPrefab.CreateResearchSkillPanel03(view.ViewResearchPartSkillList.ContentParent);
        PopUpDialogResearchSkillDetail.SetUp(panel, skill, view.PopupSkillLink, Token);
        panel.SetSkillDetail(skill.SkillDetail);
        return panel.SetResearchSkill(skill, Token);
    }));

    Task OpenInheritedSkills()
    {
        var inherited = _modelChaostoneInfo.GetResearchDeckInfo().InheritanceChaostone;
        // Both slots are passed on as they are; empty ones are not filtered out here as they are
        // for the skill list.
        return ResearchSkillDialog.Open([inherited.ResearchPartSkillModel1, inherited.ResearchPartSkillModel2], Token);
    }

    Task Enlarge()
    {
        // Whether the picture is moving is read at the tap, so the enlarged one moves only if the
        // small one does at that moment.
        var (enlarged, isAnimation) = (_enlargeChaostoneView ??= _modelPrefab.CreateEnlargeChaostone(view.Transform), view.MovingPicture.IsPlayAnimation);
        return _modelChaostoneInfo.ChaostoneModel is { } stone
            ? enlarged.SetChaostoneModel(stone, isAnimation, Token)
            : enlarged.SetChaostoneRankingModel(_modelChaostoneInfo.ChaostoneRankingModel!, isAnimation, Token);
    }

    async Task SwitchAnimation()
    {
        // A toggle: the same call stops a running picture and starts a still one, so callers need
        // not know its state.
        if (view.MovingPicture.IsPlayAnimation) view.MovingPicture.StopAnimation();
        else await view.MovingPicture.PlayAnimation(_modelChaostoneInfo.GetChaostone08Path(), Token, _modelChaostoneInfo.AttributeType);
    }
}
