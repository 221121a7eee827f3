/*
 * Follows one visit to the private room, from its costume dialog to its database and the scenes
 * this leads to. The voices are heard first, in a part that opens the database itself and closes
 * it again, so the road has to open it anew for the card. Each way out is followed until the
 * room's scene is back, since the next step starts from there.
 */
using Pelso.Engine.Platform;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Playtest.Roads;

/// <summary>A costume is changed, voices are heard, and the database leads to a card's draw and to the stories, and back from both.</summary>
sealed class AffinityDataBaseRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.EnterRoom();
        var hero = DomainModelManager.GetVipRoomCharaModel();
        await walk.Tap("costumeChangeButton");
        await walk.Dialog<DearnessChangeCostumeDialog>();
        await walk.TapOf<ChangeCostumeItem>(1);
        await walk.Answer<DearnessChangeCostumeDialog>(1);
        // The hero was fetched before the change and is read again here, so the wait follows the
        // model and not the picture.
        await walk.Until(() => hero.CostumeLive2DId != hero.DefaultCostumeLive2DId && Walk.IsAtRest, "change the costume");
        await HearVoices(walk);
        await walk.Tap("dataBaseButton");
        await walk.Stop("Again", "cardButton");
        await walk.Tap("cardButton");
        await walk.Dialog<CardDetailDialog>();
        await walk.Tap("gashaBtn");
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.GashaReplay, "reach the replay");
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.DearnessVipRoop, "see the draw");
        // The return from the draw must bring the card's dialog back on top; only then does a step
        // back close it and free the tabs.
        await walk.Dialog<CardDetailDialog>();
        await walk.StepBack();
        await walk.Tap("tabs.2");
        await walk.Scene(SceneType.StorySelect);
        await walk.StepBack();
        await walk.Scene(SceneType.DearnessVipRoop);
    });

    static async Task HearVoices(Walk walk)
    {
        await walk.Tap("dataBaseButton");
        await walk.Tap("tabs.1");
        await walk.TapOf<DearnessDataBaseVoiceItem>(0);
        await walk.Stop("Voice", "iconPlay");
        // Moves the list on to entries that are still locked; the second after it lets the list
        // come to rest.
        await walk.Driver.Scroll(Driver.Middle(walk.Driver.Find("voiceTabRoot")!), -40);
        await walk.Wait(1);
        for (var locked = 0; locked < 3; locked++)
        {
            // The index counts the reachable entries with this caption. They keep it after the
            // answer, so 0, 1 and 2 are three different ones.
            await walk.Tap("？？？", locked);
            await walk.Answer<TextDialogM>();
            await walk.Wait(1);
        }
        await walk.StepBack();
        await walk.Stop("Room", "dataBaseButton");
    }
}
