namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellIcon : Component
{
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] SceneObject _selected = null!;
    [Field] ChaostoneSellSelectSpriteNumView _selectNum = null!;

    public ChaostoneIcon01View ChaostoneIcon => _chaostoneIcon;

    /// <param name="num">0 for a stone that is not chosen</param>
    public void SetSelectNum(int num)
    {
        _selected.SetActive(num > 0);
        _selectNum.SetValue(num);
    }
}
