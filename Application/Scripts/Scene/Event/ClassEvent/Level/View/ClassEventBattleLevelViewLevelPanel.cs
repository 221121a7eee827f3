/*
 * Draws one level of a boss as a panel of the level list. Set reads the battle and the icons from
 * the difficulty's entry, writes cost, points and colours, and shows one of two HP parts: the
 * gauge for a level under way, the plain strength for another.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>A boss at one level: how strong it is, what it costs and what it pays.</summary>
public sealed class ClassEventBattleLevelViewLevelPanel : Component
{
    const int LevelsOfAColor = 10, TopColor = 2;

    [Field] ClassEventBattleLevelViewButton _button = null!;
    [Field] OskorColorSetController _colorSetDifficulty = null!, _colorSetLevel = null!;
    [Field] ClassEventBattleLevelPanelChallenging _challenging = null!;
    [Field] ClassEventBattleLevelPanelUnselected _unselected = null!;
    [Field] Text _textTicket = null!;
    [Field] OskorImage _imageTicket = null!, _imageEnemy = null!, _imageEmotion = null!;
    [Field] ClassEventBattleLevelViewEventNum01 _numRewardPt = null!;
    [Field] ClassEventBattleLevelViewBattleLevelNum _numBattleLevel = null!;

    /// <summary>
    /// Levels 1 to 10 give 0, 11 to 20 give 1 and higher ones 2. The top level gives 2 whatever its
    /// number: with a top of 15, level 14 gives 1 and level 15 gives 2.
    /// </summary>
    public static int LevelColor(int level, int topLevel) => level == topLevel ? TopColor : Math.Min((level - 1) / LevelsOfAColor, TopColor);

    /// <summary>
    /// The template's number is dropped, since the level is known only to the caller, who adds it.
    /// </summary>
    public void SetButtonAction(Action<ClassEventBattleLevelDefines.ButtonAction> action) => _button.SetButtonAction((tapped, _) => action(tapped));

    public void Set(ClassEventBattleLevelData data, int level)
    {
        // The entry must have a battle; the list is opened only for those that do.
        var battle = data.EventBattleModel!;
        var isChallenge = ClassEventBattleLevelCommon.IsChallenge(battle, level);
        _colorSetDifficulty.applyingColorSetIndex = battle.EventBattleDifficulty - CEventBattleDifficulty.Easy;
        // Measured against MaxEventBattleLvMax, whereas the list itself ends at MaxEventBattleLv.
        _colorSetLevel.applyingColorSetIndex = LevelColor(level, battle.MaxEventBattleLvMax);
        (_imageTicket.Sprite, _imageEnemy.Sprite, _textTicket.Value) = (data.IconTicket, data.IconEnemy, $"{battle.GetBossTicketConsumeNum(level)}");
        _imageEmotion.SetImageEmotion(battle.EffectiveAttributeType);
        _numRewardPt.SetValue(battle.GetEventPt(level));
        _numBattleLevel.SetValue(level);
        _challenging.Object.SetActive(isChallenge);
        _unselected.Object.SetActive(!isChallenge);
        if (isChallenge) _challenging.Set(battle, level);
        else _unselected.Set(battle, level);
    }
}
