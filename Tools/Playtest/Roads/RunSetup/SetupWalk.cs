using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.ResearchDeck;

namespace Pelso.Playtest;

/// <summary>Steps on the screen before a run.</summary>
public static class SetupWalk
{
    /// <summary>Waits until that page stands alone.</summary>
    public static Task Page<TPage>(this Walk walk) where TPage : ResearchDeckViewBase => walk.Stop(typeof(TPage).Name, static () =>
        Walk.IsAtRest && DialogManager.Waiting.Count == 0 && Walk.All<IResearchDeckViewDisplaySelectType>() is [TPage]);

    /// <summary>Past the heroes, with the deck's own.</summary>
    public static async Task SkipHeroes(this Walk walk)
    {
        await walk.Page<ResearchDeck01View>();
        await walk.Tap("デッキから選ぶ");
        await walk.Page<ResearchDeck02View>();
    }

    /// <summary>Taps a support's place, from 1, filled or not.</summary>
    public static async Task TapSupport(this Walk walk, int place)
    {
        await walk.Until(static () => Walk.IsAtRest && DialogManager.Waiting.Count == 0, "edit the deck");
        await walk.Driver.Tap(Driver.Middle(walk.Driver.Find($"supportCards.{place - 1}")!));
    }

    /// <summary>The first loan on offer.</summary>
    public static async Task Borrow(this Walk walk)
    {
        await walk.TapSupport(4);
        await walk.Dialog<RentalSupportSelectDialog>();
        await walk.Tap("scrollRect/button");
        await walk.Page<ResearchDeck02View>();
    }

    /// <summary>In the open picker.</summary>
    public static async Task PickCard(this Walk walk, int index)
    {
        await walk.Dialog<ListCard01Dialog>();
        await walk.Tap(Walk.All<ListCard01DialogContentCard>().Single(cell => cell.Index == index).Object.FindBelow("iconButton")!);
        await walk.Answer<ListCard01Dialog>(1);
    }

    /// <summary>From the first page to the map, with the saved deck and a loan.</summary>
    public static async Task ReachMap(this Walk walk)
    {
        await walk.SkipHeroes();
        await walk.Borrow();
        await walk.Tap("next");
        await walk.Page<ResearchDeck03View>();
    }

    /// <summary>From the map through the last question.</summary>
    public static async Task SetOut(this Walk walk)
    {
        await walk.Tap("start");
        await walk.Dialog<ResearchDeckCheckDialogConfirm>();
        await walk.Tap("start");
    }
}
