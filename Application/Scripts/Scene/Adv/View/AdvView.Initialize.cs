using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>Before each script; the interface is made before the first.</summary>
public sealed partial class AdvView
{
    public async Task InitializeAdv()
    {
        ResearchAutoChoiceSelect = EpChoiceType.None;
        await Initialize(isStory: true);
    }

    public async Task InitializeResearchAdv()
    {
        await Initialize(isStory: false);
        AdvResearchCtrlWindow!.AllBtnRaycastTarget(true);
        ShowRunSwitches(AdvResearchCtrlWindow, AdvResearchCtrlMenu!);
        if (AdvUtil.IsAdvAuto) ResearchAdvAutoToggle(false);
    }

    async Task Initialize(bool isStory)
    {
        AdvUtil.AdvCancellationToken.ThrowIfCancellationRequested();
        (IsAllSkip, IsNextCommandExec, IsAutoPermission, IsEnding, IsChoice) = (false, false, false, false, false);
        (IsTextLipSync, IsSubCharaTextLipSync, TextLipSyncFreezeValue, TextLipSyncDelayTime) = (false, false, 0, 0);
        ApplyOptions();
        if (!_isInit) await CreateInterface(isStory);
        if (IsFullScreen) FullScreenToggle(true);
        _menuStatusFlag = new();
        advEpStart.SetActive(false);
        episodeTitle.Clear();
        TextBox.Initialize();
        Menu.AllBtnRaycastTarget(true);
        CanvasScreenSpaceCamera();
        SetBackKey();
    }

    async Task CreateInterface(bool isStory)
    {
        IsPlayingModeAdv = isStory;
        PostEffectCtrl.SetVolumeController(advCameraControl.CanvasBg.Camera!.Transform.Parent!.Object);
        await Task.WhenAll(isStory ? LoadTextBox() : LoadResearchTextBox(), isStory ? LoadMenu() : LoadResearchMenu(),
            LoadTapCollider(), LoadChoice(), LoadFilter(), LoadMonologue(), isStory && IsTutorial ? LoadTutorialNext() : Task.CompletedTask);
        // They come in any order, and the answers have to lie over the tap area.
        AdvCtrlChoice.SetAsLastSibling();
        AdvCtrlChoice.AllDisable();
        AdvCtrlMonologue.RestText();
        advLogContent.Init(BtnLogActive, IsVoiceDL);
        advLogContent.SetSoundStop(SoundStop);
        WireButtons();
        _isInit = true;
    }

    async Task LoadTextBox() => (TextBox = await Load<AdvTextBox>(AdvSetting.Part("Adv_TextBox"), parentUIAnchorBottom)).Initialize();

    async Task LoadResearchTextBox() => (TextBox = await Load<AdvResearchTextBox>(AdvSetting.Part("ResearchAdv_TextBox"), parentUIAnchorBottom)).Initialize();

    async Task LoadMenu() => (Menu = await Load<AdvCtrlMenu>(AdvSetting.Part("Adv_Menu"), parentUIAnchorRightTop)).Initialize(ScreenTap);

    async Task LoadResearchMenu() =>
        (Menu = await Load<AdvResearchCtrlMenu>(AdvSetting.Part("ResearchAdv_Menu"), parentUIAnchorRightTop)).Initialize(ScreenTap);

    async Task LoadTapCollider() => AdvTapCollider = await Load<AdvTapCollider>(AdvSetting.Part("Adv_TapArea"), ParentUIAnchorCenter);

    async Task LoadChoice() => AdvCtrlChoice = await Load<AdvCtrlChoice>(AdvSetting.Part("Adv_ChoiceCtrl"), ParentUIAnchorCenter);

    async Task LoadFilter() => (AdvFilter = await Load<AdvFilter>(AdvSetting.Part("Adv_Filter"), parentSystemAnchorCenter)).SetActive(false);

    async Task LoadMonologue() => AdvCtrlMonologue = await Load<AdvCtrlMonologue>(AdvSetting.Effect("Adv_Eff_Monologue"), ParentUIAnchorCenter);

    async Task LoadTutorialNext() => (_tutorialNext = await Load<AdvTutorialNext>(AdvSetting.PathTutorialNext, parentSystemAnchorLeftTop)).Init();

    static async Task<T> Load<T>(string path, SceneObject parent) where T : class =>
        (await ResourceManager.Load<Template>(AdvSetting.Full(path), AdvUtil.AdvCancellationToken, AdvUtil.AdvUnloadSourceUI!.Token)
            ?? throw new FileNotFoundException(path)).Create(parent.Transform).GetComponent<T>()!;
}
