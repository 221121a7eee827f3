/*
 * Registers the templates that card details are built from, and creates typed views of them under
 * a parent chosen by the caller. CardDetailPresenterBase asks for rows again at each redraw, but
 * for the enlarged picture just once. The class stays open to inheritance because the friend card
 * dialog derives its own model type from it.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>The rows of a card's three lists, and its enlarged picture.</summary>
public class CardDetailDialogModelPrefab : ResourceModel
{
    const string SupportEffectPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel03_SupportEffect.prefab";
    const string ChaoskillPath = "Application/Resource/UI/Common/Prefab/SkillPanel/Panel03_Chaoskill.prefab";
    const string EpisodePath = "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Panel_EpTitle.prefab";
    const string EpisodeHeaderPath = "Application/Resource/UI/Common/Prefab/CardDetail/Dialog/Panel_EpHeader.prefab";
    const string EnlargeCardPath = "Application/Resource/UI/Common/Prefab/CardDetail/EnlargeCard.prefab";

    /// <summary>
    /// A path has to stand in this list before its Create method can find the template, so a new
    /// kind of row needs both.
    /// </summary>
    public CardDetailDialogModelPrefab() => Resources.Add<Template>([SupportEffectPath, ChaoskillPath, EpisodePath, EpisodeHeaderPath, EnlargeCardPath]);

    public SupportEffectPanel03View CreateSupportEffect(Transform parent) => Resources.Create<SupportEffectPanel03View>(SupportEffectPath, parent);
    public ChaoskillPanel03View CreateChaoskill(Transform parent) => Resources.Create<ChaoskillPanel03View>(ChaoskillPath, parent);
    public EpisodeTitleView CreateEpisode(Transform parent) => Resources.Create<EpisodeTitleView>(EpisodePath, parent);
    public EpisodeHeaderView CreateEpisodeHeader(Transform parent) => Resources.Create<EpisodeHeaderView>(EpisodeHeaderPath, parent);
    public EnlargeCardView CreateEnlargeCardView(Transform parent) => Resources.Create<EnlargeCardView>(EnlargeCardPath, parent);
}
