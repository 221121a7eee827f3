/*
 * Draws the levels of the research battle page as lists of buttons and reports presses through a
 * single callback. SetButtonAction must come before the first press, since the buttons in the
 * lists call the stored _action. SetLevels draws from the data it is given, so the selection lives
 * with the caller.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuResearchBattleView : ViewBase, IDebugMenuView
{
    [Field] IconGrid[] _lists = null!;
    [Field] OskorButton _buttonMove = null!;
    [Field] OskorButton _buttonBack = null!;

    Action<ResearchBattleButtonAction, int> _action = null!;

    public MenuType MenuType => MenuType.ResearchBattle;

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void SetButtonAction(Action<ResearchBattleButtonAction, int> action)
    {
        _action = action;
        // Both subscriptions last as long as the object's token, so a second call would add
        // another pair and report each press twice.
        _buttonMove.OnClickAsObservable().Subscribe(_ => action(ResearchBattleButtonAction.Move, 0)).RegisterTo(Object.Token);
        _buttonBack.OnClickAsObservable().Subscribe(_ => action(ResearchBattleButtonAction.Back, 0)).RegisterTo(Object.Token);
    }

    public void SetLevels((List<string> Texts, int Selected)[] levels)
    {
        // The last level decides: -1 there means no colour is chosen and the move stays disabled.
        // The array must not be empty.
        _buttonMove.Interactable = levels[^1].Selected >= 0;
        // The level number picks the list, so _lists needs at least as many entries as there are
        // levels.
        foreach (var (level, (texts, selected)) in levels.Index())
            _lists[level].Show<(int Index, string Item), DebugMenuResearchBattleButton>([.. texts.Index()], (button, entry, token) =>
            {
                button.Set(entry.Item, entry.Index == selected);
                // The level is cast straight to the action, so the select actions must be numbered
                // like the levels, from hero at 0 to colour at 3.
                button.OnClick.Subscribe(_ => _action((ResearchBattleButtonAction)level, entry.Index)).RegisterTo(token);
                return Task.CompletedTask;
            }, keepsPlace: true).Forget("choices");
    }

    /// <summary>Brings a choice that was restored into sight.</summary>
    public void SetScrollRectTargetIndex(int indexChara) => _lists[0].GetComponent<LoopScrollRectVertical>()!.List.RefillCells(indexChara);
}

public sealed class DebugMenuResearchBattleButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;
    [Field] OskorColorSetController _colorSet = null!;

    public Observable<Unit> OnClick => _button.OnClickAsObservable();

    /// <summary>
    /// Index 1 is the colour set of a chosen button, 0 that of the others.
    /// </summary>
    public void Set(string text, bool isSelect) => (_text.Value, _colorSet.applyingColorSetIndex) = (text, isSelect ? 1 : 0);
}
