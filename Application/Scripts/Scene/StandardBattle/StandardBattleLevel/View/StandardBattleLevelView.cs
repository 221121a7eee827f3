/*
 * Holds the parts of the battle list's screen and gives the presenter access to them. The
 * background and the campaign text are set here, while the rest is left to the parts.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed class StandardBattleLevelView : ViewBase
{
    [Field] BlurredImage _imageBackground = null!;
    [Field] StandardBattleLevelCenterView _centerView = null!;
    [Field] StandardBattleLevelRightView _rightView = null!;
    [Field] StandardBattleLevelLeftBottomView _leftBottomView = null!;
    [Field] CampaignString _campaignString = null!;
    [Field] RectTransform _headerBp = null!;

    public StandardBattleLevelCenterView Center => _centerView;
    public StandardBattleLevelRightView Right => _rightView;
    public StandardBattleLevelLeftBottomView LeftBottom => _leftBottomView;
    public RectTransform HeaderBp => _headerBp;

    public void SetBackgroundTexture(Sprite? sprite) => _imageBackground.Sharp = sprite;

    public void SetCampaign(List<string> texts)
    {
        _campaignString.SetText(texts);
        // An empty list hides the line instead of leaving a blank one.
        _campaignString.SetActive(texts.Count > 0);
    }
}
