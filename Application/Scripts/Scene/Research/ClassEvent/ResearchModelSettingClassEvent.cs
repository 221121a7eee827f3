/*
 * Passes the event's id to the settings dialog through its arguments.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchModelSettingClassEvent(long eventId) : ResearchModelSetting
{
    protected override void AddDialogArgs(ResearchSettingDialog.DialogArgs args) => args.ClassEventId = eventId;
}
