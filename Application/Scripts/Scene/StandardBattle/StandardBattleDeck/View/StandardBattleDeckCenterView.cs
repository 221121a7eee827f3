/*
 * Shows the battle, the BP figures and whether the active deck is strong enough. The model pushes
 * battle and BP through SetBattleInfo and SetBp, in that order, because the arrows depend on the
 * lock that the battle sets. The deck's power is not pushed: OnLateUpdate looks for a change and
 * calls Judge.
 */
using OskorUI.ColorManagement;
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>The decks, with the battle above them, and its price and its start below.</summary>
public sealed class StandardBattleDeckCenterView : BattleDeckViewBase
{
    [Field] StandardBattleInfoView _info = null!;
    [Field] Text _textUseBp = null!, _textCurrentBp = null!, _textAfterBp = null!;
    [Field] StandardBattleDeckButtonAction _moreButton = null!, _fewerButton = null!, _startButton = null!;
    [Field] SceneObject _multiLock = null!;
    [Field] StandardBattleDeckNumEmotion _numReach = null!;
    [Field] OskorColorSetController _reach = null!;
    [Field] RectTransform _advantageousEmotion = null!, _bpUse = null!;

    /// <summary>A battle that has not been won is fought one at a time.</summary>
    bool _isMultiLock;

    /// <summary>
    /// The power the battle asks for, against which Judge measures the deck.
    /// </summary>
    int _needed;
    (BattleDeckData? Deck, int Revision) _judged;

    public RectTransform BattleDetail => _info.Rect;
    public RectTransform AdvantageousEmotion => _advantageousEmotion;
    public RectTransform BpUse => _bpUse;

    /// <summary>
    /// All three buttons share one handler, which tells them apart by action and argument.
    /// </summary>
    public void SetButtonClickAction(Action<StandardBattleDeckDefines.ButtonAction, int> action) =>
        _moreButton.ActionSetButtonEvent = _fewerButton.ActionSetButtonEvent = _startButton.ActionSetButtonEvent = action;

    public void SetBattleInfo(StandardBattleModel battle, Sprite? enemy)
    {
        _info.Set(battle, enemy);
        _multiLock.SetActive(_isMultiLock = !battle.IsWin);
        _needed = battle.SynthesisCombatPower;
    }

    public void SetBp(int current, int use, int after)
    {
        (_textCurrentBp.Value, _textUseBp.Value, _textAfterBp.Value) = ($"{current}", $"{use}", $"{after}");
        // With 5 BP and 4 to use, 1 is left and one more can be added; at 5 nothing is left and
        // the arrow goes.
        _moreButton.SetActive(!_isMultiLock && after > 0);
        _fewerButton.SetActive(!_isMultiLock && use > 1);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // Judges only when the deck or its revision differs from the last one judged. Both are
        // compared, since another deck may have the same revision. Without panels or a deck there
        // is nothing to judge.
        if (PanelViews.Count > 0 && ActivePanel.Deck is { } deck && _judged != (deck, deck.Revision)) Judge(deck);
    }

    /// <summary>Skills by chance and the strong colour may bring more.</summary>
    void Judge(BattleDeckData deck)
    {
        _judged = (deck, deck.Revision);
        var certain = deck.TotalValue + deck.SkillValue;
        _numReach.SetValue(certain);
        // Reaching the power exactly is enough: 900 and 100 from skills against 1000 gives index
        // 1, against 1001 index 0.
        _reach.applyingColorSetIndex = certain >= _needed ? 1 : 0;
    }
}
