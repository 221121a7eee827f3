using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Acts on the text box ("Window" in arg1), the menu ("Menu") or both, and goes on a frame after their motions.</summary>
public abstract class AdvCommandUiBase(AdvScenarioData row) : AdvCommandBase(row)
{
    protected readonly int windowType = row.arg3.Int(1);

    protected override AdvPace Pace => AdvPace.Hold;
    protected bool HasWindow => label != "Menu";
    protected bool HasMenu => label != "Window";

    protected override void SaveBeforeState() => WindowSaveBeforeState();

    protected void Move(bool isIn)
    {
        FinishFlagAllOn();
        FinishFlagOff((HasWindow ? FinishFlag.UiWindow : 0) | (HasMenu ? FinishFlag.UiMenu : 0));
        if (HasWindow) Move(advView.TextBox, FinishFlag.UiWindow);
        if (HasMenu) Move(advView.Menu, FinishFlag.UiMenu);
        Note(isIn);

        void Move(AdvUIItemBase part, FinishFlag flag)
        {
            var finish = Once(() =>
            {
                FinishFlagOn(flag);
                if (FinishFlagType.HasFlag(FinishFlag.UiWindow | FinishFlag.UiMenu)) NextFrameCommand();
            });
            part.Stop();
            if (isIn) part.In(finish);
            else part.Out(finish);
        }
    }

    /// <summary>Without a motion.</summary>
    protected void Put(bool isIn)
    {
        foreach (var part in (AdvUIItemBase?[])[HasWindow ? advView.TextBox : null, HasMenu ? advView.Menu : null])
        {
            part?.Stop();
            if (isIn) part?.On();
            else part?.Off();
        }
        if (HasWindow) WindowRestoreBeforeState();
        Note(isIn);
    }

    protected void EmptyWindow()
    {
        if (!HasWindow) return;
        advView.TextBox.Clear();
        advView.TextBox.ChangeWindow(windowType);
    }

    void Note(bool isIn)
    {
        if (HasMenu) advView.TitleResearch.ToggleFullScreen(!isIn || advView.IsFullScreen);
        advView.UiVewType = !HasWindow ? AdvView.UiViewType.Menu : !HasMenu ? AdvView.UiViewType.Window : AdvView.UiViewType.All;
    }
}

public sealed class AdvCommandUi(AdvScenarioData row) : AdvCommandUiBase(row)
{
    protected override void DoCommand()
    {
        EmptyWindow();
        Move(true);
    }

    protected override void BackCommand() => Put(false);
}

public sealed class AdvCommandUiOff(AdvScenarioData row) : AdvCommandUiBase(row)
{
    protected override void DoCommand() => Move(false);

    protected override void BackCommand() => Put(true);
}

/// <summary>Empties the text box and gives it another look.</summary>
public sealed class AdvCommandUiChange(AdvScenarioData row) : AdvCommandUiBase(row)
{
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand()
    {
        EmptyWindow();
        if (HasWindow) advView.UiVewType = AdvView.UiViewType.Window;
    }

    protected override void BackCommand() => WindowRestoreBeforeState();
}
