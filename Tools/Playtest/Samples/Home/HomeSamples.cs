/*
 * Playtest samples for the home screen, its side menu, and the dialogs for limited voices, home
 * settings and account linkage. HomeTopSample opens the home screen and passes the news; its
 * subclasses change the clock, the player, the preparation or the pose and inherit the rest. The
 * limited voice samples differ only in what the date or the player's birthday makes available.
 */
using Pelso.Scene.Dialog.HomeSetting;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.StorageMenu;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Samples;

class HomeTopSample() : SceneSample<HomeTopScene>(HomeTopScene.ToNextScene)
{
    /// <summary>
    /// The news comes up over the home screen and has to be passed before the room can be seen.
    /// </summary>
    public override Task Pose(Walk walk) => walk.PassNews();
}

sealed class HomeTopOnBirthdaySample : HomeTopSample
{
    /// <summary>
    /// The same day as in LimitedVoiceDialogSample, so the home screen and the voice dialog show
    /// the same occasion.
    /// </summary>
    public override Setup Setup => new() { Now = Setup.At(2026, 7, 20) };
}

/// <summary>The room that moves, at the hour of the sample.</summary>
class HomeTopInParkSample : HomeTopSample
{
    public override Setup Setup => new(FirstPlayer.Hoarder);

    /// <summary>
    /// Requests the animated room together with the last costume of character 3. Both lookups must
    /// succeed: without such a room park is null, and an empty costume list makes the index throw.
    /// </summary>
    public override Task Prepare(Walk walk)
    {
        var park = DomainModelManager.GetAllHomeBgModelCollection().Find(static room => room.BgCategory == CBgCategory.Bg02Anim)!;
        return APIUserHome.Request(DomainModelManager.GetCostumeLive2DModelsByCharaId(3)[^1], park.BgId, true, 1, default);
    }
}

sealed class HomeTopAtNightSample : HomeTopInParkSample
{
    /// <summary>
    /// Built on the base setup, so the hoarding player stays and only the clock moves to 22:00.
    /// </summary>
    public override Setup Setup => base.Setup with { Now = Setup.At(2026, 6, 11, hour: 22) };
}

sealed class HomeTopGuideSample : HomeTopSample
{
    /// <summary>
    /// The flags are cleared before the switch, so that the guide counts as not yet heard when the
    /// home screen opens.
    /// </summary>
    public override Task Prepare(Walk walk)
    {
        ServerDataManager.GetUUser().SubTutorialFlags = 0;
        return TutorialManager.SwitchToDownloadResource(default);
    }

    /// <summary>
    /// Replaces the inherited pose: the guide is tapped through until the mission shows, and
    /// PassNews is not called.
    /// </summary>
    public override Task Pose(Walk walk) => walk.TapUntil(() => walk.IsShown("mission"), "hear the guide out", 20);
}

sealed class StorageMenuSample : HomeTopSample
{
    public override async Task Pose(Walk walk)
    {
        // Comes first, as the news would otherwise lie over the side menu's button.
        await walk.PassNews();
        await walk.OpenSideMenu();
    }
}

sealed class LimitedVoiceDialogSample() : DialogSample<LimitedVoiceDialog>(LimitedVoiceDialog.Open)
{
    public override Setup Setup => new() { Now = Setup.At(2026, 7, 20) };
}

sealed class LimitedVoiceDialogOfPlayerSample() : DialogSample<LimitedVoiceDialog>(LimitedVoiceDialog.Open)
{
    public override Task Prepare(Walk walk)
    {
        // Sets the birthday to the sample's own day as month and day without a year, so a clock on
        // 20 July gives "0720". It follows the setup if that date changes.
        ServerDataManager.GetUUser().PlayerBirthday = $"{Setup.Now:MMdd}";
        return Task.CompletedTask;
    }
}

sealed class LimitedVoiceDialogEmptySample() : DialogSample<LimitedVoiceDialog>(LimitedVoiceDialog.Open)
{
    /// <summary>
    /// A day without a limited voice, which leaves the list empty.
    /// </summary>
    public override Setup Setup => new() { Now = Setup.At(2026, 6, 11) };
}

sealed class HomeSettingDialogSample : DialogSample<HomeSettingDialog>;

sealed class HomeSettingSelectBgDialogSample() : DialogSample<HomeSettingSelectBgDialog>(HomeSettingSelectBgDialog.Open);

sealed class HomeSettingSelectBgmDialogSample() : DialogSample<HomeSettingSelectBgmDialog>(HomeSettingSelectBgmDialog.Open);

/// <summary>
/// This dialog and the costume one need a character to open with; both take character 1.
/// </summary>
sealed class HomeSettingSelectCharaDialogSample()
    : DialogSample<HomeSettingSelectCharaDialog>(static token => HomeSettingSelectCharaDialog.Open(DomainModelManager.GetCharaModel(1)!, token));

sealed class HomeSettingSelectCharaCostumeDialogSample()
    : DialogSample<HomeSettingSelectCharaCostumeDialog>(static token => HomeSettingSelectCharaCostumeDialog.Open(DomainModelManager.GetCharaModel(1)!, token));

sealed class VLIDAuthenticateLinkageDialogSample : DialogSample<VLIDAuthenticateLinkageDialog>;

sealed class LinkageNoticeDialogSample : DialogSample<LinkageNoticeDialog>;

sealed class LinkageTransferedDialogSample : DialogSample<LinkageTransferedDialog>;

sealed class LinkageCancelConfirmDialogSample : DialogSample<LinkageCancelConfirmDialog>;

sealed class LinkageRegisteredDialogSample : DialogSample<LinkageRegisteredDialog>;
