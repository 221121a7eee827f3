using OskorUI.ColorManagement;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The result of a draw that brought one card.</summary>
public sealed class GashaSingleCard : Component
{
    [Field] OskorColorSetController _rarity = null!;
    [Field] RectTransform _place = null!;
    [Field] Text _cardName = null!, _charaName = null!;

    public void Show(CardModel card, Sprite? picture, GashaCardRow row)
    {
        (_cardName.Value, _charaName.Value) = (card.CardName, card.CharaModel.CharaName);
        _rarity.SetApplyingColorSetName(card.Rarity.ToString());
        row.Enlarge(_place, picture);
        Object.SetActive(true);
    }
}
