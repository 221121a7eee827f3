/*
 * Shows the boss, the special effect and the boost around the decks, and offers the taps on four
 * buttons as streams. A tap changes nothing here by itself: the new boost shows only when
 * SetBoostData is called with it.
 */
namespace Pelso.Scene.Event.ClassEvent;

/// <summary>What surrounds the decks: the boss above, the boost and the start below.</summary>
public sealed class ClassEventBattleDeckView : ViewBase
{
    [Field] OskorImage _imageBackground = null!;
    [Field] ClassEventBossView _boss = null!;
    [Field] Text _textBoost = null!, _textTickets = null!, _textBonus = null!, _textEffectValue = null!;
    [Field] OskorButton _moreButton = null!, _fewerButton = null!, _startButton = null!, _effectValueButton = null!;

    public Observable<Unit> OnMore => _moreButton.OnClickAsObservable();
    public Observable<Unit> OnFewer => _fewerButton.OnClickAsObservable();
    public Observable<Unit> OnStartBattle => _startButton.OnClickAsObservable();
    public Observable<Unit> OnEffectValue => _effectValueButton.OnClickAsObservable();

    public void SetBattleInfo(ClassEventData chosen, ClassEventBattleModelPrefab pictures)
    {
        _imageBackground.Sprite = pictures.Background;
        _boss.Set(chosen, pictures.Resources);
    }

    public void SetEffectValue(int percent) => _textEffectValue.Value = StringCategory.UIEvent.Text("Num_EventPtSpEff_01", percent);

    public void SetBoostData(ClassEventBattleDeckBoostData boost)
    {
        _textBoost.Value = StringCategory.UIEvent.Text("Num_BoostPower", boost.BoostCount);
        // N0 groups the digits by the current culture; in an English one, 12000 tickets with 11997
        // left read 12,000 → 11,997.
        _textTickets.Value = $"{boost.TotalTicket:N0} → {boost.AfterTicket:N0}";
        // Blank without a bonus. Otherwise it has at most two decimals and no trailing zeros, so
        // 2.50 reads 2.5.
        _textBonus.Value = boost.Bonus > 0 ? StringCategory.UIEvent.Text("Num_BonusBattleOcPr", $"{boost.Bonus:0.##}") : "";
        // Hiding the button at either end keeps taps from leading below 1 or above BOOST_MAX.
        _moreButton.Object.SetActive(boost.BoostCount < ClassEventBattleDeckBoostData.BOOST_MAX);
        _fewerButton.Object.SetActive(boost.BoostCount > 1);
    }
}
