/*
 * Names the presses that buttons of the release dialog report.
 */
namespace Pelso.Scene.Research;

public static class ChaoskillReleaseDialogDefine
{
    public enum ButtonAction { Select, Level, Reset, Release, Order }
}
