/*
 * Opens the dialogs of cards and stones directly over a backdrop, without going through a scene,
 * and works them by taps, drags and long presses. Play creates a fresh game and the backdrop for
 * each test and passes on the backdrop's token, with which the dialogs are opened. An opened
 * dialog is not awaited at once, since its task ends only when it closes; tests that care about
 * the outcome keep the task and compare its result after the closing tap.
 */
using Pelso.CommonComponent;
using Pelso.Playtest.Roads;
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.CardLevelUp;
using Pelso.Scene.Dialog.CardTraining;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Torix;

namespace Pelso.Application.Tests.Cards;

public sealed class CardDialogTests
{
    /// <summary>
    /// The first two are card ids and the notebooks are item ids, so the two 33s have nothing to do
    /// with each other.
    /// </summary>
    const long Unbroken = 9, TwoFaced = 33, LargeNotebook = 31, MiddleNotebook = 32, SmallNotebook = 33;

    static CardModel Card(long id) => DomainModelManager.GetCardModel(id)!;

    static void Play(Func<Walk, CancellationToken, Task> play)
    {
        using var game = new PlayedGame(new());
        game.Play(walk => play(walk, Backdrop.Create().Token));
    }

    [Fact]
    public void The_replay_button_ends_the_details_with_the_favourite_mark_as_it_was_left() => Play(static async (walk, token) =>
    {
        var card = Card(TwoFaced);
        var detail = CardDetailDialog.Open(new() { CardModel = card, IsGashaTimelineBtnOn = true, IsGashaResult = true }, token);
        await walk.Tap("favBtn");
        Assert.False(walk.IsShown("lvUpButton"));
        await walk.Tap("gashaBtn");
        // The result carries the mark as tapped in the dialog, while the card model still holds
        // the old one; that is why the expected value is its opposite.
        Assert.Equal(new(!card.IsFavorite, true), await detail);
    });

    [Fact]
    public void A_stone_moves_again_after_the_details_of_a_ranking_entry_have_let_go_of_its_model() => Play(static async (walk, token) =>
    {
        // Needs a stone that has a movie, as otherwise there would be no model to let go of and
        // load again.
        var entry = DomainModelManager.GetAllChaostoneRankingModelCollection()
            .First(static entry => entry.CardModel.HasChaostoneMovie && entry.EdEpType == CResearchEdEpType.EdEp1);
        _ = CardDetailDialog.Open(new() { CardModel = entry.CardModel }, token);
        await walk.Tap("imageChangeButton");
        await walk.Tap("animationChangeButton");
        await walk.Tap("animationChangeButton");
        // Opens on top of the card's details and shows the same stone, so closing it releases a
        // model that the dialog below also uses.
        var above = ChaostoneDetailDialog.Open(entry, token);
        await walk.Dialog<ChaostoneDetailDialog>();
        await walk.Until(static () => Walk.IsAtRest && Walk.All<MovingPicture>().Count == 1, "come alive");
        await walk.Back();
        // Waits until the upper dialog has ended, so that the next tap reaches the one below.
        await above;
        await walk.Tap("animationChangeButton");
        // Exactly one controller, and in view: the tap has to bring the model back, not merely
        // switch the button.
        await walk.Until(static () => Walk.All<Live2D.ChaosStoneLive2dController>() is [{ IsView: true }], "move again");
    });

    [Fact]
    public void A_stones_large_picture_has_the_stones_own_colour_alive_still_and_enlarged() => Play(static async (walk, token) =>
    {
        var stone = DomainModelManager.AllChaostoneModelCollection.First(static stone => stone.HasChaostoneMovie);
        var color = StoneRim.ColorOf(stone.AttributeType);
        // Makes sure that a real, opaque colour is compared below and not an empty default.
        Assert.Equal(255, color.Alpha);
        _ = ChaostoneDetailDialog.Open(stone, token);
        await walk.Until(static () => Walk.IsAtRest && Walk.All<MovingPicture>().Count == 1, "come alive");
        // The moving stone has a rim of its own type; the still picture and the enlarged one use
        // StoneRim.
        Assert.Equal(color, Assert.Single(Walk.All<Live2D.LivingStoneRim>()).Color);
        await walk.Tap("animationSwitchButton");
        await walk.Tap("cardImageBtn");
        await walk.Until(static () => Walk.All<EnlargeChaostoneView>().Count == 1 && Walk.IsAtRest, "enlarge it");
        // Two rims, because the details stay open beneath the enlarged picture.
        Assert.Equal([color, color], Walk.All<StoneRim>().Select(static rim => rim.Color));
    });

    [Fact]
    public void The_still_picture_of_a_ranking_entry_is_enlarged_and_can_be_dragged_once_it_covers_the_screen() => Play(static async (walk, token) =>
    {
        _ = ChaostoneDetailDialog.Open(DomainModelManager.GetAllChaostoneRankingModelCollection().First(static e => !e.CardModel.HasChaostoneMovie), token);
        await walk.Dialog<ChaostoneDetailDialog>();
        // A ranking entry is only looked at, so borrowing is not offered.
        Assert.False(walk.IsShown("rentalBtn"));
        await walk.Tap("cardImageBtn");
        await walk.Until(static () => Walk.All<EnlargeChaostoneView>().Count == 1 && Walk.IsAtRest, "enlarge it");
        var (picture, middle) = (Walk.All<EnlargeChaostoneView>()[0].Object.FindBelow("stillImage")!.Rect, Screen.Size / 2);
        // At its first size the picture does not cover the screen, so this drag must leave it at
        // 0. The same drag is repeated after zooming in and then has to move it.
        await walk.Driver.Drag(middle, middle + new System.Numerics.Vector2(0, 90));
        Assert.Equal(0, picture.AnchoredPosition.Y);
        await walk.Driver.Scroll(middle, 20);
        await walk.Driver.Drag(middle, middle + new System.Numerics.Vector2(0, 90));
        // Scrolling by 20 brings the scale to 4, and only then does the drag upwards shift the
        // picture.
        Assert.Equal((4, true, true), (picture.LocalScale.X, picture.AnchoredPosition.Y > 0, picture.Object.IsActive));
    });

    [Fact]
    public void A_long_press_opens_one_pop_up_however_often_the_training_was_picked() => Play(static async (walk, token) =>
    {
        _ = CardTrainingDialog.Open(new(Card(Unbroken)), token);
        // Each tap picks the training anew, and none of them may add another reaction to the long
        // press.
        foreach (var button in new[] { "plusButton", "maxButton", "minButton" }) await walk.Tap(button);
        var most = 0;
        // Counts in every frame and keeps the highest number, since a second pop-up could be gone
        // again by the time Hold returns.
        Frames.Each(FramePhase.Update, () => most = Math.Max(most, Walk.All<PopUpDialogItemDetailViewMain>().Count), token);
        await walk.Hold("iconItem");
        // Exactly 1 also proves that the long press opened a pop-up at all.
        Assert.Equal(1, most);
    });

    [Fact]
    public void Both_notices_follow_a_level_up_and_only_the_one_that_was_ticked_stays_away() => Play(static async (walk, token) =>
    {
        _ = CardLevelUpDialog.Open(new(Card(Unbroken)), token);
        await LevelUpWithSurplus();
        // Ticks the first notice only, so the second round goes straight to the other one.
        await walk.Tap("toggle");
        await walk.Answer<CardLevelUpItemConversionDialog>();
        await walk.Answer<CardLevelUpMaxItemConversionDialog>();
        await LevelUpWithSurplus();
        await walk.Answer<CardLevelUpMaxItemConversionDialog>();
        // Back at the level-up dialog with no further notice in between.
        await walk.Dialog<CardLevelUpDialog>();

        // The device believes that it has only large notebooks, while the server has no room for middle ones.
        async Task LevelUpWithSurplus()
        {
            await walk.Dialog<CardLevelUpDialog>();
            await walk.Meanwhile(static visit => (visit.Rows<UItem>().Need(MiddleNotebook).Num, visit.Rows<UItem>().Need(SmallNotebook).Num) = (0, 0));
            // Has to follow the line above, which sets the same row to 0. MaxNum - 1 leaves a
            // single free place, so middle notebooks given back beyond one do not fit.
            walk.Game.Arrange(static visit => visit.Rows<UItem>().Need(MiddleNotebook).Num = visit.Master<MItem>(MiddleNotebook).MaxNum - 1);
            var held = DomainModelManager.GetItemModel(LargeNotebook)!.Num;
            await walk.Tap("growButton");
            // The device's count falls by one only when the level-up has been answered, so the
            // notices are not looked for too early.
            await walk.Until(() => DomainModelManager.GetItemModel(LargeNotebook)!.Num == held - 1, "spend a large notebook");
        }
    });

    [Fact]
    public void The_picker_passes_over_a_stone_that_must_stay_and_tells_a_wish_to_borrow_from_closing() => Play(static async (walk, token) =>
    {
        // With the cards of all held stones marked as existing, the tap on the first icon must
        // choose nothing and leave the dialog open for rentalButton.
        var cards = DomainModelManager.GetAllChaostoneModelCollection().ConvertAll(static stone => stone.CardId);
        var picking = ChaostoneListDialog.Open(new() { ExistsCardIds = cards, IsRentalDisplay = true }, token);
        await walk.Tap("grid/iconButton");
        await walk.Tap("rentalButton");
        // Both endings return no stone, so the caller can tell them apart only by the flags:
        // IsNext for borrowing, IsCancel for closing.
        Assert.Equal(new(null, IsCancel: false, IsNext: true), await picking);

        picking = ChaostoneListDialog.Open(new(), token);
        await walk.Dialog<ChaostoneListDialog>();
        await walk.Back();
        Assert.Equal(new(null, IsCancel: true, IsNext: false), await picking);
    });
}
