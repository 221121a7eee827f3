/*
 * Shows the deck, points and tickets beside two lists, one of difficulties and one of levels.
 * SetInfo fills in the figures, and the Display methods hide one list and show the other.
 * DisplayLevel leaves the level list empty: the caller then adds the panels with AddPanel and
 * fills each through the ClassEventBossView it gets back.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.StandardBattle;
using Pelso.Scene.StandardBattle.StandardBattleLevel;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelView : ViewBase
{
    [Field] StandardBattleLevelCenterView _centerView = null!;
    [Field] OskorImage _imageBackground = null!, _imageTicket = null!;
    [Field] Text _txtDeckName = null!;
    [Field] EventTopSpriteNum _numTotalPower = null!, _numTotalEventPt = null!, _numTicket = null!;
    [Field] OskorButton[] _buttons = null!;
    [Field] Animator _viewDifficulty = null!, _viewLevel = null!;
    [Field] ScrollView _scrollRect = null!;
    [Field] Template _levelPanel = null!;

    /// <summary>
    /// Keeps what AddPanel created, so that DisplayLevel can destroy it.
    /// </summary>
    readonly List<SceneObject> _levelPanels = [];

    public StandardBattleLevelCenterView CenterView => _centerView;
    public IReadOnlyList<OskorButton> DifficultyButtons => _buttons;

    public void SetInfo(ClassEventModel classEvent, BattleDeckModel deck, ClassEventBattleModelPrefab pictures)
    {
        (_txtDeckName.Value, _imageBackground.Sprite) = (deck.DeckName, pictures.Background);
        // Fetched by its path, so the icon must already be in the loaded set.
        _imageTicket.Sprite = pictures.Resources.Get<Sprite>(classEvent.BossTicketItemModel!.GetIconExchangePath());
        _numTotalPower.SetValue(BattleCommon.CalcChaostoneDeckPower(deck, classEvent));
        _numTotalEventPt.SetValue(classEvent.CurrentEventPt);
        _numTicket.SetValue(classEvent.BossTicketItemModel.Num);
        // The bonus button is found by its place, so it must stay last in the template's array.
        _buttons[^1].Interactable = BattleClasssEventCommon.IsBonusOccurred(classEvent);
    }

    public void DisplayDifficulty() => Switch(_viewLevel, _viewDifficulty);

    /// <summary>With an empty list.</summary>
    public void DisplayLevel()
    {
        // The objects are destroyed first, as clearing the list alone would leave them in the
        // scroll view.
        foreach (var panel in _levelPanels) panel.Destroy();
        _levelPanels.Clear();
        Switch(_viewDifficulty, _viewLevel);
        // Without this the new list would open at the point to which the last one was scrolled.
        _scrollRect.Content!.AnchoredPosition = default;
    }

    public ClassEventBossView AddPanel()
    {
        // The new panel goes to the end of the list, where the next line picks it up.
        _levelPanels.Add(_levelPanel.Create(_scrollRect.Content!));
        return _levelPanels[^1].GetComponent<ClassEventBossView>()!;
    }

    static void Switch(Animator hidden, Animator shown)
    {
        hidden.Object.SetActive(false);
        shown.Object.SetActive(true);
        shown.Pose("In");
    }
}
