/*
 * Enters two screens where somebody speaks and leaves each for the item list, to see that the
 * voice ends with its screen.
 */
using Pelso.Engine.Sound;
using Pelso.Scene.Home;

namespace Pelso.Application.Tests.Sound;

public sealed class SpeakersTests
{
    [Fact]
    public void Who_speaks_on_a_screen_does_not_go_on_on_the_next()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            foreach (var speakers in (SceneGroupType[])[SceneGroupType.Exchange, SceneGroupType.Torix])
            {
                SceneEntrance.Enter(speakers);
                // The voice must be heard before leaving, or its absence afterwards would prove
                // nothing.
                await walk.Until(static () => Walk.IsAtRest && SoundManager.GetPlayingVoiceStatus() == PlaybackStatus.Playing, $"hear {speakers}");
                SceneEntrance.Enter(SceneGroupType.Item);
                await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.ItemList, "leave");
                Assert.Equal(PlaybackStatus.Removed, SoundManager.GetPlayingVoiceStatus());
            }
        });
    }
}
