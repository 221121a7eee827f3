/*
 * Reads one unread story and one open episode from the library and checks what each leaves behind.
 * Both go through Open and Leave; the story must bring a reward and lose its new mark, the episode
 * must become a favourite through the story menu.
 */
using Pelso.Scene.Dialog.RewardGet;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>A story that is read for the first time brings its reward; an episode that is read as a story can be marked.</summary>
sealed class FirstReadingRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        // First throws if the player has no unread story; the same model is asked again after the
        // reading.
        var story = DomainModelManager.AllStoryDearnessModelCollection.First(static story => story.IsNew);
        await Open(story.GetAdvScriptPath());
        await walk.SkipStory();
        await walk.Answer<RewardGetDialog>();
        await Leave();
        Walk.Expect(!story.IsNew);

        var episode = DomainModelManager.AllResearchEpModelCollection.First(static episode => episode is { IsOpen: true, IsFavorite: false });
        await Open(episode.GetAdvScriptPath());
        await walk.StoryMenu("Favorite");
        await walk.SkipStory();
        await Leave();
        Walk.Expect(episode.IsFavorite);

        Task Open(string path)
        {
            StoryWalk.Read(path, PresenterType.favStory);
            // Waits for the story by its script's bare file name, without folder and extension.
            return walk.Story(Path.GetFileNameWithoutExtension(path));
        }

        Task Leave() => walk.Until(static () => SceneManager.CurrentSceneType != SceneType.StoryAdv && Walk.IsAtRest, "return to the library");
    });
}
