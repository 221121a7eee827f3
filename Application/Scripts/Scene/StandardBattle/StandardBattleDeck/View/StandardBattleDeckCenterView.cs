using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>The decks, with the battle above them, and its price and its start below.</summary>
public sealed class StandardBattleDeckCenterView : BattleDeckViewBase
{
    [Field] StandardBattleInfoView _info = null!;
    [Field] Text _textUseBp = null!, _textCurrentBp = null!, _textAfterBp = null!;
    [Field] StandardBattleDeckButtonAction _moreButton = null!, _fewerButton = null!, _startButton = null!;
    [Field] SceneObject _multiLock = null!;
    [Field] RectTransform _advantageousEmotion = null!, _bpUse = null!;

    /// <summary>A battle that has not been won is fought one at a time.</summary>
    bool _isMultiLock;

    public RectTransform BattleDetail => _info.Rect;
    public RectTransform AdvantageousEmotion => _advantageousEmotion;
    public RectTransform BpUse => _bpUse;

    public void SetButtonClickAction(Action<StandardBattleDeckDefines.ButtonAction, int> action) =>
        _moreButton.ActionSetButtonEvent = _fewerButton.ActionSetButtonEvent = _startButton.ActionSetButtonEvent = action;

    public void SetBattleInfo(StandardBattleModel battle, Sprite? enemy)
    {
        _info.Set(battle, enemy);
        _multiLock.SetActive(_isMultiLock = !battle.IsWin);
    }

    public void SetBp(int current, int use, int after)
    {
        (_textCurrentBp.Value, _textUseBp.Value, _textAfterBp.Value) = ($"{current}", $"{use}", $"{after}");
        _moreButton.SetActive(!_isMultiLock && after > 0);
        _fewerButton.SetActive(!_isMultiLock && use > 1);
    }
}
