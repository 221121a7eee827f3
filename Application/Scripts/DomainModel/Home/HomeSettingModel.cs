namespace Pelso.DomainModel;

/// <summary>What the player has chosen for the home screen.</summary>
public sealed class HomeSettingModel(UHome uHome) : DomainModelBase<HomeSettingModel>
{
    public override long ID => throw new NotSupportedException("The home setting has no id.");
    public long CharaId => uHome.CharaId;
    public long CostumeLive2DId => uHome.CostumeLive2DId;
    public long BgId => uHome.BgId;
    public long BGMId => uHome.BGMId;

    /// <summary>Whether the background follows the time of day within its group.</summary>
    public bool IsChangeBg => uHome.IsChangeBg;

    public CharaModel? CharaModel { get; set; }
    public CostumeLive2DModel? CostumeLive2DModel { get; set; }
    public HomeBgModel? HomeBgModel { get; set; }
    public HomeBGMModel? HomeBGMModel { get; set; }

    public void SetUHome(UHome row) => uHome = row;
}
