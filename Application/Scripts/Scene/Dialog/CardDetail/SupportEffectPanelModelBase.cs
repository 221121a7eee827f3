/*
 * Gives dialog models that derive from it a way to create support effect panels, by fixing the
 * prefab path for PanelModelBase.
 */
namespace Pelso.Scene.Dialog.CardDetail;

public abstract class SupportEffectPanelModelBase() : PanelModelBase<SupportEffectPanel01View>(SupportEffectPanel01PrefabPath)
{
    const string SupportEffectPanel01PrefabPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel01_SupportEffect.prefab";

    public SupportEffectPanel01View CreateSupportEffectPanel01View(Transform parent) => CreatePanel(parent);
}
