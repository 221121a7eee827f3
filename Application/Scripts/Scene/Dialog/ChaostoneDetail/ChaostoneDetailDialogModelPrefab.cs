/*
 * Makes instances of the skill panels and the enlarged picture from their prefabs. The constructor
 * registers the paths with Resources, and each Create method puts a new instance under the given
 * parent, which the caller then fills.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>The panels of a stone's two lists, and its enlarged picture.</summary>
public sealed class ChaostoneDetailDialogModelPrefab : ResourceModel
{
    const string ChaoskillPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel03_Chaoskill.prefab";
    const string ResearchSkillPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel03_ResearchSkill.prefab";
    const string EnlargeChaostonePath = "Application/Resource/UI/Common/Prefab/ChaostoneDetail/EnlargeChaostoneCard.prefab";

    /// <summary>
    /// The Create methods ask Resources for these same paths, so a new prefab needs an entry here
    /// as well as its method.
    /// </summary>
    public ChaostoneDetailDialogModelPrefab() => Resources.Add<Template>([ChaoskillPath, ResearchSkillPath, EnlargeChaostonePath]);

    public ChaoskillPanel03View CreateChaoskillPanel03(Transform parent) => Resources.Create<ChaoskillPanel03View>(ChaoskillPath, parent);
    public ResearchSkillPanel03View CreateResearchSkillPanel03(Transform parent) => Resources.Create<ResearchSkillPanel03View>(ResearchSkillPath, parent);
    public EnlargeChaostoneView CreateEnlargeChaostone(Transform parent) => Resources.Create<EnlargeChaostoneView>(EnlargeChaostonePath, parent);
}
