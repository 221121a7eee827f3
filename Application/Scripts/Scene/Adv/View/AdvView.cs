namespace Pelso.Scene.Adv;

/// <summary>The stage of a script: its layers, what stands on them by label, and the interface over them. It keeps the mode of its first script.</summary>
public sealed partial class AdvView : Component
{
    /// <summary>So many hide too much of a place to let it be read.</summary>
    const int Crowd = 3;

    [Field] public readonly SceneObject ParentSound = null!, ParentBg = null!, ParentObj = null!, ParentChr = null!, ParentFilter = null!, ParentMovie = null!;
    [Field] public readonly SceneObject ParentEffectCenter = null!, ParentFrontEffect = null!, ParentBackEffect = null!, ParentEffect01AncherCenter = null!;
    [Field] public readonly SceneObject ParentAnchorCenter = null!, parentAnchorBottom = null!;
    [Field] public readonly SceneObject ParentAnchorLeft = null!, ParentAnchorLeftTop = null!, ParentAnchorLeftBottom = null!;
    [Field] public readonly SceneObject ParentAnchorRight = null!, ParentAnchorRightTop = null!, ParentAnchorRightBottom = null!;
    [Field] public readonly SceneObject ParentUIAnchorCenter = null!, ParentUIAnchorLeftTop = null!, ParentUIAnchorRightBottom = null!;
    [Field] SceneObject parentUIAnchorBottom = null!, parentUIAnchorRightTop = null!, parentSystemAnchorCenter = null!, parentSystemAnchorLeftTop = null!;
    [Field] SceneObject tutorialFilter = null!;
    [Field] AdvLogContent advLogContent = null!;
    [Field] AdvEpStart advEpStart = null!;
    [Field] AdvEpisodeTitle episodeTitle = null!;
    [Field] AdvCameraControl advCameraControl = null!;
    [Field] AdvMultipleCutInController advMultipleCutInController = null!;
    readonly OrderedDictionary<string, AdvItemBase> _storyItemBaseList = [];
    AdvTutorialNext? _tutorialNext;
    IDisposable? _tapHold;
    bool _isInit;

    /// <summary>The view that was set up last, for as long as it lives.</summary>
    public static AdvView Instance { get; internal set; } = null!;

    public AdvCommandData CommandData { get; } = new();
    public AdvMasterData MasterData { get; } = new();
    public AdvPostEffectCtrl PostEffectCtrl { get; } = new();
    public AdvMaterialController AdvMaterialCtrl { get; } = new();
    public AdvCameraControl AdvCameraControl => advCameraControl;
    public AdvMultipleCutInController AdvMultipleCutInController => advMultipleCutInController;
    public AdvLogContent AdvLogContent => advLogContent;
    public AdvEpStart TitleMain => advEpStart;
    public AdvEpisodeTitle TitleResearch => episodeTitle;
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
    public IReadOnlyList<ChoiceRewardInfo>? ResearchChoiceRewardList { get; set; }
    public IReadOnlyList<ChoiceRewardInfo>? CharaChoiceRewardList { get; set; }
    public IReadOnlyList<ChoiceRewardInfo>? SupportChoiceRewardList { get; set; }
    public IReadOnlyList<ChoiceRewardInfo>? AreaChoiceRewardList { get; set; }
    public EpChoiceType EpChoiceType { get; set; } = EpChoiceType.None;
    public EpChoiceType ResearchAutoChoiceSelect { get; set; } = EpChoiceType.None;
    public IDisposable? AutoChoiceDisposable { get; set; }
    public int SelectSpecialChoiceId { get; set; }
    public int SpecialChoiceAnswerId { get; set; }
    public long SpecialChoicedNum { get; set; }
    public List<BranchData> BranchDatas { get; } = [];

    /// <summary>File of the place in which the script has ended, or none.</summary>
    public string? LastPlace { get; private set; }

    public bool IsWorldSpaceCamera => advCameraControl.IsWorldSpace;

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

    /// <summary>A crowd shows who speaks. Nobody steps back for a voice from elsewhere.</summary>
    public void LightUp(IReadOnlyCollection<AdvLive2dChr> speakers)
    {
        var seen = speakers.FirstOrDefault(static chara => chara.ActiveSelf);
        var heroes = _storyItemBaseList.Values.OfType<AdvLive2dChr>().ToList();
        var isCrowd = heroes.Count(static chara => chara.ActiveSelf) >= Crowd;
        foreach (var chara in heroes)
        {
            var isSpeaking = speakers.Contains(chara);
            (chara.Speaker, chara.IsAhead, chara.IsSpeaking) = (isSpeaking ? null : seen, isSpeaking && isCrowd, isSpeaking);
        }
        foreach (var place in _storyItemBaseList.Values.OfType<AdvBg>()) place.IsSoft = isCrowd;
    }

    /// <returns>lights everybody as they are lit now</returns>
    public Action KeepLight()
    {
        var heroes = _storyItemBaseList.Values.OfType<AdvLive2dChr>().Select(static chara => (chara, chara.Speaker, chara.IsAhead, chara.IsSpeaking)).ToList();
        var places = _storyItemBaseList.Values.OfType<AdvBg>().Select(static place => (place, place.IsSoft)).ToList();
        return () =>
        {
            foreach (var (chara, speaker, isAhead, isSpeaking) in heroes)
                (chara.Speaker, chara.IsAhead, chara.IsSpeaking) = (speaker, isAhead, isSpeaking);
            foreach (var (place, isSoft) in places) place.IsSoft = isSoft;
        };
    }

    /// <param name="choiceNum">from 1</param>
    public ChoiceRewardInfo? GetChoiceReward(int choiceNum) =>
        (AreaChoiceRewardList ?? SupportChoiceRewardList ?? CharaChoiceRewardList ?? ResearchChoiceRewardList)?.ElementAtOrDefault(choiceNum - 1);

    public bool SpecialChoicedFlagCheck(int choiceId) => (SpecialChoicedNum & 1 << choiceId) > 0;

    /// <summary>From now on the camera's moves and zooms are seen.</summary>
    public void CanvasWorldSpace() => advCameraControl.ResetPosition(isWorldSpace: true);

    public void CanvasScreenSpaceCamera() => advCameraControl.ResetPosition(isWorldSpace: false);

    public void FilterActive(bool active) => tutorialFilter.SetActive(active);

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
        _currentCommand = null;
        if (!_isInit) return;
        StopPlaying();
        foreach (var item in _storyItemBaseList.Values) item.Object.Destroy();
        _storyItemBaseList.Clear();
        advMultipleCutInController.Release();
        ReleaseCueSheets();
        AdvCtrlChoice.Release();
        AdvCtrlMonologue.RestText();
        AdvFilter.FadeStop();
        AdvFilter.SetActive(false);
        DropChoiceRewards();
    }

    protected override void OnDestroyed()
    {
        if (_isInit) StopPlaying();
        if (Instance == this) Instance = null!;
    }

    void DropChoiceRewards() => ResearchChoiceRewardList = CharaChoiceRewardList = SupportChoiceRewardList = AreaChoiceRewardList = null;
}
