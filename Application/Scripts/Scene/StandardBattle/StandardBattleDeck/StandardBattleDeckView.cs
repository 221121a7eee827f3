/*
 * Shows the battle, the BP figures and the buttons around the decks. It watches nothing by itself:
 * the caller hands over the battle through SetBattleInfo and must call SetBp again after each
 * change of BP, count or lock. The buttons and places are only given out for others to use.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>What surrounds the decks: the battle above, its price and its start below.</summary>
public sealed class StandardBattleDeckView : ViewBase
{
    [Field] OskorImage _imageBackground = null!;
    [Field] StandardBattleInfoView _info = null!;
    [Field] Text _textUseBp = null!, _textCurrentBp = null!, _textAfterBp = null!;
    [Field] OskorButton _moreButton = null!, _fewerButton = null!, _startButton = null!;
    [Field] SceneObject _multiLock = null!;
    [Field] RectTransform _advantageousEmotion = null!, _bpUse = null!;

    public OskorButton MoreButton => _moreButton;
    public OskorButton FewerButton => _fewerButton;
    public OskorButton StartButton => _startButton;
    public RectTransform BattleDetail => _info.Rect;
    public RectTransform AdvantageousEmotion => _advantageousEmotion;
    public RectTransform BpUse => _bpUse;

    public void SetBattleInfo(StandardBattleModel battle, Sprite? enemy, Sprite? backdrop)
    {
        _imageBackground.Sprite = backdrop;
        _info.Set(battle, enemy);
    }

    /// <summary>
    /// With 5 BP and 2 to use the texts say 5, 2 and 3, and both arrows show. At 1 the lower arrow
    /// goes, at 5 the upper one, and under the lock both.
    /// </summary>
    public void SetBp(int current, int use, bool isMultiLock)
    {
        (_textCurrentBp.Value, _textUseBp.Value, _textAfterBp.Value) = ($"{current}", $"{use}", $"{current - use}");
        _multiLock.SetActive(isMultiLock);
        _moreButton.Object.SetActive(!isMultiLock && use < current);
        _fewerButton.Object.SetActive(!isMultiLock && use > 1);
    }
}

public sealed class StandardBattleDeckNum04() : SeparatedSpriteNumView("StandardBattleDeck_Num04");
