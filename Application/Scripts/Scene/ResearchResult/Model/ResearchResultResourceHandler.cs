/*
 * Loads the result's pictures together with the templates of its repeated widgets, and makes
 * copies of those widgets on demand. The Create methods look a template up by the path that the
 * constructor has added, so they are for use after loading, and a new widget needs its path in
 * that list as well.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchResult;

/// <summary>The result's pictures, and the widgets that its pages repeat.</summary>
public sealed class ResearchResultResourceHandler : ResourceSet
{
    const string Prefabs = "Application/Resource/UI/Common/Prefab/";
    const string ChaostoneIcon = Prefabs + "Icon/Icon_Chaostone.prefab", IconItem = Prefabs + "Icon/Icon_Item.prefab";
    const string ChaoskillPanel = Prefabs + "SkillPanel/Panel03_Chaoskill.prefab", ResearchSkillPanel = Prefabs + "SkillPanel/Panel03_ResearchSkill.prefab";

    public ResearchResultResourceHandler() => Add<Template>([ChaostoneIcon, ChaoskillPanel, ResearchSkillPanel, IconItem]);

    /// <summary>
    /// Only notes the path; loaded receives the sprite when the whole set is loaded.
    /// </summary>
    public void AddSpritePath(string path, Action<Sprite> loaded) => Add(path, loaded);

    public ChaostoneIcon01View CreateChastoneIconView(Transform parent) => Create<ChaostoneIcon01View>(ChaostoneIcon, parent);
    public ChaoskillPanel03View CreateChaoskillPanelView(Transform parent) => Create<ChaoskillPanel03View>(ChaoskillPanel, parent);
    public ResearchSkillPanel03View CreateResearchSillPanelView(Transform parent) => Create<ResearchSkillPanel03View>(ResearchSkillPanel, parent);
    public IconItemView CreateIconItemView(Transform parent) => Create<IconItemView>(IconItem, parent);
}
