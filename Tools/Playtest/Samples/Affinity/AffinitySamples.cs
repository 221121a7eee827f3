/*
 * Sets up screens of the heroes' base, their room and the dialogs around them so that they can be
 * looked at. A sample names the scene or dialog to open; Prepare readies data beforehand and Pose
 * brings the open screen into the wanted state. TappedSample turns a list of control names into
 * such a pose, and InBaseSample and InRoomSample fix its scene, so most scene samples here need
 * only the names.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Playtest.Roads;
using Pelso.Scene.Dearness;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog.ChrList;

namespace Pelso.Playtest.Samples;

/// <summary>A scene after some taps.</summary>
abstract class TappedSample<TScene>(Action move, params string[] controls) : SceneSample<TScene>(move) where TScene : IScene, new()
{
    public override async Task Pose(Walk walk)
    {
        foreach (var control in controls)
        {
            // The controls are tapped in the order given, with a pause for what each one opens.
            // AffinityVoicesSample, for instance, needs "dataBaseButton" before "tabs.1" exists to
            // be tapped.
            await walk.Tap(control);
            await walk.Wait(1);
        }
    }
}

abstract class InBaseSample(params string[] controls) : TappedSample<DearnessTopScene>(DearnessTopScene.ToNextScene, controls);
abstract class InRoomSample(params string[] controls) : TappedSample<DearnessVipRoomScene>(DearnessVipRoomScene.ToNextScene, controls);

sealed class AffinityBaseSample() : InBaseSample("figureButton");
sealed class AffinityPhoneSample() : InBaseSample("phoneBtn");
sealed class AffinityRoomSample() : InRoomSample("charaTapButton");
sealed class AffinityGiftsSample() : InRoomSample("presentButton");
sealed class AffinityProfileSample() : InRoomSample("profileButton");
sealed class AffinityDataBaseSample() : InRoomSample("dataBaseButton");
sealed class AffinityVoicesSample() : InRoomSample("dataBaseButton", "tabs.1", "ノック 1");

sealed class AffinityChatSample() : InBaseSample("phoneBtn")
{
    public override async Task Pose(Walk walk)
    {
        // The base pose opens the phone, without which there is no chat to choose.
        await base.Pose(walk);
        await walk.OpenChat(1);
        await walk.Wait(4);
    }
}

sealed class AffinityChatEmptySample() : InBaseSample("phoneBtn")
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        await walk.OpenChat(4);
        await walk.Wait(1);
    }
}

/// <summary>
/// Passes no controls and doesn't call the base pose, so OpenTeamTab has to do all the way from the
/// base scene. The messages are given in Prepare, before the scene reads them.
/// </summary>
sealed class AffinityTeamChatsSample : InBaseSample
{
    public override Task Prepare(Walk walk) => walk.GiveTeamMessages();
    public override Task Pose(Walk walk) => walk.OpenTeamTab();
}

sealed class AffinityGiftsEmptySample() : InRoomSample("presentButton", "arrowRButton")
{
    public override Task Prepare(Walk walk) => walk.Meanwhile(static visit =>
    {
        // The rows stay and only their counts drop to zero, so the list is empty because nothing
        // is left.
        foreach (var gift in visit.Rows<UDearnessItem>()) gift.Num = 0;
    });
}

/// <summary>
/// Takes the first canvas on screen as the dialog's parent, so one must already stand when it
/// opens.
/// </summary>
sealed class AffinityLineUpSample() : DialogSample<DearnessTopChangeChrDialog>(
    static token => DearnessTopChangeChrDialog.Open(new(new(Walk.All<Canvas>()[0], token), BaseLineUp.Stored.Wear(3, null)), token));

sealed class AffinityHeroListSample() : DialogSample<ChrListDialog>(
    static token => ChrListDialog.Open(new(isClothes: true) { SelectedCharaId = 2, ExistsCharaIds = [2, 17] }, token));

sealed class AffinityHeroListGuideSample() : DialogSample<ChrListDialog>(static async token =>
{
    /// <summary>
    /// The guide was brought in by Prepare, before the dialog. It is sent off only after Open has
    /// returned, so it stays beside the list until then.
    /// </summary>
    await ChrListDialog.Open(new(isClothes: false) { IsTutorial = true }, token);
    await new Guide().Exit().Play(token);
})
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override Task Prepare(Walk walk) => new Guide().FilterOn().Enter(TutorialManagerContoller.LinkPosition.PositionA, 1).Play(default);
}

sealed class AffinityCostumeSample() : DialogSample<DearnessChangeCostumeDialog>(static token => DearnessChangeCostumeDialog.Open(new(1, false, 1), token));
sealed class AffinityMessagesSample() : DialogSample<TorixPhoneMessageListDialog>(static token => TorixPhoneMessageListDialog.Open(new(1), token));

/// <summary>
/// Shows the first gift of the collection, so the player must own an entry for at least one.
/// </summary>
sealed class AffinityGiftCountSample() : DialogSample<VIPRoomPresentNumDialog>(
    static token => VIPRoomPresentNumDialog.Open(new(DomainModelManager.AllDearnessItemModelCollection[0]), token));

sealed class AffinityRewardsSample() : DialogSample<LevelRewardDialog>(
    static token => LevelRewardDialog.Open(new(null, DomainModelManager.GetVipRoomCharaModel()), token));

/// <summary>
/// Opens over the room sample, given as the second argument, instead of a plain ground. The hero
/// must be known to the player's data, as a missing model isn't handled.
/// </summary>
sealed class AffinityRoomHeroSample() : DialogSample<VIPRoomChangeChrDialog>(
    static token => VIPRoomChangeChrDialog.Open(new(DomainModelManager.GetCharaModel(DearnessCommon.SecondForm)!), token), new AffinityRoomSample());
