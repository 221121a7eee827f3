/*
 * One entry of the sale's grid: a stone's icon, with a mark and a number that tell its place in
 * the choice.
 */
namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellIcon : Component
{
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] SceneObject _selected = null!;
    [Field] ChaostoneSellSelectSpriteNumView _selectNum = null!;

    public ChaostoneIcon01View ChaostoneIcon => _chaostoneIcon;

    public void SetSelectNum(int num) => _selectNum.SetValue(num);
    public void SetActiveSelectNum(bool isActive) => _selected.SetActive(isActive);
}
