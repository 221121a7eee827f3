using Pelso.Scene.Dialog.HomeSetting;
using Pelso.Scene.Home.HomeTop;
using Pelso.Scene.StorageMenu;

namespace Pelso.Playtest.Samples;

class HomeTopSample() : SceneSample<HomeTopScene>(HomeTopScene.ToNextScene)
{
    public override Task Pose(Walk walk) => walk.PassNews();
}

sealed class HomeTopOnBirthdaySample : HomeTopSample
{
    public override Setup Setup => new() { Now = Setup.At(2026, 7, 20) };
}

sealed class HomeTopGuideSample : HomeTopSample
{
    public override Task Prepare(Walk walk)
    {
        ServerDataManager.GetUUser().SubTutorialFlags = 0;
        return TutorialManager.SwitchToDownloadResource(default);
    }

    public override Task Pose(Walk walk) => walk.TapUntil(() => walk.IsShown("mission"), "hear the guide out", 20);
}

sealed class StorageMenuSample : HomeTopSample
{
    public override async Task Pose(Walk walk)
    {
        await walk.PassNews();
        await walk.OpenSideMenu();
    }
}

sealed class LimitedVoiceDialogSample() : DialogSample<LimitedVoiceDialog>(LimitedVoiceDialog.Open)
{
    public override Setup Setup => new() { Now = Setup.At(2026, 7, 20) };
}

sealed class HomeSettingDialogSample : DialogSample<HomeSettingDialog>;

sealed class HomeSettingSelectBgDialogSample() : DialogSample<HomeSettingSelectBgDialog>(HomeSettingSelectBgDialog.Open);

sealed class HomeSettingSelectBgmDialogSample() : DialogSample<HomeSettingSelectBgmDialog>(HomeSettingSelectBgmDialog.Open);

sealed class HomeSettingSelectCharaDialogSample()
    : DialogSample<HomeSettingSelectCharaDialog>(static token => HomeSettingSelectCharaDialog.Open(DomainModelManager.GetCharaModel(1)!, token));

sealed class HomeSettingSelectCharaCostumeDialogSample()
    : DialogSample<HomeSettingSelectCharaCostumeDialog>(static token => HomeSettingSelectCharaCostumeDialog.Open(DomainModelManager.GetCharaModel(1)!, token));

sealed class VLIDAuthenticateLinkageDialogSample : DialogSample<VLIDAuthenticateLinkageDialog>;

sealed class LinkageNoticeDialogSample : DialogSample<LinkageNoticeDialog>;

sealed class LinkageTransferedDialogSample : DialogSample<LinkageTransferedDialog>;

sealed class LinkageCancelConfirmDialogSample : DialogSample<LinkageCancelConfirmDialog>;

sealed class LinkageRegisteredDialogSample : DialogSample<LinkageRegisteredDialog>;
