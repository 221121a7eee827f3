namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The hero of the home screen, in what they wear there.</summary>
public sealed class TitleLoginBonusModelLive2dMotion : ModelBase
{
    public long CharaId { get; } = DomainModelManager.GetHomeSettingModel().CharaId;
    public string ModelPath { get; } = DomainModelManager.GetHomeSettingModel().CostumeLive2DModel!.GetLive2DLoadPath();
}
