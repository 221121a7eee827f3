namespace Pelso.Scene;

/// <summary>The words of a campaign over the button that it is about, on the home screen and in the side menu.</summary>
public sealed class HomeTopBalloonCampaignView : ViewBase
{
    [Field] SceneObject _icon01 = null!, _icon02 = null!;
    [Field] Text _bannerInfoText = null!;

    public static IEnumerable<CampaignSpeechBalloonModel> OpenOf(CCampaignSpeechBalloonViewType type) =>
        DomainModelManager.GetOpenCampaignSpeechBalloonModelCollection().Where(balloon => balloon.CampaignSpeechBalloonViewType == type);

    public void EnableIcon01(bool isEnabled) => _icon01.SetActive(isEnabled);
    public void EnableIcon02(bool isEnabled) => _icon02.SetActive(isEnabled);

    /// <param name="campaign">none hides the balloon</param>
    public void Show(CampaignSpeechBalloonModel? campaign)
    {
        Object.SetActive(campaign != null);
        EnableIcon01(false);
        EnableIcon02(false);
        _bannerInfoText.Value = campaign?.SpeechBalloonString ?? "";
    }
}
