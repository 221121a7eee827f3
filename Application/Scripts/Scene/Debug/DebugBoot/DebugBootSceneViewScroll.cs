/*
 * Keeps the scene buttons in a list and in the scroll rect's content. AddButton and ClearButton
 * change both together, so that Buttons agrees with what is shown.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneViewScroll : ViewBase
{
    [Field] OskorScrollRect scrollRect = null!;

    readonly List<DebugBootSceneViewScrollButton> buttonList = [];

    public Transform ScrollRoot => scrollRect.Content!;
    public IEnumerable<DebugBootSceneViewScrollButton> Buttons => buttonList;

    public void ClearButton()
    {
        buttonList.Clear();
        scrollRect.Cleanup();
    }

    public void AddButton(DebugBootSceneViewScrollButton button)
    {
        buttonList.Add(button);
        scrollRect.AddElementOfContentWithForcing(button.ButtonTransform);
    }
}
