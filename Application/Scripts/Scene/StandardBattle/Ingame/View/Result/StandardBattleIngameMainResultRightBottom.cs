/*
 * Holds the buttons at the lower right of the result, with the BP the player has against the
 * maximum.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Next, and beside it the report or the replay.</summary>
public sealed class StandardBattleIngameMainResultRightBottom : StandardBattleIngameMainAnimationBase, IStandardBattleIngameButton
{
    [Field] Text _textBp = null!;
    [Field] StandardBattleIngameButton[] _buttons = null!;
    [Field] SceneObject _replay = null!, _report = null!;

    /// <summary>
    /// All of them get the same handler, which tells them apart by the ButtonAction each one
    /// passes.
    /// </summary>
    public void SetButtonAction(Action<ButtonAction> action) => Array.ForEach(_buttons, button => button.SetButtonAction(action));
    public void SetCurrentBp(int value) => _textBp.Value = StringCategory.UIStandardBattle.Text("BP_Possession", value, CBPMax.BPMax);
    public void DisplayReplay() => SetDisplayButton(isReplay: true);
    public void HiddenSubButton() => SetDisplayButton(isReplay: false);

    /// <summary>
    /// Both public switches end here, so the state is written anew each time.
    /// </summary>
    void SetDisplayButton(bool isReplay)
    {
        _replay.SetActive(isReplay);
        _report.SetActive(false);
    }
}
