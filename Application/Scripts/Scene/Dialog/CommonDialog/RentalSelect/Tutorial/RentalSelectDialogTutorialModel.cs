/*
 * Plays the guide over the picker and then borrows the story's first stone through the ordinary
 * ButtonAction, which completes Choice and so ends the dialog.
 */
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Dialog.RentalSelect.Tutorial.RentalSelectTutorialDefines;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Dialog.RentalSelect.Tutorial;

/// <summary>Offers only the story's stones, and takes the first one when the guide has left.</summary>
public sealed class RentalSelectDialogTutorialModel(RentalSelectDialog.DialogArgs args) : RentalSelectDialogModel(args)
{
    /// <summary>
    /// Has to be set before TaskUpdate plays; the steps ask for the rectangle only when they are
    /// reached.
    /// </summary>
    public Func<UnMaskType, RectTransform> FuncGetRectTransform { get; set; } = null!;

    /// <summary>
    /// The closing step needs a first story stone whose card is not in the deck.
    /// </summary>
    public Task TaskUpdate(CancellationToken cancellationToken) => new Guide()
        .Enter(PositionC, 13, Idol).Tap()
        .Say(14, Fun)
        .Line(15, Joy).Hole(1, () => FuncGetRectTransform(UnMaskType.Rental)).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop)
        .Press(() => FuncGetRectTransform(UnMaskType.Rental).Object.GetComponent<OskorButton>()!)
        .HoleOff(1).Motion(Dash, isLoop: true).Leave()
        .Do(() => ButtonAction(RentalSelectDialogDefines.ButtonActionType.Rental, 0))
        .Play(cancellationToken);

    /// <summary>
    /// Adding nothing leaves Entries empty, while the story's stones are listed as usual.
    /// </summary>
    protected override void PrepareFriend(IEnumerable<APIFriendChaostone.FriendChaostoneInfo> offered) { }
}
