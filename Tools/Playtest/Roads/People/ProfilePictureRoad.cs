/*
 * Sets a card's second ending as the profile picture and checks that its moving stone is still
 * there after the dialogs are closed and after the scene is entered again. Pick finds the card by
 * working out its place in the dialog's list, which relies on the filter that Go saves first.
 * SeeMovingStone follows each stage, as the same model is loaded by dialog and profile in turn.
 */
using Pelso.Engine.Platform;
using Pelso.Live2D;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

namespace Pelso.Playtest.Roads;

/// <summary>The second ending's moving stone becomes the picture, and outlives the dialog and the scene that have loaded it.</summary>
sealed class ProfilePictureRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Hoarder);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var card = DomainModelManager.GetCardModel(PeopleWalk.TwoHeroCard)!;
        // Saved before the dialog is opened: it narrows the list to one character, and Pick loads
        // the same filter to compute the card's place.
        SortFilterSettingSaveDataManager.Save(SelectCardDialogPresenterMain.SortFilterKey,
            new() { SortFilterCharacterTypes = [(CChara)card.CharaModel.CharaId] }, null);
        await walk.ByMenu("profileButton", SceneType.PlayerProfileTop);
        await walk.Tap("buttonChangeIllust");
        await Pick(walk, card);
        // Leaves the first choice without setting a picture, so that the second Pick has to load
        // the card's pictures again.
        await walk.Answer<SelectIllustDialog>();
        await Pick(walk, card);
        await walk.Tap("buttonChange");
        await walk.Stop("second ending");
        await walk.Tap("buttonSetChaostone");
        await SeeMovingStone(walk, "chosen");
        Walk.Expect(DomainModelManager.GetUserStatusModel().PlayerProfileIllustType == CPlayerProfileIllustType.EdEp2);

        await walk.Tap("buttonChangeIllust");
        await Pick(walk, card);
        await walk.Answer<SelectIllustDialog>();
        // Both dialogs are closed with nothing chosen. What they loaded goes with them, and the
        // picture set before must stay.
        await walk.Answer<SelectCardDialog>();
        await SeeMovingStone(walk, "kept");

        PlayerProfileTopScene.ToNextScene();
        // Without this wait the old profile, still at rest, would pass the next check before the
        // scene has been left.
        await walk.Until(static () => SceneManager.IsMoving, "leave");
        await SeeMovingStone(walk, "entered again");
    });

    static async Task Pick(Walk walk, CardModel card)
    {
        await walk.Dialog<SelectCardDialog>();
        var (filter, sort) = SortFilterSettingSaveDataManager.Load(SelectCardDialogPresenterMain.SortFilterKey);
        sort.SelectedSortType = SortType.Rarity;
        // Filter and order must be those of the dialog, or the index points to another card. A
        // card that the filter leaves out gives -1, and First then throws.
        var place = SortFilterDialogCommon.GetSortedAndFilteredCardList(filter, sort).ToList().IndexOf(card);
        await walk.Driver.Tap(Driver.Middle(Walk.All<PickerView>()[0].Grid.Shown<CardIcon02View>().First(cell => cell.Index == place).Icon.Object));
        await walk.Dialog<SelectIllustDialog>();
    }

    static async Task SeeMovingStone(Walk walk, string name)
    {
        await walk.Settle(name);
        // The pattern matches exactly one controller, visible and with its model. A second one
        // left over from a dialog fails it just as a missing one does.
        Walk.Expect(Walk.All<ChaosStoneLive2dController>() is [{ IsView: true, HasModel: true }]);
    }
}
