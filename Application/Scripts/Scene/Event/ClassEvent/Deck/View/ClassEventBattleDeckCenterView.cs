/*
 * Fills the middle of the deck screen in two separate steps. SetBattleInfo writes what follows
 * from the boss and its level, such as HP, gauge, points and icons. SetBoostData writes what
 * changes with the boost and splits it among the boost, possession and ticket parts, so it can be
 * repeated without touching the boss.
 */
using OskorUI.ColorManagement;
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>The decks, with the boss above them, and the tickets, the boost and the start below.</summary>
public sealed class ClassEventBattleDeckCenterView : BattleDeckViewBase
{
    [Field] OskorColorSetController _colorSetEnemyDifficulty = null!;
    [Field] Text _textEnemyLevel = null!;
    [Field] Image _imageGauge = null!;
    [Field] OskorImage _imageEnemySdIcon = null!, _atlasEmotion = null!;
    [Field] BattleDeckEventNum02 _numEnemyHp = null!, _numEnemyRest = null!;
    [Field] BattleDeckEventNum01 _numRewardEventPt = null!;
    [Field] ClassEventBattleDeckEventBoost _classEventBoost = null!;
    [Field] ClassEventBattleDeckPosession _classEventPossession = null!;
    [Field] ClassEventBattleDeckUseTicket _classEventUseTicket = null!;
    [Field] OskorButton _startButton = null!;
    [Field] OskorImage[] _imageTicketIcons = [];

    public ClassEventBattleDeckEventBoost Boost => _classEventBoost;
    public Observable<Unit> OnStartBattle => _startButton.OnClickAsObservable();

    public void SetBattleInfo(EventBattleModel battle, int level, Sprite? enemyIcon, Sprite? ticketIcon)
    {
        // Both HP numbers and the gauge come from this one pair, so they agree. The gauge casts to
        // float to keep the fraction: 300 left of 1,200 fills 0.25, where whole-number division
        // would give 0.
        var (full, rest) = BattleClasssEventCommon.HpAt(battle, level);
        // The index is the distance from Easy, which gives 0, so the colour sets must follow the
        // order of the enum.
        _colorSetEnemyDifficulty.applyingColorSetIndex = battle.EventBattleDifficulty - CEventBattleDifficulty.Easy;
        _textEnemyLevel.Value = StringCategory.UIEvent.Text("Num_BattleLv", level);
        (_imageGauge.FillAmount, _imageEnemySdIcon.Sprite) = ((float)rest / full, enemyIcon);
        _atlasEmotion.SetImageEmotion(battle.EffectiveAttributeType);
        _numEnemyHp.SetValue(full);
        _numEnemyRest.SetValue(rest);
        _numRewardEventPt.SetValue(battle.GetEventPt(level));
        foreach (var image in _imageTicketIcons) image.Sprite = ticketIcon;
    }

    public void SetBoostData(ClassEventBattleDeckBoostData boost)
    {
        _classEventBoost.SetBoostData(boost);
        _classEventPossession.Set(boost.TotalTicket, boost.AfterTicket);
        _classEventUseTicket.Set(boost.BoostConsumeTicket);
    }
}
