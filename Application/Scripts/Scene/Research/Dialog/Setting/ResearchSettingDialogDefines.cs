/*
 * Names what a setting button can ask for; the model answers None with a completed task.
 */
namespace Pelso.Scene.Research;

public static class ResearchSettingDialogDefines
{
    public enum ButtonActionType { None, Auto, Skip, Option, DeckCheck, Retirement }
}
