/*
 * A panel with a single button, which the base class ties to the BackBtn command.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

public sealed class ResearchMainBackBtnView : ResearchMainButtonPanel
{
    [Field] OskorButton button = null!;

    protected override (OskorButton, CommandAction)[] Buttons => [(button, CommandAction.BackBtn)];
}
