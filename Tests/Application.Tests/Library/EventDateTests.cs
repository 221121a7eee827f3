/*
 * Checks that an event's date does not follow the player's time zone: with the clock at UTC-5 the
 * list must still show 2023/11/27.
 */
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Application.Tests.Library;

public sealed class EventDateTests
{
    [Fact]
    public void An_event_has_the_same_date_wherever_the_player_is()
    {
        using var game = new PlayedGame(new() { Now = new(2026, 6, 10, 12, 0, 0, TimeSpan.FromHours(-5)) });
        game.Play(static async walk =>
        {
            StorySelectScene.ToNextScene(PresenterType.eventSelect, null);
            await walk.Shelf<StorySelectEventSelectView>();
            Assert.True(walk.IsShown("2023/11/27"));
        });
    }
}
