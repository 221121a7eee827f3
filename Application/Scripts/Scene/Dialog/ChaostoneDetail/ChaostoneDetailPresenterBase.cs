using Pelso.Scene.Dialog.ResearchSkill;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>Fills the details of a stone, whoever's it is, and runs its pictures and lists.</summary>
public abstract class ChaostoneDetailPresenterBase(Roles roles, ChaostoneDetailViewBase view) : PresenterBase(roles)
{
    protected Task Show<TModel>(ChaostoneModelBase<TModel> stone, bool canMove) where TModel : ChaostoneModelBase<TModel>
    {
        var (picture, inherited) = (view.MovingPicture, stone.ResearchDeck.InheritanceChaostone);
        view.AnimationSwitchButton.Object.SetActive(canMove);
        Bind(view.AnimationSwitchButton.OnClickAsObservable(), SwitchAnimation);
        Bind(view.OnClickEnlargeCardButton, () => view.EnlargeChaostoneView.SetChaostoneModel(stone, picture.IsPlayAnimation, Token),
            DialogButtonSEType.Confirm);
        Bind(view.ResearchInfo.OnClickChaostoneIcon,
            () => ResearchSkillDialog.Open([inherited.ResearchPartSkillModel1, inherited.ResearchPartSkillModel2], Token), DialogButtonSEType.Confirm);
        return Task.WhenAll(
        [
            view.SetChaostone(stone, Token), view.ResearchInfo.SetResearchInfo(stone.ResearchDeck, Token), canMove ? SwitchAnimation() : Task.CompletedTask,
            .. stone.AcquiredChaoskillList.Select(CreateChaoskillPanel),
            .. stone.GetAllResearchPartSkillModelCollection().OfType<ResearchPartSkillModel>().Select(CreateResearchPartSkillPanel),
        ]);

        async Task SwitchAnimation()
        {
            if (picture.IsPlayAnimation) picture.StopAnimation();
            else await picture.PlayAnimation(stone.GetChaostone08Path(), Token);
        }
    }

    Task CreateChaoskillPanel(IChaoskillWithLevel skill)
    {
        var panel = view.CreateChaoskillPanel03();
        PopUpDialogChaoskillDetail.SetUp(panel, skill, view.PopupSkillLink, Token);
        return panel.SetChaoskill(skill, Token);
    }

    Task CreateResearchPartSkillPanel(ResearchPartSkillModel skill)
    {
        var panel = view.CreateResearchSkillPanel03();
        PopUpDialogResearchSkillDetail.SetUp(panel, skill, view.PopupSkillLink, Token);
        return panel.SetResearchSkill(skill, Token);
    }
}
