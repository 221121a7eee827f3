/*
 * Holds the centre view, on which the presenter works, and passes the backdrop to the background
 * image.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public sealed class StandardBattleDeckView : ViewBase
{
    [Field] BlurredImage _imageBackground = null!;
    [Field] StandardBattleDeckCenterView _viewCenter = null!;

    public StandardBattleDeckCenterView Center => _viewCenter;

    public void SetBackground(Sprite? sprite) => _imageBackground.Sharp = sprite;
}
