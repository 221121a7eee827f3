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
            await walk.Tap(control);
            await walk.Wait(1);
        }
    }
}

sealed class AffinityBaseSample() : TappedSample<DearnessTopScene>(DearnessTopScene.ToNextScene, "figureButton");
sealed class AffinityPhoneSample() : TappedSample<DearnessTopScene>(DearnessTopScene.ToNextScene, "phoneBtn");
sealed class AffinityRoomSample() : TappedSample<DearnessVipRoomScene>(DearnessVipRoomScene.ToNextScene, "charaTapButton");
sealed class AffinityGiftsSample() : TappedSample<DearnessVipRoomScene>(DearnessVipRoomScene.ToNextScene, "presentButton");
sealed class AffinityProfileSample() : TappedSample<DearnessVipRoomScene>(DearnessVipRoomScene.ToNextScene, "profileButton");
sealed class AffinityDataBaseSample() : TappedSample<DearnessVipRoomScene>(DearnessVipRoomScene.ToNextScene, "dataBaseButton");

sealed class AffinityLineUpSample() : DialogSample<DearnessTopChangeChrDialog>(
    static token => DearnessTopChangeChrDialog.Open(new(new(Walk.All<Canvas>()[0], token), BaseLineUp.Stored.Wear(3, null)), token));

sealed class AffinityHeroListSample() : DialogSample<ChrListDialog>(
    static token => ChrListDialog.Open(new() { IsClothes = true, SelectedCharaId = 1, ExistsCharaIds = [1, 2] }, token));

sealed class AffinityHeroListGuideSample() : DialogSample<ChrListDialog>(static async token =>
{
    await new Guide().FilterOn().Enter(TutorialManagerContoller.LinkPosition.PositionA, 1).Play(token);
    await ChrListDialog.Open(new() { IsTutorial = true }, token);
    await new Guide().Leave().FilterOff().Play(token);
})
{
    public override Setup Setup => new(FirstPlayer.Beginner);
}

sealed class AffinityCostumeSample() : DialogSample<DearnessChangeCostumeDialog>(static token => DearnessChangeCostumeDialog.Open(new(1, false, 1), token));
sealed class AffinityMessagesSample() : DialogSample<TorixPhoneMessageListDialog>(static token => TorixPhoneMessageListDialog.Open(new(1), token));

sealed class AffinityGiftCountSample() : DialogSample<VIPRoomPresentNumDialog>(
    static token => VIPRoomPresentNumDialog.Open(new(DomainModelManager.AllDearnessItemModelCollection[0]), token));

sealed class AffinityRewardsSample() : DialogSample<LevelRewardDialog>(
    static token => LevelRewardDialog.Open(new(new HeroLevel(DomainModelManager.GetVipRoomCharaModel())), token));

sealed class AffinityRoomHeroSample() : DialogSample<VIPRoomChangeChrDialog>(
    static token => VIPRoomChangeChrDialog.Open(new(DomainModelManager.GetCharaModel(DearnessCommon.SecondForm)!), token));
