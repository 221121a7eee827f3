/*
 * Fills one panel with a battle's data and the enemy's picture, which the caller has loaded. Set
 * writes all of it on each call, so nothing of a battle shown before remains.
 */
using OskorUI.ColorManagement;
using Pelso.Rules;

namespace Pelso.Scene.StandardBattle;

/// <summary>What the list and the deck screen both say of a battle: enemy, level, power, colour and end.</summary>
public sealed class StandardBattleInfoView : Component
{
    const int LastNormalLevel = 8, LastExtraLevel = 10;

    [Field] OskorImage _imageEnemy = null!, _imageEmotion = null!;
    [Field(Optional = true)] OskorColorSetController? _colorSetAttribute;
    [Field] SpriteNumViewBase _numSynthesisCombatPower = null!, _numLevel = null!;
    [Field] SceneObject _normalLevel = null!, _extraLevel = null!, _objectLmited = null!;
    [Field] Text _enemyName = null!, _txtLimiteDate = null!;

    public void Set(StandardBattleModel battle, Sprite? enemy)
    {
        var (level, colour) = (battle.BattleLv, (int)battle.EffectiveAttributeType);
        (_imageEnemy.Sprite, _enemyName.Value) = (enemy, StringCategory.UIStandardBattle.Text($"Name_Enemy{battle.Enemy.CharaId}"));
        _imageEmotion.ChangeSprite($"CommonUI_Emo_{colour:D2}");
        // Colours count from 1 but the sets from 0: colour 3 takes sprite CommonUI_Emo_03 and set
        // 2. Layouts without the controller skip this.
        _colorSetAttribute?.applyingColorSetIndex = colour - 1;
        _numSynthesisCombatPower.SetValue(battle.SynthesisCombatPower);
        _normalLevel.SetActive(level <= LastNormalLevel);
        _extraLevel.SetActive(level > LastNormalLevel);
        // Extra levels start again at 1: 8 shows 8, 9 shows 1, 10 shows 2, and anything above 10
        // shows 0.
        _numLevel.SetValue(level > LastExtraLevel ? 0 : level > LastNormalLevel ? level - LastNormalLevel : level);
        // An end on the day of GameCalendar.Never counts as no end.
        _objectLmited.SetActive(battle.EndDate.Date != GameCalendar.Never.Date);
        // The quotes keep the culture from putting its own separators in place of the slash and
        // colon.
        _txtLimiteDate.Value = StringCategory.UIStandardBattle.Text("Balloon_LimitedTime02", battle.EndDate.ToString("yyyy'/'MM'/'dd HH':'mm"));
    }
}
