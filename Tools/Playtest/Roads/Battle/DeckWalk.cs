/*
 * Holds the steps that battle scripts share: reading the deck on show, entering a story battle,
 * picking stones and listening to the guide. View, Deck and Stones are looked up at each use, so
 * they follow the screen but need an open deck screen. The extension methods on Walk tap and
 * scroll as a player would, and wait for rest or for closed dialogs where the next step depends on
 * it.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Platform;
using Pelso.Scene.Adv;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StoryBattle;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest;

/// <summary>Steps on the deck screens.</summary>
public static class DeckWalk
{
    /// <summary>
    /// Fails when no deck screen is open, since there is then no first element.
    /// </summary>
    public static BattleDeckViewBase View => Walk.All<BattleDeckViewBase>()[0];

    /// <summary>The deck that is on show.</summary>
    public static BattleDeckData Deck => View.ActivePanel.Deck!;

    /// <summary>
    /// A new array at each call, so a kept one still shows the deck as it was. Slot 1 is at index
    /// 0, and an empty slot reads -1.
    /// </summary>
    public static long[] Stones => [.. Deck.GetAllChaostoneModel().Select(static slot => slot.ChaostoneNo)];

    /// <summary>The deck that was used last, in an editor without a screen.</summary>
    public static BattleDeckData Unshown(int effectiveAttribute = -1, ClassEventModel? classEvent = null)
    {
        // The attribute and the event are set before Initialize, so that they are in place when
        // the deck is loaded.
        var control = new BattleDeckControl();
        control.SetEffectiveAttribute(effectiveAttribute);
        if (classEvent != null) control.SetClassEventModel(classEvent);
        using var unloaded = new BattleDeckResourceHandler();
        control.Initialize(unloaded, CancellationToken.None);
        return control.ActiveDeckData;
    }

    /// <summary>As the library does for a paragraph with a battle.</summary>
    public static void EnterStoryBattle(long battleId)
    {
        var battle = DomainModelManager.GetStoryMainBattleModelById(battleId)!;
        var paragraph = DomainModelManager.GetStoryMainParagraphModel(battle.StoryMainParagraphId)!;
        // The scenario is shared static state and is set before the scene change below.
        AdvUtil.Scenario = AdvScenarioId.Of(paragraph.GetAdvScriptPath());
        var data = new StorySelectData { MainChapterModel = paragraph.StoryMainChapterModel, IsVoiceDL = true };
        StoryBattleScene.ToNextScene(new(battle, Story(), Story()));

        StoryAdvScene.SceneArgs Story() => new() { ViewPresenterType = PresenterType.mainStory, StoryData = data };
    }

    extension(Walk walk)
    {
        /// <summary>The player has heard neither guide to battles.</summary>
        public Task ForgetGuides(bool knowsOthers = false)
        {
            // Has every bit set but those of the two battle guides. If their bits were 0 and 1,
            // flags of 1111 would become 1100.
            const long Others = ~(1L << (int)CSubTutorialType.StoryBattle | 1L << (int)CSubTutorialType.StandardBattle);
            // Either marks all other guides as heard or keeps their flags as they are. The result
            // is written to the device's data here and to the server's below, so that both sides
            // agree.
            var flags = ServerDataManager.GetUUser().SubTutorialFlags = (knowsOthers ? long.MaxValue : ServerDataManager.GetUUser().SubTutorialFlags) & Others;
            walk.Game.Arrange(visit => visit.Player.User.SubTutorialFlags = flags);
            return TutorialManager.SwitchToDownloadResource(default);
        }

        public async Task TapSlot(int col)
        {
            // A dialog that is still open or closing could catch the tap, so both conditions are
            // awaited.
            await walk.Until(static () => Walk.IsAtRest && DialogManager.Waiting.Count == 0, "see the deck");
            await walk.Wait(.5);
            await walk.Driver.Tap(Driver.Middle(View.ActivePanel.GetChaostone(col).Object));
        }

        /// <summary>Turns the wheel over the open list of stones until that one can be tapped.</summary>
        public async Task PickStone(long chaostoneNo)
        {
            // The same saved filter and sorting as the list's own are applied, so that this place
            // equals the index of the cell. A stone that the filter hides gives -1, matches no
            // cell and ends in the failed check below.
            var (filter, sort) = SortFilterSettingSaveDataManager.Load(nameof(PelsoLocalSaveKey.ChaostoneDialogList));
            var place = SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(filter, sort).FindIndex(stone => stone.ChaostoneNo == chaostoneNo);
            var grid = Walk.All<ChaostoneListDialogView>()[0].Grid;
            // Only the cells on show can be found, so the button is looked up again after each
            // notch. It must also be reachable, since a cell may exist while something covers it.
            for (var notches = 0; Button() is not { } shown || !walk.Driver.IsReachable(shown); notches++)
            {
                Walk.Expect(notches < 200, $"stone {chaostoneNo} in the list");
                await walk.Driver.Scroll(Driver.Middle(grid.Object), -1);
            }
            await walk.Wait(1);
            // Looked up once more after the wait, because the cell found earlier may have come to
            // show another stone.
            await walk.Tap(Button()!);
            await walk.Stop("picked", static () => DialogManager.Waiting.Count == 0 && Walk.IsAtRest);

            // When no cell matches, the default has no icon and the result is null, which keeps
            // the loop turning.
            SceneObject? Button() => grid.Shown<ChaostoneIcon01View>().FirstOrDefault(cell => cell.Index == place)
                .Icon?.Object.GetComponentsInChildren<OskorButton>().First().Object;
        }

        /// <summary>Taps on until the guide says that line, and takes its picture, and those of some lines on the way.</summary>
        public async Task HearGuideUntil(int last, params int[] onTheWay)
        {
            // The lines must be given in the order in which they are spoken, because the taps only
            // go forward.
            foreach (var line in onTheWay.Append(last))
            {
                await walk.TapUntil(() => Walk.All<Text>().Exists(label => label.Value == Guide.Text(line)), $"hear line {line}", 40);
                await walk.Wait(.6);
                await walk.Stop($"line {line}");
            }
        }

        /// <summary>A control that lies under the guide's filter.</summary>
        public Task TapThroughGuide(SceneObject target) => walk.Driver.Tap(Driver.Middle(target));

        public async Task ReadGuideHelp()
        {
            await walk.TapUntil(Walk.IsOpen<CarouselDialog>, "be given the help pages");
            await walk.Dialog<CarouselDialog>();
            for (var pages = 0; Walk.IsOpen<CarouselDialog>(); pages++)
            {
                Walk.Expect(pages < 20, "a last page");
                // The last reachable control of either name is taken, so the loop turns the pages
                // and closes the dialog without knowing how many there are.
                await walk.Tap(walk.Reachable().FindLast(static control => control.Name is "nextButton" or "closeButton")!);
                await walk.Wait(1);
            }
        }
    }
}
