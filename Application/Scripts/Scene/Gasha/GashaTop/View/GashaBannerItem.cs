/*
 * One banner of a list, with a selected and an unselected look, that reports a tap by its index. A
 * tap does not change the look here: the owner does that through SetSelect and SetUnSelect.
 */
namespace Pelso.Scene.Gasha.GashaTop;

public sealed class GashaBannerItem : Component
{
    [Field] OskorButton _button = null!;
    [Field] SceneObject _unSelectObj = null!, _selectObj = null!, _unSelectBalloonObj = null!, _selectBalloonObj = null!;
    [Field] OskorImage _unSelectImage = null!, _selectImage = null!;

    Action<int>? _buttonAct;
    int _itemNodeIndex;
    long _gashaId;

    public void Init(Sprite? sprite, int index, long gashaId)
    {
        (_unSelectImage.Sprite, _selectImage.Sprite, _itemNodeIndex, _gashaId) = (sprite, sprite, index, gashaId);
        _unSelectBalloonObj.SetActive(false);
        _selectBalloonObj.SetActive(false);
    }

    /// <summary>
    /// Call it once: the newest action replaces the old one, but each call adds another handler, so
    /// after two calls a tap would run the action twice.
    /// </summary>
    public void SetBtnAct(Action<int> act)
    {
        _buttonAct = act;
        _button.Clicked += BtnAct;
    }

    public void SetSelect() => Show(true);
    public void SetUnSelect() => Show(false);
    public long GetGashaId() => _gashaId;
    public int GetItemIndex() => _itemNodeIndex;

    void BtnAct() => _buttonAct?.Invoke(_itemNodeIndex);

    void Show(bool isSelected)
    {
        _selectObj.SetActive(isSelected);
        _unSelectObj.SetActive(!isSelected);
    }
}
