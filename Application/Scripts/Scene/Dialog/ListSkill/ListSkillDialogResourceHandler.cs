/*
 * Gathers the paths of what the skill list needs, then hands out the loaded pictures and makes
 * rows. The constructor adds the prefabs, and the model adds pictures through CreateCard and
 * CreateIconFrame before it loads the set. Afterwards the view looks the pictures up by the same
 * paths and makes its rows under the parent it passes in.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.ListSkill;

/// <summary>The list's pictures, and its kinds of rows.</summary>
public sealed class ListSkillDialogResourceHandler : ResourceSet
{
    const string Prefabs = "Application/Resource/UI/Common/Prefab/";
    const string PanelCategory = Prefabs + "Dialog/List/Panel_Category.prefab", PanelSupport = Prefabs + "SkillPanel/Panel_SupportCard.prefab";
    const string PanelSkill = Prefabs + "SkillPanel/Panel02_Chaoskill.prefab", PanelResearchSkill = Prefabs + "SkillPanel/Panel02_ResearchSkill.prefab";
    const string PanelSupportEffect = Prefabs + "SkillPanel/Panel02_SupportEffect.prefab";

    /// <summary>
    /// The prefabs of all five kinds of rows are added whatever the deck holds, so a tab opened
    /// later can make its rows without waiting.
    /// </summary>
    public ListSkillDialogResourceHandler() => Add<Template>([PanelCategory, PanelSupport, PanelSkill, PanelResearchSkill, PanelSupportEffect]);

    /// <summary>
    /// Makes no card: it adds the picture's path to the set, and so must be called before the load.
    /// </summary>
    public void CreateCard(ResearchDeckEditCardModel card) => Add<Sprite>(card.Card01Path);
    public void CreateIconFrame(ChaoskillModel skill) => Add<Sprite>([skill.GetChaoskillIconPath(), skill.GetChaoskillIconFramePath()]);
    public void CreateIconFrame(ResearchPartSkillModel skill) => Add<Sprite>([skill.GetResearchPartSkillIconPath(), skill.GetResearchPartSkillFramePath()]);

    /// <summary>
    /// Must use the same path as CreateCard, or the picture that was loaded isn't the one looked
    /// up.
    /// </summary>
    public Sprite? GetCard(ResearchDeckEditCardModel card) => Get<Sprite>(card.Card01Path);

    /// <summary>
    /// Either picture may be null. Both paths must match those that CreateIconFrame adds for the
    /// same skill.
    /// </summary>
    public (Sprite? Icon, Sprite? Frame) GetChaoskillIconFrame(ChaoskillModel skill) =>
        (Get<Sprite>(skill.GetChaoskillIconPath()), Get<Sprite>(skill.GetChaoskillIconFramePath()));

    public (Sprite? Icon, Sprite? Frame) GetResearchPartSkillIconFrame(ResearchPartSkillModel skill) =>
        (Get<Sprite>(skill.GetResearchPartSkillIconPath()), Get<Sprite>(skill.GetResearchPartSkillFramePath()));

    public ListSkillDialogCategory GetListSkillDialogCategory(Transform list) => Create<ListSkillDialogCategory>(PanelCategory, list);
    public SupportCardView GetSupportCardView(Transform list) => Create<SupportCardView>(PanelSupport, list);
    public ChaoskillPanel02View GetPanel02View(Transform list) => Create<ChaoskillPanel02View>(PanelSkill, list);
    public ResearchSkillPanel02View GetResearchSkillPanel02View(Transform list) => Create<ResearchSkillPanel02View>(PanelResearchSkill, list);
    public SupportEffectPanel02View GetSupportEffectPanel02View(Transform list) => Create<SupportEffectPanel02View>(PanelSupportEffect, list);
}
