using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>
/// The run of a command. The class "AdvCommand" + keyword is made from the row when the script loads. <see cref="DoCommand"/> hands
/// <see cref="finishCallBack"/> to its effect, and <see cref="Pace"/> decides whether the story waits for that.
/// </summary>
public abstract class AdvCommandBase(AdvScenarioData row) : IAdvCommand
{
    public const string ClassPrefix = "AdvCommand";

    [Flags]
    public enum FinishFlag { Text = 1, Sound = 2, Tween = 4, UiMenu = 8, UiWindow = 16 }

    protected readonly AdvView advView = AdvView.Instance;
    protected readonly string label = row.arg1.Or("");
    protected readonly bool commandNoWait = row.pageCtrl == AdvSetting.NoWait, commandWait = row.pageCtrl == AdvSetting.Wait;
    /// <summary>Serves once, and no more when the command has been undone.</summary>
    protected Action? finishCallBack;
    bool _isInit;
    int _run;
    int windowTypeOrigin;
    string chrNameOrigin = "", chrNameBoxColorOrigin = "", textOrigin = "";
    float textFontSizeOrigin;

    public bool IsCommandWait { get; set; }
    public bool IsExecuted { get; set; }
    public FinishFlag FinishFlagType { get; set; }
    public int Seq { get; } = row.seq.Int();
    public string Command => GetType().Name[ClassPrefix.Length..];
    public string Label => label;
    protected AdvScenarioData Row => row;
    protected AdvCommandData advCommandData => advView.CommandData;
    protected AdvMasterData MasterData => advView.MasterData;
    protected AdvTextBoxBase TextBox => advView.TextBox;
    protected virtual AdvPace Pace => AdvPace.Immediate;

    string Place => $"{MasterData.ScenarioDatas.sheetName} {this}";
    bool WaitsForEffect => Pace is AdvPace.Finish || Pace is AdvPace.UnlessNoWait && !commandNoWait || Pace is AdvPace.OnWait && commandWait;

    public override string ToString() => $"[{Seq}][{Command}][{label}]";

    /// <summary>Finds or makes what the command acts on, at its first run. Without it the row is passed over.</summary>
    protected virtual bool Init() => true;

    protected virtual void SaveBeforeState() { }

    protected virtual void SetDoCommandFinishCallBack() => finishCallBack = Once(() =>
    {
        Finished();
        if (WaitsForEffect) NextCommand();
    });

    protected virtual void BeginDoCommand() { }

    protected abstract void DoCommand();

    /// <summary>The effect has ended, whether the story has waited for it or not.</summary>
    protected virtual void Finished() { }

    protected virtual void EndDoCommand()
    {
        if (Pace == AdvPace.NextFrame) NextFrameCommand();
        else if (Pace != AdvPace.Hold && !WaitsForEffect) NextCommand();
    }

    /// <summary>A tap while the command holds the story.</summary>
    protected virtual void DoCommandInTapAction() { }

    protected virtual void NextPreExecCommand() { }

    protected virtual void BackCommand() { }

    protected virtual bool BackCommandWait() => false;

    protected virtual void SoundStop() { }

    /// <summary>Asked by a command that waits for several effects whenever one of them has ended.</summary>
    protected virtual void IsFinished() { }

    /// <summary>What becomes of the story when the command cannot run.</summary>
    protected virtual void Failed() => NextCommand();

    public virtual void AdvWaitClear() => WaitClear();

    public virtual void AdvEndProcess() { }

    public void MoveCommand()
    {
        _run++;
        AdvUtil.LogCommand(this);
        advView.IsNextCommandExec = false;
        (IsCommandWait, IsExecuted) = (true, true);
        try
        {
            if (_isInit = _isInit || Init())
            {
                SaveBeforeState();
                SetDoCommandFinishCallBack();
                BeginDoCommand();
                DoCommand();
                EndDoCommand();
                return;
            }
            AdvUtil.LogError($"初期化失敗 {Place}");
        }
        catch (Exception fault)
        {
            AdvUtil.PrintException(Place, fault);
        }
        Failed();
    }

    public bool CanNextCommand()
    {
        if (IsCommandWait)
        {
            DoCommandInTapAction();
            return false;
        }
        advView.EndTextLipSync();
        return !IsCommandWait;
    }

    public void BackButtonCommand()
    {
        _run++;
        finishCallBack = null;
        if (_isInit) AdvUtil.Attempt(this, BackCommand);
        WaitClear();
    }

    public bool BackButtonCommandWait() => BackCommandWait();

    public void OutSoundStop() => SoundStop();

    public void NextPrevMoveCommand() => NextPreExecCommand();

    public IAdvCommand CloneCommand() => (IAdvCommand)MemberwiseClone();

    /// <summary>A callback for an effect of this run: it serves once, and not after the command has been undone.</summary>
    protected Action Once(Action action)
    {
        var (run, isSpent) = (_run, false);
        return () =>
        {
            if (isSpent || run != _run) return;
            isSpent = true;
            action();
        };
    }

    protected void SetWait() => IsCommandWait = true;

    protected void WaitClear() => IsCommandWait = false;

    /// <summary>The next command runs inside this call.</summary>
    protected void NextCommand() => LetGo(false);

    protected void NextFrameCommand() => LetGo(true);

    protected void FinishFlagOn(FinishFlag flags) => FinishFlagType |= flags;

    /// <summary>A callback for one of several effects.</summary>
    protected Action Finishing(FinishFlag ended) => Once(() =>
    {
        FinishFlagOn(ended);
        IsFinished();
    });

    protected void FinishFlagOff(FinishFlag flags) => FinishFlagType &= ~flags;

    protected void FinishFlagAllOn() => FinishFlagType = Enum.GetValues<FinishFlag>().Aggregate(static (all, flag) => all | flag);

    protected Vector3 GetLayerData(string layer)
    {
        if (layer.IsBlank) return default;
        if (MasterData.LayerDatas.TryGetValue(layer, out var spot)) return new(spot.posX.Float(), spot.posY.Float(), spot.posZ.Float());
        AdvUtil.LogError($"指定されたレイヤーが見つかりません {Place} {layer}");
        return default;
    }

    protected string ReplacePlayerName(string text) => advView.Player.ReplaceName(text);

    protected void WindowSaveBeforeState() => (windowTypeOrigin, chrNameOrigin, chrNameBoxColorOrigin, textFontSizeOrigin, textOrigin) =
        (TextBox.CurrentWindowType, TextBox.ChrName, TextBox.ChrColorCode, TextBox.FontSize, TextBox.Text);

    protected void WindowRestoreBeforeState()
    {
        TextBox.ChangeWindow(windowTypeOrigin);
        TextBox.SetCharaName(chrNameOrigin, chrNameBoxColorOrigin);
        TextBox.SetFontSize(textFontSizeOrigin);
        TextBox.SetText(textOrigin);
        TextBox.EnableCngtxt(textOrigin.Length > 0);
    }

    /// <summary>One of the sounds that every screen may use, at the story's volume.</summary>
    protected void PlayCommonSe(int number)
    {
        var (sheet, cue) = SePlayer.GetCommonCueSData(number);
        var player = advView.AddCueSheetSe($"SE/{sheet}", true, false);
        player.ResetSettings();
        player.PlaySe(cue);
    }

    // The end of an effect that the story has left behind must not count as a tap on a later command.
    void LetGo(bool isNextFrame)
    {
        WaitClear();
        if (advView.CurrentCommand == this) advView.NextCommand(isNextFrame);
    }
}
