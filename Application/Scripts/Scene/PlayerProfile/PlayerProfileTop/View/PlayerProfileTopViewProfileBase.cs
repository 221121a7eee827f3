namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>What the player's card and another player's have in common.</summary>
public abstract class PlayerProfileTopViewProfileBase : ViewBase
{
    [Field] PlayerProfileTopViewSpriteNum _spriteNumProfile = null!;
    [Field] Text _textUserName = null!;
    [Field] Text _textComment = null!;
    [Field] CardIcon01View _cardIconView = null!;
    [Field] ChaostoneIcon01View _chaostoneIconView = null!;
    [Field] ProfileIllust _illust = null!;
    [Field] HonorPlates _honors = null!;

    public PlayerProfileTopViewSpriteNum SpriteNumRank => _spriteNumProfile;
    public Text TextUserName => _textUserName;
    public Text TextComment => _textComment;
    public CardIcon01View CardIcon => _cardIconView;
    public ChaostoneIcon01View ChaostoneIcon => _chaostoneIconView;
    public ProfileIllust Illust => _illust;
    public HonorPlates Honors => _honors;
}

public sealed class PlayerProfileTopViewSpriteNum() : PlainSpriteNumView("Profile_Num01");
