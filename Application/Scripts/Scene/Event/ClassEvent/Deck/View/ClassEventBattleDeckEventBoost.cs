/*
 * Shows the boost between plus and minus. SetBoostData redraws the whole part from one set of
 * boost data, while taps only leave through OnPlus and OnMinus.
 */
namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The boost between its two buttons, under a balloon with the chance of the bonus battle.</summary>
public sealed class ClassEventBattleDeckEventBoost : Component
{
    [Field] Text _txtBoost = null!, _txtBonus = null!;
    [Field] SceneObject _objectNoText = null!, _objectBallon = null!;
    [Field] OskorButton _buttonPlus = null!, _buttonMinus = null!;

    public Observable<Unit> OnPlus => _buttonPlus.OnClickAsObservable();
    public Observable<Unit> OnMinus => _buttonMinus.OnClickAsObservable();

    public void SetBoostData(ClassEventBattleDeckBoostData boost)
    {
        // At a boost of 1 this object takes the place of the number, which shows from 2 on.
        _objectNoText.SetActive(boost.BoostCount == 1);
        _txtBoost.Object.SetActive(boost.BoostCount > 1);
        _txtBoost.Value = StringCategory.UIEvent.Text("Num_BoostPower", boost.BoostCount);
        _txtBonus.Value = StringCategory.UIEvent.Text("Num_BonusBattleOcPr", $"{boost.Bonus:0.##}");
        _buttonPlus.Object.SetActive(boost.IsDisplayPlus);
        _buttonMinus.Object.SetActive(boost.IsDisplayMinus);
        // The bonus text is written even at 0; the balloon appears only above that.
        _objectBallon.SetActive(boost.Bonus > 0);
    }
}
