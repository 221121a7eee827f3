/*
 * Shows one gift with its icon and a mark if the hero favors it, or hides its button when there is
 * none. The strip refills its slots through SetIconView and reads ItemModel back when a slot is
 * tapped.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A slot of the strip, with a gift or blank.</summary>
public sealed class PresentSelectItem : Component
{
    [Field] IconItemView _iconView = null!;
    [Field] OskorButton _giftButton = null!;
    [Field] SceneObject _favIcon = null!;

    public DearnessItemModel? ItemModel { get; private set; }
    public Observable<Unit> OnClick => _giftButton.OnClickAsObservable();

    public Task SetIconView(DearnessItemModel? gift, CharaModel hero, CancellationToken token)
    {
        // Set for a blank slot too, so no earlier gift is left behind.
        ItemModel = gift;
        SetIconViewActive(gift != null);
        if (gift == null) return Task.CompletedTask;
        SetFavoriteIcon(Reaction.IsFavorite(hero, gift));
        return _iconView.SetItemIcon(gift, token);
    }

    void SetFavoriteIcon(bool isFavorite) => _favIcon.SetActive(isFavorite);
    void SetIconViewActive(bool isActive) => _giftButton.Object.SetActive(isActive);
}
