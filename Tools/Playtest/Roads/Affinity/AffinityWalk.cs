/*
 * Adds steps to Walk for scripts that play the affinity screens. Those that enter a scene start
 * the change and return the task that waits for its arrival, so the caller must await it before
 * touching a control. GiveTeamMessages goes through Meanwhile, which changes the server's state
 * and then sends a request, and OpenTeamTab uncovers the tab where such messages are listed.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Server.Books;
using Pelso.Server.Frame;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Playtest.Roads;

public static class AffinityWalk
{
    public static Task EnterBase(this Walk walk)
    {
        DearnessTopScene.ToNextScene();
        return walk.Scene(SceneType.DearnessTop);
    }

    public static Task EnterRoom(this Walk walk)
    {
        DearnessVipRoomScene.ToNextScene();
        return walk.Scene(SceneType.DearnessVipRoop);
    }

    /// <summary>Something happens at the server, and an answer tells the device of it.</summary>
    public static Task Meanwhile(this Walk walk, Action<Visit> work)
    {
        // The work must come before the request, because an answer can only tell of what the
        // server already holds.
        walk.Game.Arrange(work);
        return APIMoveToLime.Request(CancellationToken.None);
    }

    /// <summary>The back key, once the last motion has ended.</summary>
    public static async Task StepBack(this Walk walk)
    {
        await walk.Until(static () => Walk.IsAtRest, "go back");
        await walk.Back();
        await walk.Wait(1);
    }

    public static async Task TapOf<T>(this Walk walk, int index) where T : Component
    {
        // Index 4 needs at least five components, so the count is awaited before the lookup. The
        // list is read again for the tap, as it may have changed during the wait.
        await walk.Until(() => Walk.IsAtRest && Walk.All<T>().Count > index, $"find {typeof(T).Name} {index}");
        await walk.Wait(.5);
        await walk.Tap(Walk.All<T>()[index].Object);
    }

    /// <summary>From the phone's list.</summary>
    public static async Task OpenChat(this Walk walk, long heroId)
    {
        // Waits until the list has at least one entry, then finds the hero by the name shown. The
        // id must belong to a known hero.
        await walk.Stop("Phone", static () => Walk.IsAtRest && Walk.All<DearnessTorixPhoneMessageGroupItem>().Count > 0);
        await walk.Tap(DomainModelManager.GetCharaModel(heroId)!.CharaName);
    }

    /// <summary>The texts of the chat's bubbles.</summary>
    public static List<string> Bubbles(this Walk _) =>
    [
        .. Walk.All<DearnessTorixPhoneMessage>().SelectMany(static bubble => bubble.Object.GetComponentsInChildren<Text>())
            .Where(static text => text.Object.Name == "messageName").Select(static text => text.Value),
    ];

    /// <summary>The teams' messages never arrive in the game, and their tab is hidden.</summary>
    public static Task GiveTeamMessages(this Walk walk) => walk.Meanwhile(static visit => visit.Give(CAllItemGetRouteType.ClassLv,
        visit.Masters<MLimeMessage>().Where(static message => message.LimeMessageCategory == (int)CLimeMessageCategory.Class)
            .Select(static message => new Reward(CCommonRewardType.LimeMessage, message.LimeMessageId, 1))));

    public static async Task OpenTeamTab(this Walk walk)
    {
        await walk.Tap("phoneBtn");
        await walk.Stop("Phone", "groupCharaTab");
        // The argument true includes inactive tabs; without it the hidden one would not be found
        // and could not be switched on for the tap below.
        foreach (var tab in Walk.All<DearnessTorixPhoneController>()[0].Object.GetComponentsInChildren<TorixPhoneGroupTabData>(true))
            tab.Object.SetActive(true);
        await walk.Tap("groupClassTab");
        await walk.Wait(1);
    }
}
