/*
 * Wears honors in three visits to the honor list and compares the worn pair after each. Visit
 * opens the list from the profile, runs the given steps and goes back, so Borne is read when the
 * list has been left. The visits build on one another: each expected pair follows from the one
 * before.
 */
using Pelso.Scene.Honor.HonorList;

namespace Pelso.Playtest.Roads;

/// <summary>Honors are set, swapped and taken off. The server hears of it when the list is left.</summary>
sealed class HonorsRoad : Road
{
    /// <summary>
    /// The pattern merely names the user and matches even null, so the default is not reached. An
    /// empty slot gives a null id.
    /// </summary>
    static (long?, long?) Borne => DomainModelManager.GetUserStatusModel() is var user ? (user.MainHonorModel?.HonorId, user.SubHonorModel?.HonorId) : default;

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.ByMenu("profileButton", SceneType.PlayerProfileTop);
        // Button 1 puts a listed honor into the second slot, here honor 2 beside honor 1.
        await Visit(walk, () => Choose(walk, Listed(1), 1));
        Walk.Expect(Borne == (1, 2));

        // On the main slot the same button swaps the two, so (1, 2) becomes (2, 1).
        await Visit(walk, () => Choose(walk, walk.Driver.Find("mainHonorPanel")!, 1));
        Walk.Expect(Borne == (2, 1));

        await Visit(walk, async () =>
        {
            // On the second slot it takes the honor off. The next tap finds the slot empty and
            // must open no dialog; button 2 then makes honor 1 the main one, which gives (1,
            // null).
            await Choose(walk, walk.Driver.Find("subHonorPanel")!, 1);
            await walk.Tap("subHonorPanel");
            await walk.Stop("empty slot");
            Walk.Expect(!DialogManager.Waiting.Any());
            await Choose(walk, Listed(0), 2);
        });
        Walk.Expect(Borne == (1, null));
    });

    /// <summary>
    /// Goes by the cell's own index, not by its position among the shown cells. A place that is not
    /// shown makes First throw.
    /// </summary>
    static SceneObject Listed(int place) => Walk.All<HonorListViewMain>()[0].List.Shown<HonorListPanel>().First(cell => cell.Index == place).Icon.Object;

    static async Task Visit(Walk walk, Func<Task> choose)
    {
        await walk.Tap("buttonHonor");
        await walk.Scene(SceneType.HonorList);
        await choose();
        await walk.Back();
        await walk.Scene(SceneType.PlayerProfileTop);
    }

    static async Task Choose(Walk walk, SceneObject panel, int button)
    {
        await walk.Tap(panel);
        await walk.Answer<HonorInfoDialog>(button);
        await walk.Settle("chosen");
    }
}
