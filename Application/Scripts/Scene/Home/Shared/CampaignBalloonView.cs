namespace Pelso.Scene.Home;

/// <summary>The words of a campaign over the button that it is about, on the home screen and in the side menu.</summary>
public abstract class CampaignBalloonView : ViewBase
{
    [Field] SceneObject _icon01 = null!, _icon02 = null!;
    [Field] Text _bannerInfoText = null!;

    public Text BannerInfoText => _bannerInfoText;

    public void EnableIcon01(bool isEnabled) => _icon01.SetActive(isEnabled);
    public void EnableIcon02(bool isEnabled) => _icon02.SetActive(isEnabled);

    /// <summary>Hidden while no campaign is about that button.</summary>
    public void Show(CCampaignSpeechBalloonViewType type)
    {
        var campaign = Pick(DomainModelManager.GetOpenCampaignSpeechBalloonModelCollection().Where(open => open.CampaignSpeechBalloonViewType == type));
        Object.SetActive(campaign != null);
        EnableIcon01(false);
        EnableIcon02(false);
        BannerInfoText.Value = campaign?.SpeechBalloonString ?? "";
    }

    protected abstract CampaignSpeechBalloonModel? Pick(IEnumerable<CampaignSpeechBalloonModel> open);
}
