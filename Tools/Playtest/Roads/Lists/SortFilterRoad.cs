/*
 * Sorts and filters a card list in a first run, keeps the card ids in the order shown, and expects
 * the same sequence when the list is opened in a second run. The local list in Go carries the ids
 * from one run to the other, which is why its two lambdas are not static. The second run then
 * works the tabbed dialog, with a made-up result count in place of real stones.
 */
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogDefines;

namespace Pelso.Playtest.Roads;

/// <summary>A list is turned, sorted and filtered, and is as it was left after a restart; the tabbed dialog refuses an empty list.</summary>
sealed class SortFilterRoad : Road
{
    public override void Go(PlayedGame game)
    {
        List<long> left = [];
        game.Play(async walk => left = await Choose(walk));
        game.Play(async walk =>
        {
            var list = new SortedCardsSample();
            await list.Open(walk);
            await walk.Stop("after a restart", "タイプ");
            Walk.Expect(list.Cards.Select(static card => card.CardId).SequenceEqual(left));
            await ChooseOnTabs(walk);
        });
    }

    static async Task<List<long>> Choose(Walk walk)
    {
        var list = new SortedCardsSample();
        await list.Open(walk);
        await walk.Tap("orderTypeButton");
        await walk.Stop("rarest first", () => list.Cards[0].Rarity == CCardRarity.SSR);

        await walk.Tap("sortButton");
        await walk.Tap("sortParent/タイプ");
        await walk.Answer<SortDialog>(1);
        // Only the key was changed, so the first card must still have the higher value, as it did
        // with rarity.
        await walk.Until(() => list.Cards[0].AttributeType1 > list.Cards[^1].AttributeType1, "keep the order under the new key");

        await walk.Tap("filterButton");
        await walk.Tap("filterParent/SSR");
        await walk.TapInList("filterParent", "ネム");
        await walk.TapInList("filterParent", "登録済み");
        await walk.Answer<FilterDialog>(1);
        // The three filters together match no card. The message answers that, and the filter
        // dialog stays open beneath it with its choices until they are reset.
        await walk.Answer<TextDialogM>();
        await walk.Dialog<FilterDialog>();
        await walk.Tap("resetButton");
        await walk.Tap("filterParent/SR");
        await walk.Answer<FilterDialog>(1);
        await walk.Stop("filtered", () => list.Cards.Count > 0);

        await walk.Tap("filterButton");
        await walk.Tap("filterParent/R");
        // R is chosen but never confirmed. The check below then finds SR cards alone, so a
        // cancelled choice has not reached the list.
        await walk.Back();
        await walk.Stop("cancelled", static () => Walk.IsAtRest && !Walk.IsOpen<FilterDialog>());
        Walk.Expect(list.Cards.TrueForAll(static card => card.Rarity == CCardRarity.SR));
        return [.. list.Cards.Select(static card => card.CardId)];
    }

    /// <summary>
    /// Drives the tabbed dialog through its own callback: it notes the sort and filters it was
    /// asked about, and reports one result while the second filter is empty, otherwise none.
    /// </summary>
    static async Task ChooseOnTabs(Walk walk)
    {
        var asked = "";
        var args = new SortFilterWithTabDialogArgs
        {
            ActiveType = ActiveType.Sort, SortValue = 2,
            FuncGetFilterResult = (sort, filters) =>
            {
                asked = $"{sort} {string.Join(' ', filters)}";
                return filters[1].Bits == 0 ? 1 : 0;
            },
        };
        args.SetFilterValue([(1, 1), (2, 0), (3, 0)]);
        var result = SortFilterRentalChaostoneDialog.Open(new(args, 20), CancellationToken.None);
        await walk.Tap("sortParent/青");
        // A second tap on the chosen sort must not switch it off, so exactly one toggle is still
        // on.
        await walk.Tap("sortParent/青");
        Walk.Expect(Walk.All<Toggle>().Count(static toggle => toggle.IsOn) == 1);
        await walk.Tap("topButtonSet/絞り込み");
        await walk.Tap("filterParent/シオン");
        await walk.TapInList("filterParent", "黄");
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        // The first filter started with bit 1 and gained 4, making 5; the second went from 0 to 4.
        // With bits in the second filter the callback returns 0, so the dialog refuses to close
        // and its task is still open.
        Walk.Expect(asked == "32 (1, 5) (2, 4) (3, 0)" && !result.IsCompleted, asked);

        await walk.Tap("resetButton");
        await walk.Answer<SortFilterRentalChaostoneDialog>(1);
        // The reset clears the bit given at the start as well and sets the sort to 1. The second
        // filter is then 0, the callback returns 1, and the dialog may close, with the filter tab
        // as the active one.
        Walk.Expect(await result == new SortFilterWithTabDialog.DialogResult(false, ActiveType.Filter) && asked == "1 (1, 0) (2, 0) (3, 0)", asked);
    }
}
