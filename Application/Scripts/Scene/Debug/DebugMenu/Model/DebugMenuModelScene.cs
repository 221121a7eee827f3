/*
 * Passes each of the menu's plain scene changes on to the target scene's own ToNextScene.
 */
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuModelScene : ModelBase
{
    public void MoveToHomeTop() => HomeTopScene.ToNextScene();
    public void MoveToTitleTop() => TitleTopScene.ToNextScene();
    public void MoveToDebugBoot() => DebugBootScene.ToNextScene();
}
