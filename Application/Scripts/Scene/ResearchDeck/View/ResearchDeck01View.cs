/*
 * Shows the heroes on looping panels, with tabs and dots that mark the chosen team. TaskSubInit
 * builds the panels, and SetCharaPanelData can fill them only after that. Taps on heroes, arrows
 * and tabs all go to the one action given to SetButtonAction. Each animation of the page runs
 * together with one of the background, handed over through SetTaskFunciton before the page is
 * first played.
 */
using OskorUI.ColorManagement;
using Pelso.CommonComponent.ResearchSupportDeck;
using Pelso.Engine.Templates;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>The teams' pages under their tabs.</summary>
public sealed class ResearchDeck01View : ResearchDeckViewBase, IResearchDeckViewDisplaySelectType
{
    [Field] LoopScrolllRect _loopScrolllRect = null!;
    [Field] Template _panelContent = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] ResearchDeckMainCharaSelectButton[] _buttons = null!;
    [Field] ResearchDeckMainCharaSelectClassPanel[] _classPanels = null!;
    [Field] ResearchSupportDeckPagenation[] _dots = null!;

    /// <summary>
    /// In the order in which the panels were added to the scroll, so that nodeIndex in
    /// SetCharaPanelData finds the right one. Empty until TaskSubInit has run.
    /// </summary>
    readonly List<ResearchDeckMainCharaSelectPanel> _charaSelectPanels = [];
    Action<ButtonActtionTypeCharaSelect, int> _actionButton = null!;
    Func<CancellationToken, Task> _funcTaskBackgroundOn = null!, _funcTaskBackgroundIn = null!, _funcTaskBackgroundOut = null!;

    public DisplaySelectType DisplaySelectType => DisplaySelectType.CharactorSelect;

    public void SetActionMoveActiveElement(Action<bool> action) => _loopScrolllRect.ActionMoveActiveElement = action;
    public void SetCharaPanelData(List<ResearchDeckCharaPanelData> heroes, int nodeIndex) => _charaSelectPanels[nodeIndex].SetPanelData(heroes);
    public void MoveScroll(bool isForward) => _loopScrolllRect.MoveScroll(isForward, null);
    public List<LoopScrolllRect.NodeStatus> GetNodesStatus() => _loopScrolllRect.GetNodesStatus();

    /// <summary>
    /// Page and background start together, and the task ends when the slower of them is done.
    /// </summary>
    public override Task TaskPlayOn(CancellationToken token) => Task.WhenAll(base.TaskPlayOn(token), _funcTaskBackgroundOn(token));
    public override Task TaskPlayIn(CancellationToken token) => Task.WhenAll(base.TaskPlayIn(token), _funcTaskBackgroundIn(token));
    public override Task TaskPlayOut(CancellationToken token) => Task.WhenAll(base.TaskPlayOut(token), _funcTaskBackgroundOut(token));

    public void SetTaskFunciton(Func<CancellationToken, Task> on, Func<CancellationToken, Task> enter, Func<CancellationToken, Task> leave) =>
        (_funcTaskBackgroundOn, _funcTaskBackgroundIn, _funcTaskBackgroundOut) = (on, enter, leave);

    public void SetButtonAction(Action<ButtonActtionTypeCharaSelect, int> action)
    {
        _actionButton = action;
        // The tabs derive from the same button class, so one loop serves both. The heroes aren't
        // among them: their panels reach the action through _actionButton.
        foreach (var button in _buttons.Concat(_classPanels)) button.ActionSetButtonEvent = action;
    }

    public void SetClassNames(IEnumerable<ClassModel> teams)
    {
        // Pairs by position, not by ClassIndex, so the teams must come in the order of the tabs.
        // Zip stops at the shorter side, and tabs left over keep their names.
        foreach (var (tab, team) in _classPanels.Zip(teams)) tab.SetName(team.ClassName);
    }

    public void SetSelectClass(CClassType classType)
    {
        // Teams count from 1, colour sets and dots from 0: team 3 takes set 2 and lights the dot
        // at index 2.
        _colorSetController.applyingColorSetIndex = (int)classType - 1;
        foreach (var tab in _classPanels) tab.SetSelected(tab.ClassIndex == classType);
        foreach (var (index, dot) in _dots.Index()) dot.SetActive(index + 1 == (int)classType);
    }

    protected override async Task TaskSubInit(CancellationToken token)
    {
        // The scroll can't take elements at once, so the panels wait for it.
        await Frames.Until(() => _loopScrolllRect.IsAbleToAddElements, token);
        for (var i = 0; i < CLASS_PANEL_MAX; i++)
        {
            var page = _panelContent.Create(_loopScrolllRect.Transform).GetComponent<ResearchDeckMainCharaSelectPanel>()!;
            // Reads _actionButton at the tap rather than now, so SetButtonAction may come before
            // or after the panels are built.
            page.SetButtonAction((action, arg) => _actionButton(action, arg));
            _loopScrolllRect.AddElementOfContent(page.Object.Rect);
            _charaSelectPanels.Add(page);
        }
        // Started last, when all the panels are in the scroll.
        await _loopScrolllRect.LoopStart(token);
    }
}
