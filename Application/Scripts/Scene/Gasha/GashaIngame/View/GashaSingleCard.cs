using System.Numerics;
using OskorUI.ColorManagement;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The result of a draw that brought one card.</summary>
public sealed class GashaSingleCard : Component
{
    static readonly Vector3 _belowName = new(240, -140, 0);

    [Field] OskorImage _picture = null!;
    [Field] OskorColorSetController _rarity = null!;
    [Field] Text _cardName = null!, _charaName = null!;

    public void Show(CardModel card, Sprite? picture, GashaCardRow row)
    {
        (_picture.Sprite, _cardName.Value, _charaName.Value) = (picture, card.CardName, card.CharaModel.CharaName);
        _rarity.SetApplyingColorSetName(card.Rarity.ToString());
        row.StandBack(_belowName);
        Object.SetActive(true);
    }
}
