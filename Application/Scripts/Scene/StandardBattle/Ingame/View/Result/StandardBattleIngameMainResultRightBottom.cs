namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Next, and beside it the report or the replay.</summary>
public sealed class StandardBattleIngameMainResultRightBottom : StandardBattleIngameAnimationBase
{
    [Field] Text _textBp = null!;
    [Field] SceneObject _replay = null!, _report = null!;

    public void SetCurrentBp(int value) => _textBp.Value = StringCategory.UIStandardBattle.Text("BP_Possession", value, CBPMax.BPMax);

    public void DisplayReplay() => SetDisplayButton(isReplay: true);
    public void HiddenSubButton() => SetDisplayButton(isReplay: false);

    void SetDisplayButton(bool isReplay)
    {
        _replay.SetActive(isReplay);
        _report.SetActive(false);
    }
}
