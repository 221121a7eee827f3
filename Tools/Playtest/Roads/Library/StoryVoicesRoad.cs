/*
 * Empties the stored voice folder, opens the class story list directly and taps row 1 twice. The
 * first download dialog is turned down, which must lead back to the list. In the second, voices
 * are switched off before it is confirmed, and then the story itself has to open.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.CacheClears;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>On a device without voices: a story is declined, chosen again, and read without them.</summary>
sealed class StoryVoicesRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var voices = CacheClearDeckMaker.CreateDeckMaker(false, false);
        voices.Directories.Add(Accessor.GetDirectory(PelsoPathGetter.CriVoiceBasePath, CatalogType.Storage)!);
        voices.Create().DeleteFiles();
        // This object is handed to the scene and kept here, because the last check reads from it
        // what the dialog has chosen.
        var data = new StorySelectData { ClassModel = DomainModelManager.GetClassModel(1) };
        StorySelectScene.ToNextScene(PresenterType.classStory, data);
        await walk.Shelf<StorySelectClassStoryView>();
        await walk.Tap(walk.Row(1).Object);
        await walk.Answer<StoryDLDialog>();
        await walk.Shelf<StorySelectClassStoryView>();
        await walk.Tap(walk.Row(1).Object);
        await walk.Dialog<StoryDLDialog>();
        await walk.Tap("voiceOffToggle");
        await walk.Answer<StoryDLDialog>(1);
        await walk.Story("AdvS02_0001_0001_0001");
        Walk.Expect(!data.IsVoiceDL);
    });
}
