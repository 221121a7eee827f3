/*
 * Shows one loan in a recycled list: Set fills the panel from an entry and keeps its card in Lent,
 * while OnClick and OnLongTap report taps. As the panel is reused for other entries, a handler has
 * to read Lent when the tap comes, not when it is wired.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.SystemManager.HttpRequest.User.APIFriendCard;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

/// <summary>A card on loan, and who lends it.</summary>
public sealed class RentalSupportSelectDialogPanel : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] OskorButton _button = null!;
    [Field] Text _textUseName = null!, _textCard = null!, _textChara = null!, _textLogin = null!;
    [Field] FormatLabel _textSticker = null!;
    [Field] Image _imageHonor1 = null!, _imageHonor2 = null!;
    [Field] SceneObject _objectFollow = null!;

    /// <summary>
    /// Null until the first Set, and replaced by each later one.
    /// </summary>
    public FriendCardInfo Lent { get; private set; } = null!;
    /// <summary>
    /// Button and icon both choose the card; long taps on the icon come through OnLongTap instead.
    /// </summary>
    public Observable<Unit> OnClick => _button.OnClickAsObservable().Merge(_cardIcon.OnClickIconWithoutLongTap);
    public Observable<Unit> OnLongTap => _cardIcon.OnLongTapIcon;

    public void Set(RentalSupportSelectDialogData entry)
    {
        var lent = Lent = entry.FriendCardInfo;
        _cardIcon.SetCardInfo(new(lent), entry.IconCard);
        _cardIcon.ShowCtrlIconSpEff(entry.IsSpEff);
        _objectFollow.SetActive(lent.IsFollowed);
        (_textUseName.Value, _textChara.Value, _textLogin.Value) = (lent.UserName, lent.CharaName, LastAccess.Text(lent.LastAccessDate));
        _textCard.Value = StringCategory.UIResearch.Text("CardName", lent.CardName);
        _textSticker.Set(lent.IsFollowed ? CSticker.FriendStickerFollowed : CSticker.FriendStickerUnFollowed);
        HonorPlates.Show(_imageHonor1, entry.IconHonor1);
        HonorPlates.Show(_imageHonor2, entry.IconHonor2);
    }
}
