using OskorUI.ColorManagement;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The result of a draw that brought one card.</summary>
public sealed class GashaSingleCard : Component
{
    [Field] OskorColorSetController _rarity = null!;
    [Field] RectTransform _place = null!, _points = null!, _nextPlace = null!, _againPlace = null!;
    [Field] Text _cardName = null!, _charaName = null!;
    [Field] GashaGaugeView _gauge = null!;

    /// <summary>The card takes the place of the usual one.</summary>
    public GashaGaugeView Gauge => _gauge;

    /// <summary>At the edge of the screen they would lie over the card.</summary>
    public void TakePoints(SceneObject points)
    {
        points.Transform.SetParent(_points);
        points.Rect.AnchoredPosition = default;
    }

    public void Spread(OskorButton next, OskorButton again)
    {
        (next.Rect.SizeDelta, next.Rect.AnchoredPosition) = (_nextPlace.SizeDelta, _nextPlace.AnchoredPosition);
        (again.Rect.SizeDelta, again.Rect.AnchoredPosition) = (_againPlace.SizeDelta, _againPlace.AnchoredPosition);
    }

    public void Show(CardModel card, Sprite? picture, GashaCardRow row)
    {
        (_cardName.Value, _charaName.Value) = (card.CardName, card.CharaModel.CharaName);
        _rarity.SetApplyingColorSetName(card.Rarity.ToString());
        row.Enlarge(_place, picture);
        Object.SetActive(true);
    }
}
