/*
 * Shows the background, the deck's name and power, and the scrolling list of battles. AddPanel
 * appends one panel for a level, so the order of the calls is the order of Panels. SetPosition
 * comes after them, as it may scroll to one of the panels.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public sealed class StandardBattleLevelView : ViewBase
{
    [Field] OskorImage _imageBackground = null!;
    [Field] StandardBattleLevelCenterView _centerView = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _panelView = null!;
    [Field] Text _textDeckName = null!;
    [Field] StandardBattleLevelNum _numTotalCombatPower = null!;
    [Field] RectTransform _deckEmotion = null!, _headerBp = null!;

    public StandardBattleLevelCenterView CenterView => _centerView;
    public List<StandardBattleLevelPanelView> Panels { get; } = [];
    /// <summary>
    /// AddPanel does not look at this itself, so the caller has to wait until it is true.
    /// </summary>
    public bool IsAbleToAddElements => _scrollRect.isAbleToAddElements;
    public RectTransform LevelSelect => _scrollRect.Rect;
    public RectTransform DeckEmotion => _deckEmotion;
    public RectTransform HeaderBp => _headerBp;

    public void SetBackgroundTexture(Sprite? sprite) => _imageBackground.Sprite = sprite;

    public void SetDeckData(BattleDeckModel deck)
    {
        _textDeckName.Value = deck.DeckName;
        _numTotalCombatPower.SetValue(BattleCommon.CalcChaostoneDeckPower(deck));
    }

    /// <summary>
    /// Returns the panel so that the caller can reach its select and detail buttons, which are not
    /// wired here.
    /// </summary>
    public StandardBattleLevelPanelView AddPanel(StandardBattleLevelData level)
    {
        var panel = _panelView.Create(Transform).GetComponent<StandardBattleLevelPanelView>()!;
        _scrollRect.AddElementOfContent(panel.Rect);
        panel.SetLevelData(level);
        Panels.Add(panel);
        return panel;
    }

    /// <summary>Begins at the foot of the list, and climbs to the target if there is one.</summary>
    public void SetPosition(int targetIndex)
    {
        // The foot is set first, so a target of -1, as from a search that found nothing, leaves
        // the list there. 0 is a real target.
        _scrollRect.NormalizedPosition = default;
        if (targetIndex >= 0) _scrollRect.MoveToTarget(targetIndex, false);
    }
}

public sealed class StandardBattleLevelNum() : SeparatedSpriteNumView("StandardBattleLevel_Num01");
public sealed class StandardBattleLevelNum02() : SeparatedSpriteNumView("StandardBattleLevel_Num02");
