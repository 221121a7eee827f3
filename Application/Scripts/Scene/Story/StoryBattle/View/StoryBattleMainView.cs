/*
 * Holds the blurred background and gives out the centre view, which StoryBattlePresenterMain uses
 * as its deck view.
 */
namespace Pelso.Scene.Story.StoryBattle;

public sealed class StoryBattleMainView : ViewBase
{
    [Field] BlurredImage _imageBackground = null!;
    [Field] StoryBattleMainCenterView _viewCenter = null!;

    public StoryBattleMainCenterView Center => _viewCenter;

    public void SetBackground(Sprite? sprite) => _imageBackground.Sharp = sprite;
}
