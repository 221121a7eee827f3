/*
 * Offers the commands for auto, skip and dialog repeat, and shows the state of each by a colour
 * set. The base panel gets the pairs of button and command from Buttons; the owner reports a
 * mode's state back through SetColorSelectIndex.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Auto, skip and repeat.</summary>
public sealed class ResearchMainRightBottomView : ResearchMainButtonPanel
{
    [Field] OskorButton buttonAuto = null!, buttonSkip = null!, _buttonLoop = null!;
    [Field] OskorColorSetController _colorSetSkip = null!, _colorSetAuto = null!, _colorSetLoop = null!;

    protected override (OskorButton, CommandAction)[] Buttons =>
        [(buttonAuto, CommandAction.Auto), (buttonSkip, CommandAction.Skip), (_buttonLoop, CommandAction.LoopDialog)];

    /// <summary>
    /// A command without a colour set here gives null, and the assignment is then dropped without
    /// an error.
    /// </summary>
    public void SetColorSelectIndex(CommandAction command, int index) =>
        (command switch { CommandAction.Auto => _colorSetAuto, CommandAction.Skip => _colorSetSkip, CommandAction.LoopDialog => _colorSetLoop, _ => null })
        ?.applyingColorSetIndex = index;

    /// <summary>The modes can be changed while a turn is being staged.</summary>
    public void SetScreenTapOverride() => ScreenTapManager.AddOverrideButton(new[] { buttonAuto, buttonSkip, _buttonLoop });
}
