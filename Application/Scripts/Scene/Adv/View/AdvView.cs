using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>The stage of a script: its layers, what stands on them by label, and the interface over them. It keeps the mode of its first script.</summary>
public sealed partial class AdvView : Component
{
    [Field] public readonly SceneObject ParentSound = null!, ParentBg = null!, ParentObj = null!, ParentChr = null!, ParentFilter = null!, ParentMovie = null!;
    [Field] public readonly SceneObject ParentEffectCenter = null!, ParentFrontEffect = null!, ParentBackEffect = null!, ParentEffect01AncherCenter = null!;
    [Field] public readonly SceneObject ParentAnchorCenter = null!, ParentAnchorBottom = null!;
    [Field] public readonly SceneObject ParentAnchorLeft = null!, ParentAnchorLeftTop = null!, ParentAnchorLeftBottom = null!;
    [Field] public readonly SceneObject ParentAnchorRight = null!, ParentAnchorRightTop = null!, ParentAnchorRightBottom = null!;
    [Field] public readonly SceneObject ParentUIAnchorCenter = null!, ParentUIAnchorLeftTop = null!, ParentUIAnchorRightBottom = null!;
    [Field] SceneObject _parentUIAnchorBottom = null!, _parentUIAnchorRightTop = null!, _parentSystemAnchorCenter = null!, _parentSystemAnchorLeftTop = null!;
    [Field] SceneObject _tutorialFilter = null!;
    [Field] AdvLogContent _advLogContent = null!;
    [Field] AdvEpStart _advEpStart = null!;
    [Field] AdvEpisodeTitle _episodeTitle = null!;
    [Field] AdvCameraControl _advCameraControl = null!;
    [Field] AdvMultipleCutInController _advMultipleCutInController = null!;
    readonly OrderedDictionary<string, AdvItemBase> _storyItemBaseList = [];
    AdvTutorialNext? _tutorialNext;
    IDisposable? _tapHold;
    bool _isInit;

    /// <summary>The view that was set up last.</summary>
    public static AdvView Instance { get; internal set; } = null!;

    public AdvCommandData CommandData { get; } = new();
    public AdvMasterData MasterData { get; } = new();
    public AdvPostEffectCtrl PostEffectCtrl { get; } = new();
    public AdvMaterialController AdvMaterialCtrl { get; } = new();
    public AdvCameraControl AdvCameraControl => _advCameraControl;
    public AdvMultipleCutInController AdvMultipleCutInController => _advMultipleCutInController;
    public AdvLogContent AdvLogContent => _advLogContent;
    public AdvEpStart TitleMain => _advEpStart;
    public AdvEpisodeTitle TitleResearch => _episodeTitle;
    /// <summary>Of the mode that the view plays in; so is the menu.</summary>
    public AdvTextBoxBase TextBox { get; private set; } = null!;
    public AdvMenuBase Menu { get; private set; } = null!;
    public AdvTapCollider AdvTapCollider { get; private set; } = null!;
    public AdvCtrlChoice AdvCtrlChoice { get; private set; } = null!;
    public AdvFilter AdvFilter { get; private set; } = null!;
    public AdvCtrlMonologue AdvCtrlMonologue { get; private set; } = null!;
    public AdvTextBox? AdvCtrlWindow => TextBox as AdvTextBox;
    public AdvCtrlMenu? AdvCtrlMenu => Menu as AdvCtrlMenu;
    public AdvResearchTextBox? AdvResearchCtrlWindow => TextBox as AdvResearchTextBox;
    public AdvResearchCtrlMenu? AdvResearchCtrlMenu => Menu as AdvResearchCtrlMenu;

    /// <summary>A story, and not an episode inside a training run.</summary>
    public bool IsPlayingModeAdv { get; private set; }
    public bool IsTutorial { get; set; }
    public bool IsVoiceDL { get; set; } = true;
    public AdvPlayer Player { get; set; } = AdvPlayer.Default;
    public CardModel? CardModel { get; set; }

    public bool IsVoicePlay { get; set; }
    public bool IsTextLipSync { get; set; }
    public bool IsSubCharaTextLipSync { get; set; }
    public float TextLipSyncFreezeValue { get; set; }
    public float TextLipSyncDelayTime { get; set; }

    public bool IsChoice { get; set; }
    public IReadOnlyList<ChoiceRewardInfo>? ChoiceRewardList { get; set; }
    public EpChoiceType EpChoiceType { get; set; } = EpChoiceType.None;
    public EpChoiceType ResearchAutoChoiceSelect { get; set; } = EpChoiceType.None;
    public IDisposable? AutoChoiceDisposable { get; set; }
    public int SelectSpecialChoiceId { get; set; }
    public int SpecialChoiceAnswerId { get; set; }
    public long SpecialChoicedNum { get; set; }
    /// <summary>The label that each group of branches leads to.</summary>
    public Dictionary<string, string> BranchDatas { get; } = [];

    public bool IsWorldSpaceCamera => _advCameraControl.IsWorldSpace;

    public Task InitializeAdv() => Initialize(true);

    public Task InitializeResearchAdv() => Initialize(false);

    public AdvItemBase? GetItemBase(string target) => _storyItemBaseList.GetValueOrDefault(target);

    public void AddItemBase(string label, AdvItemBase storyItemBase) => _storyItemBaseList.Add(label, storyItemBase);

    /// <summary>A new display object, hidden, named and registered by its label.</summary>
    public TItem CreateItem<TItem>(string template, SceneObject parent, string label) where TItem : AdvItemBase
    {
        var item = AdvUtil.CreateObject<TItem>(template, parent);
        item.Object.Name = label;
        item.Init();
        item.Object.SetActive(false);
        AddItemBase(label, item);
        return item;
    }

    public bool SpecialChoicedFlagCheck(int choiceId) => (SpecialChoicedNum & 1 << choiceId) > 0;

    /// <summary>From now on the camera's moves and zooms are seen.</summary>
    public void CanvasWorldSpace() => _advCameraControl.SetWorldSpace(true);

    public void CanvasScreenSpaceCamera() => _advCameraControl.SetWorldSpace(false);

    public void FilterActive(bool active) => _tutorialFilter.SetActive(active);

    public void NextTutorialOff() => _tutorialNext?.Off();

    public void ScreenTap(bool enable)
    {
        _tapHold?.Dispose();
        _tapHold = enable || !AdvUtil.IsActual ? null : ScreenTapManager.HoldTap();
    }

    /// <summary>
    /// Runs the action after so many seconds of the game's time, in the next frame at the earliest, unless the result is disposed or the view is gone.
    /// </summary>
    public IDisposable After(double seconds, Action action)
    {
        var (due, frame, timer) = (Clock.Time + seconds, Clock.Frame, new BooleanDisposable());
        Frames.Each(FramePhase.Update, () =>
        {
            if (timer.IsDisposed || IsDestroyed) return false;
            if (Clock.Time < due || Clock.Frame == frame) return true;
            timer.Dispose();
            action();
            return false;
        });
        return timer;
    }

    /// <summary>Empties the stage; the interface stays for the next script.</summary>
    public void Release()
    {
        CurrentCommand = null;
        if (!_isInit) return;
        StopPlaying();
        foreach (var item in _storyItemBaseList.Values) item.Object.Destroy();
        _storyItemBaseList.Clear();
        _advMultipleCutInController.Release();
        ReleaseCueSheets();
        AdvCtrlChoice.Release();
        AdvCtrlMonologue.RestText();
        AdvFilter.FadeStop();
        AdvFilter.SetActive(false);
        ChoiceRewardList = null;
    }

    protected override void OnDestroyed()
    {
        if (_isInit) StopPlaying();
    }

    async Task Initialize(bool isStory)
    {
        AdvUtil.AdvCancellationToken.ThrowIfCancellationRequested();
        if (isStory) ResearchAutoChoiceSelect = EpChoiceType.None;
        (IsAllSkip, IsNextCommandExec, IsAutoPermission, IsEnding, IsChoice) = (false, false, false, false, false);
        (IsTextLipSync, IsSubCharaTextLipSync, TextLipSyncFreezeValue, TextLipSyncDelayTime) = (false, false, 0, 0);
        ApplyOptions();
        if (!_isInit) await CreateInterface(isStory);
        if (IsFullScreen) FullScreenToggle(true);
        _menuStatusFlag = default;
        _advEpStart.SetActive(false);
        _episodeTitle.Clear();
        Menu.AllBtnRaycastTarget(true);
        AdvResearchCtrlWindow?.AllBtnRaycastTarget(true);
        CanvasScreenSpaceCamera();
        SetBackKey();
        if (isStory) return;
        ShowRunSwitches();
        if (AdvUtil.IsAdvAuto) AdvAutoToggle(false);
    }

    async Task CreateInterface(bool isStory)
    {
        IsPlayingModeAdv = isStory;
        PostEffectCtrl.SetVolumeController(_advCameraControl.CanvasBg.Camera!.Transform.Parent!.Object);
        string[] paths =
        [
            .. ((string[])[isStory ? "Adv_TextBox" : "ResearchAdv_TextBox", isStory ? "Adv_Menu" : "ResearchAdv_Menu", "Adv_TapArea", "Adv_ChoiceCtrl",
                "Adv_Filter"])
                .Select(AdvPaths.Part).Append(AdvPaths.Effect("Adv_Eff_Monologue")).Append(AdvPaths.TutorialNext).Select(AdvPaths.Full),
        ];
        await ResourceManager.Download(paths, true, true, AdvUtil.AdvCancellationToken);
        var templates = await ResourceManager.LoadAll<Template>(paths, AdvUtil.AdvCancellationToken, AdvUtil.AdvUnloadSourceUI!.Token);
        TextBox = Part<AdvTextBoxBase>(0, _parentUIAnchorBottom);
        Menu = Part<AdvMenuBase>(1, _parentUIAnchorRightTop);
        AdvTapCollider = Part<AdvTapCollider>(2, ParentUIAnchorCenter);
        AdvCtrlMonologue = Part<AdvCtrlMonologue>(5, ParentUIAnchorCenter);
        AdvCtrlChoice = Part<AdvCtrlChoice>(3, ParentUIAnchorCenter);
        AdvFilter = Part<AdvFilter>(4, _parentSystemAnchorCenter);
        if (isStory && IsTutorial) (_tutorialNext = Part<AdvTutorialNext>(6, _parentSystemAnchorLeftTop)).Init();
        AdvFilter.SetActive(false);
        AdvCtrlChoice.AllDisable();
        AdvCtrlMonologue.RestText();
        _advLogContent.Init(BtnLogActive, SoundStop);
        TextBox.Initialize();
        Menu.Initialize(ScreenTap);
        WireButtons();
        _isInit = true;

        T Part<T>(int index, SceneObject parent) where T : class =>
            (templates[index] ?? throw new FileNotFoundException(paths[index])).Create(parent.Transform).GetComponent<T>()!;
    }
}
