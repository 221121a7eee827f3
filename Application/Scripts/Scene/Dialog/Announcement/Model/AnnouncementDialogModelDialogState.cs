/*
 * Gives the announcement dialog its own type of DialogStateModel, adding nothing.
 */
namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogModelDialogState : DialogStateModel;
