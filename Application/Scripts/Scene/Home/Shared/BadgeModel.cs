namespace Pelso.Scene.Home;

/// <summary>Which of the buttons that home screen and side menu have in common wear a badge.</summary>
public abstract class BadgeModel : ModelBase
{
    public bool NeedStoryBadge => DomainModelManager.GetAllStoryMainParagraphModelCollection().ExistsNewParagraphModel();
    public bool NeedResearchRestartBadge => DomainModelManager.IsCreatedResearchModel;

    public bool NeedDearnessBadge =>
        DomainModelManager.GetAllDearnessRewardCharaModelCollection().Exists(static reward => reward.IsOpen && !reward.IsReceived) ||
        DomainModelManager.GetAllDearnessRewardClassModelCollection().Exists(static reward => reward.IsOpen && !reward.IsReceived);

    public bool NeedBattleBadge => false;
    public bool NeedResearchBadge => false;
    public bool NeedGashaBadge => false;
    public bool NeedTorixBadge => false;
}
