/*
 * Moves the text box and the menu in or out, or clears the text box, as script rows ask.
 * BeginDoCommand first marks every finish flag as done and then clears the flags of the parts
 * concerned. Move starts the motions, whose callbacks belong to one flag each, and IsFinished goes
 * on once both flags are set. Undoing needs no motion: Put sets the parts on or off at once and
 * brings back the window state that SaveBeforeState kept.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Acts on the text box ("Window" in arg1), the menu ("Menu") or both, and goes on a frame after their motions.</summary>
public abstract class AdvCommandUiBase(AdvScenarioData row) : AdvCommandBase(row)
{
    [Flags]
    public enum UiType { Window = 1, Menu = 2, All = Window | Menu }

    /// <summary>
    /// Anything but the exact words "Window" and "Menu", a blank included, means both parts.
    /// </summary>
    readonly UiType uiType = row.arg1 switch { "Window" => UiType.Window, "Menu" => UiType.Menu, _ => UiType.All };
    readonly int windowType = row.arg3.Int(1);
    /// <summary>
    /// One callback for each part, because the two motions may end at different times and
    /// IsFinished has to tell them apart.
    /// </summary>
    Action? windowFinishCallBack, menuFinishCallBack;

    protected override AdvPace Pace => AdvPace.Hold;
    protected bool HasWindow => uiType.HasFlag(UiType.Window);
    bool HasMenu => uiType.HasFlag(UiType.Menu);

    protected override void SaveBeforeState() => WindowSaveBeforeState();

    protected override void SetDoCommandFinishCallBack() =>
        (windowFinishCallBack, menuFinishCallBack) = (Finishing(FinishFlag.UiWindow), Finishing(FinishFlag.UiMenu));

    protected override void BeginDoCommand()
    {
        // With "Menu" in arg1 just UiMenu is cleared. UiWindow stays on, so the part that does not
        // move counts as finished and cannot hold the story.
        FinishFlagAllOn();
        FinishFlagOff((HasWindow ? FinishFlag.UiWindow : 0) | (HasMenu ? FinishFlag.UiMenu : 0));
    }

    protected override void IsFinished()
    {
        // HasFlag with two flags joined asks for both of them, so the slower motion decides.
        if (FinishFlagType.HasFlag(FinishFlag.UiWindow | FinishFlag.UiMenu)) NextFrameCommand();
    }

    protected void Move(bool isIn)
    {
        if (HasWindow) Move(TextBox, windowFinishCallBack);
        if (HasMenu) Move(advView.Menu, menuFinishCallBack);
        Note(isIn);

        void Move(AdvUIItemBase part, Action? finish)
        {
            // A motion still under way from an earlier command is stopped before the new one
            // starts.
            part.Stop();
            if (isIn) part.In(finish);
            else part.Out(finish);
        }
    }

    /// <summary>Without a motion.</summary>
    protected void Put(bool isIn)
    {
        // A part that the row does not name becomes null here and is passed over by the calls
        // below.
        foreach (var part in (AdvUIItemBase?[])[HasWindow ? TextBox : null, HasMenu ? advView.Menu : null])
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
        // This runs for a row that names just the menu too; the text and the look in arg3 are
        // touched if the window is meant.
        advView.AdvCtrlWindow?.ResetTextBoxView();
        if (!HasWindow) return;
        TextBox.Clear();
        TextBox.ChangeWindow(windowType);
    }

    void Note(bool isIn)
    {
        // The title band goes to full screen when the menu leaves, and leaves full screen when the
        // menu comes in, unless the view itself is in full screen.
        if (HasMenu) advView.TitleResearch.ToggleFullScreen(!isIn || advView.IsFullScreen);
        advView.UiVewType = uiType == UiType.All ? AdvView.UiViewType.All : HasWindow ? AdvView.UiViewType.Window : AdvView.UiViewType.Menu;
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
        // Set by hand, since this command starts no motion and so never passes through Note.
        if (HasWindow) advView.UiVewType = AdvView.UiViewType.Window;
    }

    protected override void BackCommand() => WindowRestoreBeforeState();
}
