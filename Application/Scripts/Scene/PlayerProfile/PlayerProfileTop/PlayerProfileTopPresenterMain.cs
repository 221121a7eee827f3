/*
 * Fills the player's profile card and opens the dialogs that change it. User, Leader and Rental
 * are fetched from the domain models at each use, so after a dialog it is enough to redraw:
 * Rewrite redraws the texts and Renew an icon. InitUser settles _illustType first, because the
 * picture drawn later depends on it. Choosing another picture leads through two dialogs and then
 * repeats the steps of settling, unloading, loading and drawing.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Honor.HonorList;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>Every change is stored by the server first; the card then shows what the models say.</summary>
public sealed class PlayerProfileTopPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly PlayerProfileTopModelImageData _modelImage = roles.Model<PlayerProfileTopModelImageData>();
    readonly PlayerProfileTopViewProfileUser _view = roles.View<PlayerProfileTopViewMain>().ViewUser;
    SelectIllustDialog.IllustType _illustType;
    bool _isHidden;

    static UserStatusModel User => DomainModelManager.GetUserStatusModel();
    static CardModel? Leader => DomainModelManager.GetLeaderCardModel();
    static ChaostoneModel? Rental => DomainModelManager.GetRentalChaostone();

    public override Task Prepare(CancellationToken cancellationToken) => InitUser(cancellationToken);

    Task InitUser(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        SetIllustType();
        SetTextUser();
        SetHidden(false);
        SetButtonUser();
        // These load side by side, as none needs the result of another.
        return Task.WhenAll(SetCardIconUser(), SetChaostoneIconUser(), SetImageModelUser(),
            _view.Honors.SetHonor(User.MainHonorModel, User.SubHonorModel, Token));
    }

    /// <summary>
    /// The stored type names the ending but not whether the stone moves; the favorite card tells
    /// that. EdEp1 with a movie gives ChaostoneAnim, and without a movie or a favorite card it
    /// gives Chaostone.
    /// </summary>
    void SetIllustType() => _illustType =
        User.PlayerProfileIllustType == CPlayerProfileIllustType.Card ? SelectIllustDialog.IllustType.Card
        : User.FavoriteCardModel is { HasChaostoneMovie: true } ? SelectIllustDialog.IllustType.ChaostoneAnim
        : SelectIllustDialog.IllustType.Chaostone;

    void SetTextUser()
    {
        var isTold = !string.IsNullOrWhiteSpace(User.PlayerBirthday);
        _view.SpriteNumRank.SetValue(User.UserRank);
        _view.SpriteNumUserId.SetValue(User.OpenId);
        _view.TextUserName.Text = User.UserName;
        _view.SetComment(User.ProfileComment);
        _view.TextPlayerName.Text = User.PlayerName;
        _view.TextFirstPerson.Text = User.FirstPersonType == CFirstPersonType.Watashi ? "私" : "僕";
        // "0229" is shown as "02/29". Once a birthday is told, the button to edit it disappears.
        _view.TextBirthday.Text = isTold ? User.PlayerBirthday!.Insert(2, "/") : "";
        _view.ButtonEditBirthday.Object.SetActive(!isTold);
    }

    /// <summary>
    /// Covers only the hero's name, the first person and the birthday; the user name, rank and
    /// comment stay visible. The state lives in this presenter, and InitUser starts with the
    /// details shown.
    /// </summary>
    void SetHidden(bool isHidden)
    {
        _isHidden = isHidden;
        _view.ColorSetControllerDisplay.applyingColorSetIndex = isHidden ? 0 : 1;
        foreach (var detail in new[] { _view.TextPlayerName, _view.TextFirstPerson, _view.TextBirthday })
            if (isHidden) detail.Hidden();
            else detail.Show();
    }

    void SetButtonUser()
    {
        Bind(_view.OnClickButtonDisplay, () => SetHidden(!_isHidden));
        Bind(_view.OnClickButtonCopy, () => OwnId.Copy(Token));
        Bind(_view.OnClickButtonActivity, () => ActivityStatusDialog.Open(Token));
        Bind(_view.OnClickButtonEditBirthday, () => Rewrite(EditBirthday()), DialogButtonSEType.Confirm);
        // The values are read at the tap, not at binding, so a second edit starts from what the
        // first one stored.
        Bind(_view.OnClickButtonEditProfile, () => Rewrite(EditProfileDialog.Open(User.UserName, User.PlayerName, User.FirstPersonType, Token)));
        Bind(_view.OnClickButtonEditComment, () => Rewrite(EditCommentDialog.Open(User.ProfileComment, Token)));
        Bind(_view.OnClickButtonChangeIllust, () => Renew(ChangeIllust(), SetCardIconUser));
        // Leader can be null, but SetCardIconUser then switches the icon off, so there is nothing
        // to tap. The stone's icon below relies on the same rule.
        Bind(_view.CardIcon.OnLongTapIcon, () => Renew(CardDetailDialog.Open(new() { CardModel = Leader! }, Token), SetCardIconUser));
        Bind(_view.ChaostoneIcon.OnLongTapIcon, () => ChaostoneDetailDialog.Open(Rental!, Token));
        Bind(_view.OnClickButtonChangeCard, () => Renew(SelectCardDialog.Open(SelectCardDialog.DialogType.FriendCard, Leader, Token), SetCardIconUser));
        Bind(_view.OnClickButtonChangeChaostone, () => Renew(SelectRentalChaostoneDialog.Open(Rental, Token), SetChaostoneIconUser));
        Bind(_view.OnClickButtonHonor, static () =>
        {
            HonorListScene.ToNextScene();
            SceneManager.SetInterruptScene(SceneType.PlayerProfileTop, null);
        });
    }

    /// <summary>Also when nothing was picked: cards can be raised, and stones lent, from within the pickers.</summary>
    static async Task Renew(Task dialog, Func<Task> show)
    {
        await dialog;
        await show();
    }

    async Task Rewrite(Task edit)
    {
        // A failed edit throws here and leaves the texts alone; a cancelled one merely redraws
        // them.
        await edit;
        SetTextUser();
    }

    async Task EditBirthday()
    {
        while (await BirthdaySettingDialog.Open(Token) is { IsCancel: false, Birthday: var birthday })
        {
            // Declining the confirmation evaluates the loop's condition again and so reopens the
            // input; only cancelling the input leaves without a request.
            if ((await BirthdaySettingConfirmDialog.Open(birthday, Token)).IsCancel) continue;
            await APIPlayerBirthday.Request(birthday, Token);
            return;
        }
    }

    async Task ChangeIllust()
    {
        // The pattern also ends the loop when no card comes back, so card is never null inside.
        while (await SelectCardDialog.Open(SelectCardDialog.DialogType.FavoriteCard, User.FavoriteCardModel, Token) is
               { IsCancel: false, SelectCardModel: { } card })
        {
            // Cancelling the second dialog leads back to the card picker, not to the profile.
            if ((await SelectIllustDialog.Open(card, _illustType, Token)).IsCancel) continue;
            // Taps stay held until the new picture is drawn, as the hold is disposed when the
            // method returns.
            using var hold = ScreenTapManager.HoldTap();
            // Worked out again from User, because the dialog's answer does not say whether the
            // stone moves.
            SetIllustType();
            await SetImageModelUser();
            return;
        }
    }

    async Task SetCardIconUser()
    {
        _view.CardIcon.Object.SetActive(Leader != null);
        _view.NameLentCard(Leader);
        if (Leader is not { } card) return;
        await _view.CardIcon.SetCardModel(card, Token);
        _view.CardIcon.ShowClassIconImg(false);
        _view.CardIcon.ShowFavoIcon(card.IsFavorite);
    }

    Task SetChaostoneIconUser()
    {
        _view.ChaostoneIcon.Object.SetActive(Rental != null);
        _view.NameLentChaostone(Rental?.CardModel);
        return Rental is { } stone ? _view.ChaostoneIcon.SetChaostoneType2(stone, Token) : Task.CompletedTask;
    }

    async Task SetImageModelUser()
    {
        // The order matters: the view drops the old sprite before Unload disposes of it, and
        // LoadPictures would do nothing if the old set were still there.
        _view.Illust.ShowStill(null);
        await _modelImage.Unload(Token);
        // The lent card stands in for a missing favorite; with neither, LoadPictures returns
        // without loading.
        _modelImage.ModelCard = User.FavoriteCardModel ?? Leader;
        await _modelImage.LoadPictures(Token);
        await SetImageUser();
    }

    async Task SetImageUser()
    {
        // ModelCard is set in the moving case, since ChaostoneAnim is chosen only when there is a
        // favorite card.
        if (_illustType != SelectIllustDialog.IllustType.ChaostoneAnim) _view.Illust.ShowStill(_modelImage.SpriteOf(User.PlayerProfileIllustType));
        else await _view.Illust.ShowMoving(_modelImage.ModelCard!, PlayerProfileTopModelImageData.EndingOf(User.PlayerProfileIllustType), Token);
    }
}
