/*
 * Gives access to the centre part of the battle deck screen.
 */
namespace Pelso.Scene.Torix.TorixBattleDeck;

public sealed class TorixBattleDeckView : ViewBase
{
    [Field] TorixBattleDeckCenterView _viewCenter = null!;

    public TorixBattleDeckCenterView Center => _viewCenter;
}
