/*
 * Scrolls long lists with the mouse wheel and checks that both ends can be reached. Play starts a
 * game for a player of kind Hoarder and disposes it after the visit. One test goes through whole
 * screens, the other through picker dialogs, and both leave the scrolling to Turn.
 */
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.Item.ItemList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.Scene.Torix.TorixChaostoneSell;
using Pelso.Server;

namespace Pelso.Application.Tests.Lists;

public sealed class WheelTests
{
    static void Play(Func<Walk, Task> visit)
    {
        using var game = new PlayedGame(new(FirstPlayer.Hoarder));
        game.Play(visit);
    }

    [Fact]
    public void The_wheel_turns_the_lists_of_people_items_cards_and_stones_to_their_ends() => Play(static async walk =>
    {
        (SceneType Scene, Action Open, string? Tab)[] lists =
        [
            (SceneType.FriendList, FriendListScene.ToNextScene, null), (SceneType.HonorList, HonorListScene.ToNextScene, null),
            (SceneType.ItemList, ItemListScene.ToNextScene, "strengthenItemButton"), (SceneType.TorixCardList, TorixCardListScene.ToNextScene, null),
            (SceneType.TorixChaostoneList, TorixChaostoneListScene.ToNextScene, null),
            (SceneType.TorixChaostoneSell, TorixChaostoneSellScene.ToNextScene, null),
        ];
        foreach (var (scene, open, tab) in lists)
        {
            open();
            await walk.Scene(scene);
            if (tab != null) await walk.Tap(tab);
            await Turn(walk);
        }
    });

    [Fact]
    public void The_wheel_turns_every_picker_to_its_end() => Play(static async walk =>
    {
        foreach (var open in new Func<Task>[]
        {
            static () => SelectCardDialog.Open(SelectCardDialog.DialogType.FriendCard, null, default),
            static () => SelectRentalChaostoneDialog.Open(null, default), static () => ChaostoneListDialog.Open(new(), default),
        })
        {
            // The task is kept and not awaited yet, because the dialog has to be scrolled and
            // closed first.
            var closed = open();
            await walk.Until(static () => DialogManager.Waiting.Any() && ScreenTapManager.IsEnabledTap, "open");
            await Turn(walk);
            await walk.Back();
            await closed;
        }
    });

    /// <summary>
    /// Turns the last list found down to position 0 and then up to 1, with the pointer over its
    /// middle.
    /// </summary>
    static async Task Turn(Walk walk)
    {
        await walk.Wait(1);
        var list = Walk.All<ListView>()[^1].Scroll;
        foreach (var (end, notches) in new[] { (0f, -5), (1f, 5) })
        {
            // A list that already stands at the end would prove nothing, so it must start more
            // than .01 away.
            Assert.NotEqual(end, list.VerticalNormalizedPosition, .01f);
            for (var turns = 0; MathF.Abs(list.VerticalNormalizedPosition - end) > .001f; turns++)
            {
                // Ends the loop with a message if the list is stuck, where it would otherwise turn
                // forever.
                Assert.True(turns < 100, $"{list.Object.Path} stays at {list.VerticalNormalizedPosition}");
                await walk.Driver.Scroll(Driver.Middle(list.Object), notches);
            }
        }
    }
}
