/*
 * Sets the deck screen's background and hands out the centre view, which shows the boss and the
 * boost.
 */
namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleDeckView : ViewBase
{
    [Field] BlurredImage _imageBackground = null!;
    [Field] ClassEventBattleDeckCenterView _viewCenter = null!;

    public ClassEventBattleDeckCenterView Center => _viewCenter;

    public void SetBackground(Sprite? sprite) => _imageBackground.Sharp = sprite;
}
