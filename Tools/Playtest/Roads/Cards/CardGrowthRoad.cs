/*
 * Raises one sample card from its open detail dialog: first its level, then its training, then its
 * evolution. LevelUp, Train and Break run in that order on the same CardModel, whose fields show
 * whether each step took effect, and each leaves through Close so that the next one starts from
 * the detail dialog. After that the enlarged picture is opened, scrolled and left, one press of
 * back has to end the detail dialog, and the books are checked.
 */
using Pelso.Engine.Platform;
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.CardLevelUp;
using Pelso.Scene.Dialog.CardTraining;
using Pelso.Scene.Torix;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Playtest.Roads;

/// <summary>A card is raised in all three ways, with exactly the coins that it takes, and its stone comes alive.</summary>
sealed class CardGrowthRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(async walk =>
    {
        var card = SampleCards.Unbroken;
        // The task is kept and not awaited, because it completes when the dialog closes and
        // awaiting it here would block the walk. Its IsCompleted is read after the last press of
        // back.
        var detail = CardDetailDialog.Open(new() { CardModel = card }, Backdrop.Create().Token);
        await walk.Dialog<CardDetailDialog>();
        await LevelUp(walk, card);
        await Train(walk, card);
        await Break(walk, card);

        await walk.Tap("imageChangeButton");
        await walk.Tap("animationChangeButton");
        await walk.Tap("enlargeChaostoneButton");
        await walk.Stop("enlarged", static () => Walk.All<EnlargeCardView>().Count > 0 && Walk.IsAtRest);
        await walk.Driver.Scroll(Screen.Size / 2, 6);
        await walk.Stop("zoomed");
        await walk.TapScreen();
        await walk.Stop("moving", static () => Walk.All<EnlargeCardView>().Count == 0);
        await walk.Back();
        await walk.Until(() => detail.IsCompleted, "close at the first press of the back key");
        game.CheckBooks();
    });

    static async Task LevelUp(Walk walk, CardModel card)
    {
        // Read before the first tap, since the comparison at the end needs the old digit. What is
        // compared is the name of one digit's sprite, so the two levels have to differ in that
        // image.
        var shown = FirstEffectLevel();
        await walk.Tap("lvUpButton");
        await walk.Tap("maxButton");
        await walk.Dialog<CardLevelUpDialog>();
        await walk.Tap("growButton");
        await walk.Wait(1.1);
        await walk.Stop("level up");
        await walk.Tap("toggle");
        await walk.Answer<CardLevelUpItemConversionDialog>();
        // Waits for two results together: the card at its level cap, and a 1 saved under the
        // conversion dialog's name, where a missing entry reads as 0.
        await walk.Stop("at the cap", () => card.IsLevelMax && LocalSaveManager.GetInt("CardLevelUpItemConversionDialog", 0) == 1);
        // This button opens the evolution dialog over the level dialog. Back closes the upper one
        // alone, which is why Close still has to shut the lower one.
        await walk.Tap("限界突破へ");
        await walk.Dialog<CardEvolutionDialog>();
        await walk.Back();
        await Close<CardLevelUpDialog>(walk);
        Walk.Expect(FirstEffectLevel() != shown, "the list to show the effect at its new level");

        static string? FirstEffectLevel() =>
            Walk.All<SupportEffectPanel03View>()[0].Object.FindBelow("numberImages.0")!.GetComponent<OskorUI.OskorImage>()!.currentSpriteName;
    }

    static async Task Train(Walk walk, CardModel card)
    {
        // Gives exactly the cost of training up to 2, so that the last check can ask for a
        // training of 2 and a balance of 0 at once.
        walk.Game.Arrange(visit => visit.Player.Status.Coin = card.GetTrainingCost(2).CoinNum);
        await APICardLeader.Request(card, CancellationToken.None);
        await walk.Tap("trainingButton");
        await walk.Tap("maxButton");
        await walk.Dialog<CardTrainingDialog>();
        // The maximum costs more than the coins just given, so growButton has to be inactive. One
        // tap on minus then comes down to what can be paid.
        Walk.Expect(!IsOffered(walk));
        await walk.Tap("minusButton");
        await walk.Tap("growButton");
        await walk.Wait(.4);
        await walk.Stop("trained");
        await Close<CardTrainingDialog>(walk);
        Walk.Expect(card.Training == 2 && DomainModelManager.GetUserStatusModel().Coin == 0);
    }

    /// <summary>
    /// Breaks the card twice. The first break is watched through its whole animation, and the
    /// second is disturbed by further taps while it is still running.
    /// </summary>
    static async Task Break(Walk walk, CardModel card)
    {
        await walk.Tap("evolutionButton");
        await walk.Tap("growButton");
        await walk.Until(static () => Walk.All<CardEvolutionDialogReleaseAnimationView>().Count > 0, "begin the release");
        await walk.Wait(.8);
        await walk.Stop("the card shakes");
        await walk.Wait(2.4);
        await walk.Stop("released");
        await walk.TapUntil(static () => Walk.All<CardEvolutionDialogReleaseAnimationView>().Count == 0, "end the release");

        // The point is kept, so that the later press lands on the same spot without looking the
        // button up again during the break.
        var button = Driver.Middle(await walk.Driver.Reach("growButton"));
        await walk.Driver.Tap(button);
        await walk.Stop("broken again", () => card.Evolution > 1);
        await walk.Tap("plusButton");
        await walk.Driver.Tap(button);
        await walk.Wait(3);
        // The second press on the button came during the break and must have been ignored: after
        // three seconds the evolution is still 2, not 3.
        Walk.Expect(card.Evolution == 2, "no second break during the first");
        // The tap on plus made during the break must not be lost, so the one selector on the
        // screen has to show 2 and the button has to be active again.
        await walk.Until(() => IsOffered(walk) && Walk.All<SelectValueView>() is [{ Count: 2 }], "offer the steps that were picked meanwhile");
        await Close<CardEvolutionDialog>(walk);
    }

    /// <summary>
    /// Call this only while a dialog with growButton is open, because the button is expected to be
    /// found.
    /// </summary>
    static bool IsOffered(Walk walk) => walk.Driver.Find("growButton")!.GetComponent<Button>()!.Interactable;

    /// <summary>
    /// Waits for the dialog before closing it and for the detail dialog afterwards, so that the
    /// caller's next tap does not come too early.
    /// </summary>
    static async Task Close<TDialog>(Walk walk) where TDialog : IDialog
    {
        await walk.Dialog<TDialog>();
        await walk.Tap("closeButton");
        await walk.Dialog<CardDetailDialog>();
    }
}
