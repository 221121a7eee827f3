using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest;

public static class LibraryWalk
{
    extension(Walk walk)
    {
        public Task Shelf<TView>() where TView : StorySelectPageView =>
            walk.Stop(typeof(TView).Name, static () => Walk.IsAtRest && Walk.All<StorySelectPageView>() is [TView]);

        public Task TapPanel(string caption) => walk.Tap(Walk.All<StorySelectPanel>().First(panel => panel.Content?.Caption == caption).Object);

        public StorySelectPanelStory Row(int number) => Walk.All<StorySelectPanelStory>().First(row => row.Story.Number == number);

        public async Task BackTo<TView>() where TView : StorySelectPageView
        {
            await walk.Wait(.6);
            await walk.Back();
            await walk.Shelf<TView>();
        }
    }
}
