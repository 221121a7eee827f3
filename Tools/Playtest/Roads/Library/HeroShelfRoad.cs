/*
 * Turns the ring of teams by each kind of input and then reads one story from a hero's page. Every
 * turn is followed by Reach, which waits for the ring to settle and checks the team, so each
 * expected number follows from the one before it. InReach finds the heroes that can be tapped at
 * that moment.
 */
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>Round the ring of teams by finger, arrow, tab and wheel, and through a hero's tabs with the filter on and off.</summary>
sealed class HeroShelfRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        StorySelectScene.ToNextScene(PresenterType.chrSelect, null);
        await walk.Shelf<StorySelectChrSelectView>();
        await Reach(1);
        var hero = InReach()[0];
        var rest = hero.Rect.Position.X;
        // Not awaited yet, so that the picture and the position are taken while the finger is
        // still moving.
        var drag = walk.Driver.Drag(new(300, 375), new(1100, 375), 20);
        await walk.Wait(.3);
        walk.Picture("Dragged");
        Walk.Expect(hero.Rect.Position.X > rest + 100);
        await drag;
        // A pull to the right goes one team back, and from 1 that is 5: the ring closes.
        await Reach(5);
        await walk.Tap("nextClassBtn");
        await Reach(1);
        // The tabs count from 0 and the teams from 1, so affPanels.3 is team 4.
        await walk.Tap("affPanels.3");
        await Reach(4);
        await walk.Tap("prevClassBtn");
        await Reach(3);
        await walk.Driver.Scroll(new(667, 375), -1);
        await Reach(4);
        await walk.Tap("affPanels.0");
        await Reach(1);

        await walk.Tap(InReach()[0].Object);
        await walk.Shelf<StorySelectChrStoryView>();
        await walk.Tap("tabs.3");
        await walk.Tap(walk.Row(1).Object);
        await walk.Story("AdvS04_0001_0001_0001");
        await walk.SkipStory();
        await walk.Answer<Scene.Dialog.RewardGet.RewardGetDialog>();
        await walk.Shelf<StorySelectChrStoryView>();
        await walk.Tap("tabs.3");
        await walk.Tap("readBtn");
        // The story just read is no longer new, so the filter leaves this tab empty.
        Walk.Expect(walk.Rows.Count == 0);
        await walk.Tap("tabs.0");
        // Turned off on another tab, the filter is off on tabs.3 as well.
        await walk.Tap("readBtn");
        await walk.Tap("tabs.3");
        Walk.Expect(walk.Rows is [StoryEntry { IsNew: false }]);
        await walk.BackTo<StorySelectChrSelectView>();
        await walk.Tap("affPanels.2");
        await Reach(3);
        await walk.Tap(InReach()[0].Object);
        await walk.Shelf<StorySelectChrStoryView>();
        await walk.BackTo<StorySelectChrSelectView>();
        // Team 3 is not the one the ring began with, so this shows that the place was kept.
        await Reach(3);

        List<StorySelectPanelChrSelect> InReach() => Walk.All<StorySelectPanelChrSelect>().FindAll(panel => walk.Driver.IsReachable(panel.Object));

        async Task Reach(long team)
        {
            await walk.Wait(1.5);
            walk.Picture($"Team {team}");
            // The list must hold somebody, because TrueForAll also passes on an empty one.
            Walk.Expect(InReach() is [_, ..] heroes && heroes.TrueForAll(panel => panel.Model.ClassId == team), $"the heroes of team {team}");
        }
    });
}
