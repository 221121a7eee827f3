/*
 * Passes the model's calls on to the centre, the difficulty list and the level list. The two lists
 * take turns: each switch plays one in and the other out, and its task ends when both are done.
 */
using static Pelso.Scene.Event.ClassEvent.ClassEventBattleLevelDefines;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelView : ViewBase
{
    [Field] ClassEventBattleLevelCenterView _viewCenter = null!;
    [Field] ClassEventBattleLevelViewSelectDifficulty _viewDifficulty = null!;
    [Field] ClassEventBattleLevelViewSelectLevel _viewLevel = null!;

    public void SetEventBattleInfo(ClassEventBattleLevelInfo info) => _viewCenter.SetInfo(info);
    public void SetBtlLive2D(CharaModel? leader) => _viewCenter.SetBtlLive2D(leader);
    public void SetBonusEnabled(bool isEnabled) => _viewDifficulty.SetBonusEnabled(isEnabled);
    public Task TaskDisplayBackground() => _viewCenter.TaskPlay(PlayKey.In);
    public Task TaskDisplayDifficulty() => TaskDisplaySwitch(true);

    public void SetButtonAction(Action<ButtonAction, int> action)
    {
        _viewDifficulty.SetButtonAction(action);
        _viewLevel.SetButtonAction(action);
    }

    public Task TaskDisplayLevel(ClassEventBattleLevelData data)
    {
        // The panels are built first, so that the list comes in with the levels of this
        // difficulty.
        _viewLevel.CreatePanel(data);
        return TaskDisplaySwitch(false);
    }

    /// <summary>
    /// True brings in the difficulties, false the levels. A part already in the wanted state
    /// finishes at once, so the first switch plays only one of them.
    /// </summary>
    Task TaskDisplaySwitch(bool isDifficulty) =>
        Task.WhenAll(_viewDifficulty.TaskPlay(isDifficulty ? PlayKey.In : PlayKey.Out), _viewLevel.TaskPlay(isDifficulty ? PlayKey.Out : PlayKey.In));
}
