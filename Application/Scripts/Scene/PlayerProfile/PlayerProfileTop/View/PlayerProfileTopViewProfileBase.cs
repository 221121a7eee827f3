/*
 * Holds the parts that a profile card shows and hands them out through read-only properties, so
 * that callers fill in rank, name and icons themselves. The lent names and the comment can also be
 * written by methods here, which deal with missing data.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>What the player's card and another player's have in common.</summary>
public abstract class PlayerProfileTopViewProfileBase : ViewBase
{
    [Field] PlayerProfileTopViewSpriteNum SpriteNumProfile = null!;
    [Field] TextObject TextObjectUserName = null!;
    [Field] Text TextMeshComment = null!;
    [Field] SceneObject _noComment = null!;
    [Field] CardIcon01View CardIconView = null!;
    [Field] ChaostoneIcon01View ChaostoneIconView = null!;
    [Field] Text _lentCardName = null!, _lentChaostoneName = null!;
    [Field] ProfileIllust _illust = null!;
    [Field] HonorPlates _honors = null!;

    public PlayerProfileTopViewSpriteNum SpriteNumRank => SpriteNumProfile;
    public TextObject TextUserName => TextObjectUserName;
    public Text TextComment => TextMeshComment;
    public CardIcon01View CardIcon => CardIconView;
    public ChaostoneIcon01View ChaostoneIcon => ChaostoneIconView;
    public ProfileIllust Illust => _illust;
    public HonorPlates Honors => _honors;

    /// <summary>
    /// A null card blanks the name, so that the text of an earlier card does not stay.
    /// </summary>
    public void NameLentCard(CardModel? card) => _lentCardName.Value = card?.CharaModel.CharaName ?? "";
    public void NameLentChaostone(CardModel? card) => _lentChaostoneName.Value = card?.CharaModel.CharaName ?? "";

    /// <summary>
    /// An empty comment shows the placeholder, and any other hides it, even a single space. The
    /// comment must not be null, since its length is read.
    /// </summary>
    public void SetComment(string comment)
    {
        TextMeshComment.Value = comment;
        _noComment.SetActive(comment.Length == 0);
    }
}
