/*
 * Shows the picture, count, received state and tap behaviour of one icon. The SetItemIcon
 * overloads reduce each model to a count and a function that finds the path; Show sets the count
 * and then awaits the picture. Pictures pass through one LatestLoad, so an icon that is reused
 * ends with the picture asked for last. Count visibility and colour set are not reset by a new
 * item, so a caller that reuses an icon must set them itself.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>Any reward or item that is no card, with its count.</summary>
public sealed partial class IconItemView : Component, IHasSample
{
    const int Normal = 0, Received = 1;

    /// <summary>So much higher does the picture stand over a count.</summary>
    const float Lift = 10;

    [Field] OskorImage _itemImg = null!;
    [Field] CommonUISptiteNum01View _commonUISpriteNum = null!;
    [Field] SceneObject _itemSpriteNumBack = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] OskorButton _button = null!;
    [Field] RectTransform _rectTransformItemImage = null!;
    [Field] RectTransform _rectTransformItemNum = null!;
    [Field] Animator _animatorSpecialEffectBonus = null!;

    readonly LatestLoad _picture = new();

    public Observable<Unit> OnClickIcon => _button.OnClickAsObservable();
    public Observable<Unit> OnClickIconWithoutLongTap => _button.OnClickWithoutLongTapAsObservable();
    public Observable<Unit> OnLongTapIcon => _button.OnLongTapAsObservable();
    public Observable<Unit> OnLongTapEndIcon => _button.OnLongTapEndAsObservable();
    public RectTransform RectTransformItemImage => _rectTransformItemImage;
    public RectTransform RectTransformItemNum => _rectTransformItemNum;

    public Task SetItemIcon(ItemModel item, CancellationToken token) => Show(item.Num, item.GetItemIconPath, token);
    public Task SetItemIcon(DearnessItemModel item, CancellationToken token) => Show(item.Num, item.GetDearnessItemIconPath, token);
    public Task SetItemIcon(GashaTicketModel ticket, CancellationToken token) => Show(ticket.Num, ticket.GetItemIconPath, token);
    public Task SetItemIcon(StickerModel sticker, CancellationToken token) => Show(sticker.Num, sticker.GetItemIconPath, token);
    public Task SetItemIcon(GashaModel.GashaBonusInfo bonus, CancellationToken token) => SetItemIcon((ICommonItemRewardInfo)bonus, token);
    /// <summary>
    /// The path is looked up inside Show, after the count is set. A reward without a picture thus
    /// still gets its count, and the exception arrives through the returned task instead of being
    /// thrown at the caller.
    /// </summary>
    public Task SetItemIcon(ICommonItemRewardInfo reward, CancellationToken token) => Show(reward.Num, () => GetIconPath(reward), token);

    /// <summary>Several things at once have a picture of their own, which opens nothing.</summary>
    public Task SetItemIcon(ExchangeRewardModel reward, CancellationToken token)
    {
        // Show checks the token too, but only after the button has been changed; checked here, a
        // cancelled call leaves the icon as it was.
        if (token.IsCancellationRequested) return Task.FromCanceled(token);
        var contents = reward.ExchangeRewardContentModelCollection;
        if (contents.Count > 1)
        {
            ButtonDisable();
            return Show(1, () => reward.IconPath, token);
        }
        // Undoes what an earlier offer of several things did to a reused icon. The offer must hold
        // at least one thing, since the index below throws on an empty collection.
        ButtonEnable();
        return SetItemIcon(contents[0], token);
    }

    public void SetItemIconWithoutTexture(ICommonItemRewardInfo reward) => SetItemNum(reward.Num);
    public void SetItemNum(int num) => _commonUISpriteNum.SetValue(num);
    public void SetItemIconValue(int num) => SetItemNum(num);
    public void ShowItemNum() => ShowNum(true);
    public void HideItemNum() => ShowNum(false);
    public void ShowGetIcon() => _colorSetController.applyingColorSetIndex = Received;
    public void HideGetIcon() => _colorSetController.applyingColorSetIndex = Normal;
    public void ButtonEnable() => SetTappable(true);
    public void ButtonDisable() => SetTappable(false);
    public void ShowGetSpecialEffectBonus() => _animatorSpecialEffectBonus.Play("On");

    public void SetItemSprite(Sprite? sprite)
    {
        // Makes a load still under way out of date, so that it cannot replace this sprite. A load
        // that has finished calls this method too, but only after its own turn has been checked:
        // turn 4 passes the check, then the counter goes to 5 and the sprite is still set.
        _picture.Drop();
        _itemImg.Sprite = sprite;
    }

    /// <summary>The count is seen at once, the picture as soon as it has been loaded; it stays loaded as long as the icon lives.</summary>
    async Task Show(int num, Func<string> findPath, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        SetItemNum(num);
        await _picture.Show(this, findPath(), SetItemSprite, token);
    }

    void IHasSample.ShowSample() => SetItemNum(1500);

    void ShowNum(bool isShown)
    {
        _commonUISpriteNum.Object.SetActive(isShown);
        _itemSpriteNumBack.SetActive(isShown);
        // Sets both coordinates, so any other offset given to the picture is lost: (0, 10) with a
        // count, (0, 0) without.
        _itemImg.Rect.AnchoredPosition = new(0, isShown ? Lift : 0);
    }

    void SetTappable(bool isTappable)
    {
        _button.Interactable = isTappable;
        _itemImg.RaycastTarget = isTappable;
    }
}
