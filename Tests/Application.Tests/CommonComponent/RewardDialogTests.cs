/*
 * Plays the reward and recovery dialogs as a player would and checks what they show and return. A
 * dialog is opened without awaiting its task, the walk then waits, looks and presses, and the task
 * is awaited last; awaiting it first would block on an answer that has yet to be given. Most
 * visits go through Play, one prepares the player's state during its own start of the game, and
 * the count of a recovery is checked without any game.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Platform;
using Pelso.Rules;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Dialog.RewardGet;
using static Pelso.Playtest.Samples.Specimens;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class RewardDialogTests
{
    static readonly CancellationToken Never = CancellationToken.None;

    static void Play(Func<Walk, Task> visit)
    {
        using var game = new PlayedGame(new());
        game.Play(visit);
    }

    [Fact]
    public void Rewards_come_under_the_title_of_their_kind_and_close_by_themselves_only_when_told() => Play(static async walk =>
    {
        // With both flags false the dialog is still up after a wait of 3 and has to be closed with
        // Back before its task can end.
        var ofHero = RewardGetDialog.Open(new([Reward(CCommonRewardType.Coin, 70)], false, false, RewardGetDialog.TitleType.DearnessReward), Never);
        await walk.Wait(3);
        Assert.True(walk.IsShown("親愛レベルの報酬") && walk.IsShown("70"));
        await walk.Back();
        await ofHero;

        // No rewards are passed, yet 1,500 must appear, so the dialog has to get them from
        // somewhere other than its argument. With both flags true it must still be up at 1.2 and
        // then close without a press.
        var ofClass = RewardGetDialog.Open(new(null, true, true, RewardGetDialog.TitleType.ClassReward), Never);
        await walk.Wait(1.2);
        Assert.True(walk.IsShown("クラスレベルの報酬") && walk.IsShown("1,500"));
        await walk.Until(() => ofClass.IsCompletedSuccessfully, "close by itself", 1);
    });

    [Fact]
    public void A_receipt_shows_a_bare_card_and_tells_only_of_what_has_words() => Play(static async walk =>
    {
        var card = Card(CCardRarity.SR);
        var voice = DomainModelManager.GetAllVoiceModelCollection()[0].ID;
        var receipt = RewardReceiptCompleteDialog.Open(
            [Reward(CCommonRewardType.Voice, 1, voice), Reward(CCommonRewardType.Coin, 5), Reward(CCommonRewardType.Card, 1, card.CardId)], Never);
        await walk.Dialog<RewardReceiptCompleteDialog>();
        Assert.True(walk.IsShown($"「{card.CardName}」\n{card.CharaModel.CharaName}"));
        // Only IconItemView cells are gathered: index 0 answers to the voice and index 1 to the
        // coins, in the order they were passed.
        var icons = Walk.All<IconItemView>();
        // The coins are held twice to show that their details can open again after having closed.
        foreach (var (icon, hasWords) in new[] { (icons[0], false), (icons[1], true), (icons[1], true) })
        {
            var (end, hasOpened) = (Clock.UnscaledTime + 2, false);
            // The hold ends when the words appear or when 2 seconds of unscaled time are over, and
            // the assignment inside the condition remembers which it was. For the voice, running
            // out of time is the expected end.
            await walk.Driver.HoldUntil(Driver.Middle(icon.Object), () => (hasOpened = walk.IsShown("期限なし")) || Clock.UnscaledTime > end);
            Assert.Equal(hasWords, hasOpened);
            await walk.Wait(1);
            Assert.False(walk.IsShown("期限なし"));
        }
        await walk.Answer<RewardReceiptCompleteDialog>();
        await receipt;
    });

    [Fact]
    public void A_pop_up_goes_when_what_is_held_is_hidden() => Play(static async walk =>
    {
        var receipt = RewardReceiptCompleteDialog.Open(Reward(CCommonRewardType.Coin, 5), Never);
        await walk.Dialog<RewardReceiptCompleteDialog>();
        var icon = Walk.All<IconItemView>()[0].Object;
        await walk.Driver.HoldUntil(Driver.Middle(icon), () =>
        {
            // The condition itself hides the icon as soon as the details open, and the hold ends
            // because its target is gone. The receipt must still take an answer afterwards, so a
            // pop-up left standing would be noticed.
            if (Walk.IsOpen<PopUpDialogItemDetail>()) icon.SetActive(false);
            return !icon.IsActive;
        });
        await walk.Answer<RewardReceiptCompleteDialog>();
        await receipt;
    });

    [Fact]
    public void An_item_cannot_be_used_for_nothing()
    {
        // Play is not used here because the player's BP has to be changed between Boot and SignIn.
        using var game = new PlayedGame(new());
        game.Run(async walk =>
        {
            await walk.Boot();
            // Adding the ceiling less 1 less the present BP leaves the player exactly one point
            // below the ceiling. The first item therefore still has an effect, and the second has
            // none.
            game.Arrange(static visit => Stamina.AddBP(visit.Player.Status, CBPMax.BPMaxOverflow - 1 - Stamina.BP(visit.Player.Status)));
            await walk.SignIn();
            var item = DomainModelManager.GetAllItemModelCollection()
                .First(static item => item is { EffectType: CItemEffectType.ItemRecoveryBPLarge, HasItem: true });
            var last = RecoveryDialogBp.Open(new(item), Never);
            await walk.Dialog<RecoveryDialogBp>();
            await walk.Press(1);
            await walk.Answer<TextDialogS>();
            Assert.True((await last).IsRecovered);

            var surplus = RecoveryDialogBp.Open(new(item), Never);
            await walk.Dialog<RecoveryDialogBp>();
            // The same press that used the item before must now do nothing: the dialog is still
            // there to be answered, and its result is a cancel.
            await walk.Press(1);
            await walk.Wait(1);
            await walk.Answer<RecoveryDialogBp>();
            Assert.True((await surplus).IsCancel);
        });
    }

    /// <summary>
    /// Growth stops at the stock or at the ceiling: from 19 with 21 as the ceiling two of three
    /// items are used, and 190 + 50 is cut to 200. At a rate of 20, 45 owned allow two lots, so 40
    /// are used for 2 points. With 19 owned the count still stands at one lot of 20, while with
    /// none owned it stays at 0.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 1, 21, 1, 3, 3)]
    [InlineData(3, 19, 1, 21, 1, 2, 21)]
    [InlineData(3, 190, 50, 200, 1, 1, 200)]
    [InlineData(45, 0, 1, 3, 20, 40, 2)]
    [InlineData(19, 0, 1, 3, 20, 20, 1)]
    [InlineData(0, 0, 20, 100, 10, 0, 0)]
    public void The_count_of_a_recovery_ends_at_what_is_owned_or_at_the_ceiling(int owned, int current, int each, int ceiling, int rate, int used, int after)
    {
        var status = new RecoveryDialogUseStatus(owned, current, each, ceiling, rate);
        // A new status starts at its minimum, and the loop after it ends only through IsMax, so a
        // status that cannot reach its maximum would hang the test.
        Assert.True(status.IsMin);
        while (!status.IsMax) status.Increment();
        Assert.Equal((used, after), (status.UseNum, status.ValuePointAfter));
    }
}
