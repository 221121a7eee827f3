using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>One card on the whole screen, with the timelines that bring it in, hold it and take it away.</summary>
public sealed class GashaCardLayout : Component
{
    [Field] Director _start = null!, _wait = null!, _end = null!;
    [Field] OskorImage _cardImage = null!;
    [Field] Text _nickName = null!, _charaName = null!, _rarity = null!;
    [Field] SceneObject _newObj = null!;
    [Field] OskorColorSetController _colors = null!;

    public Director StartDirector => _start;
    public Director WaitDirector => _wait;
    public Director EndDirector => _end;

    public void Show(CardModel card, bool isNew, Sprite? picture)
    {
        Object.SetActive(true);
        _newObj.SetActive(isNew);
        _cardImage.Sprite = picture;
        (_nickName.Value, _charaName.Value, _rarity.Value) = (card.CardName, card.CharaModel.CharaName, card.Rarity.ToString());
        _colors.SetApplyingColorSetName(_rarity.Value);
    }
}
