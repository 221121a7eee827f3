/*
 * Coordinates the panels of the run screen. OnCreated collects them into _panels and wires up the
 * area and text box panels; after that GetMembers picks panels by the interface they implement, so
 * a collected panel takes part just by implementing it. TaskUIController plays panels in or out
 * for each display type and resets the state of the place choice. TaskWaitTouchScreen and
 * TaskWaitTextBox add their own release condition to TaskWaitTap, which uses a single touch view
 * and so serves one wait at a time.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>All panels of the run screen: which of them come and go together, and the waits for a tap.</summary>
public sealed partial class ResearchMainView : ResearchViewBase, IResearchViewBackKey
{
    [Field] ResearchMainBottomView researchMainBottomView = null!;
    [Field] ResearchMainCommandSelectView researchMainCommandSelectView = null!;
    [Field] ResearchMainLeftBottomView researchMainLeftBottomView = null!;
    [Field] ResearchMainLeftTopView researchMainLeftTopView = null!;
    [Field] ResearchMainRequestView researchMainRequestView = null!;
    [Field] ResearchMainRightBottomView researchMainRightBottomView = null!;
    [Field] ResearchMainRightTopView researchMainRightTopView = null!;
    [Field] ResearchMainTextBoxView researchMainTextBoxView = null!;
    [Field] ResearchMainAreaBtnView researchMainAreaBtnView = null!;
    [Field] ResearchMainBackBtnView researchMainBackBtnView = null!;
    [Field] ResearchMainBottomTargetView _researchMainBottomTarget = null!;
    [Field] ResearchMainRequestListCtrlView _researchMainRequestListCtrlView = null!;
    [Field(Word = "classEvent")] ResearchMainRightTopViewClassEvent _rightTopViewClassEvent = null!;
    [Field] ScreenTouchView _screenTouchView = null!;
    [Field] Animator _heroSpeech = null!;

    /// <summary>
    /// Empty until OnCreated, so calls made earlier reach no panel through GetMembers.
    /// </summary>
    ResearchMainViewBase[] _panels = [];
    /// <summary>
    /// Written by TaskUIController and AreaPlaceSelect, and read by StandHeroSpeech to place the
    /// hero's speech.
    /// </summary>
    bool _isChoosingPlace, _isSupported;
    Action<Action>? _actionSetBackKey;
    Action? _actionReleaseBackKey, _actionAutoTargetCheckNext;

    public Action<CommandAction> ButtonAction { get; set; } = null!;
    public Func<PlayKey, Task> FuncTaskSupportAnimPlay { get; set; } = null!;
    public Action? ActionTargetCheckAutoResume { get; set; }

    protected override IEnumerable<ICancellable> Members => _panels;

    public List<IResearchViewBonusZoneActive> GetBonusZoneActives() => [.. GetMembers<IResearchViewBonusZoneActive>()];
    public void SetBackKeyOneshotAction(Action<Action> bind) => _actionSetBackKey = bind;
    public void SetBackKeyReleaseAction(Action release) => _actionReleaseBackKey = release;
    /// <summary>
    /// Releases a running TaskWaitTouchScreen; once that has finished, the callback is null and the
    /// call does nothing.
    /// </summary>
    public void IgnitionAutoTargetCheckNext() => _actionAutoTargetCheckNext?.Invoke();
    public void TouchScreenActive(bool isActive) => _screenTouchView.ScreenTouchActiveWithNext(isActive);
    public Task TaskPlayUpZone(PlayKey key) => researchMainRightTopView.TaskPlayUpZone(key);

    public void SetViewClickObserverAction()
    {
        foreach (var panel in GetMembers<IResearchMainViewButton>())
        {
            // The action has to be in place before the panel subscribes, and ButtonAction itself
            // before this method runs, since the panel gets the value it has at this moment.
            panel.ButtonSubscribeAction = ButtonAction;
            panel.SetClickObserverAction();
        }
    }

    /// <summary>Modes can be changed and pages turned while all other taps are blocked. A page takes taps everywhere, so the modes come first.</summary>
    public void SetScreenTapOverride()
    {
        researchMainRightBottomView.SetScreenTapOverride();
        SetTutorialScreenOverride();
    }

    public void SetTutorialScreenOverride()
    {
        _screenTouchView.SetScreenTapOverride();
        ScreenTapManager.IsButtonOverride = true;
    }

    public async Task TaskUIController(UIDisplayType type, PlayKey key)
    {
        // Stops before any state or panel is touched.
        Token.ThrowIfCancellationRequested();
        IResearchMainViewUiAnimator[] commands = [researchMainCommandSelectView, researchMainRequestView];
        IResearchMainViewUiAnimator[] places = [researchMainAreaBtnView, researchMainBackBtnView];
        IResearchMainViewUiAnimator[] foot = [researchMainBottomView, researchMainRightBottomView, researchMainLeftBottomView];
        // The panels that Normal leaves alone and TurnConfirm moves together.
        IResearchMainViewUiAnimator[] choices = [.. commands, .. places, _researchMainRequestListCtrlView];
        var (all, opposite) = (GetMembers<IResearchMainViewUiAnimator>(), key == PlayKey.In ? PlayKey.Out : PlayKey.In);
        // Area with In starts the choice of a place; the other combinations here end it. Either
        // way the supporter no longer counts as shown.
        if (type is UIDisplayType.Area or UIDisplayType.AreaBack or UIDisplayType.TurnConfirm)
            (_isChoosingPlace, _isSupported) = (type == UIDisplayType.Area && key == PlayKey.In, false);
        if (type is UIDisplayType.Adv or UIDisplayType.AreaBack or UIDisplayType.TurnConfirm or UIDisplayType.RequestList) ChrBlloonOut();
        // RequestList closes the balloons above but keeps the predictions of the chosen place.
        if (type is UIDisplayType.Adv or UIDisplayType.AreaBack or UIDisplayType.TurnConfirm) ClearAreaPlaceSelect();
        // Building an arm's array starts its animations, so they run side by side and WhenAll
        // waits for the slowest. Area sends the commands out whichever key is given, and AreaBack
        // does the same to the places; the key steers the other group. TurnConfirm with Out also
        // brings back the foot and target that an open request list had sent away. RequestList
        // moves the rest against the list, but closing it does not bring the supporter back. The
        // cast on the last arm gives the switch its type, which bare collection expressions lack.
        await Task.WhenAll(type switch
        {
            UIDisplayType.Normal => [Play(all.Except(choices), key)],
            UIDisplayType.TextBox => [researchMainRightBottomView.TaskUiPlay(key)],
            UIDisplayType.Inheritance => [Play(foot, key)],
            UIDisplayType.TurnStart => [Play(commands, key)],
            UIDisplayType.Area => [Play(commands, PlayKey.Out), TaskPlayUpZone(PlayKey.Out), Play(places, key)],
            UIDisplayType.AreaBack => [Play(places, PlayKey.Out), FuncTaskSupportAnimPlay(PlayKey.Out), TaskPlayUpZone(PlayKey.In), Play(commands, key)],
            UIDisplayType.TurnConfirm =>
            [
                .. key == PlayKey.Out ? [Play([.. foot, _researchMainBottomTarget], PlayKey.In), TaskPlayUpZone(PlayKey.In)] : (Task[])[],
                FuncTaskSupportAnimPlay(key), Play(choices, key),
            ],
            UIDisplayType.RequestList =>
            [
                Play([.. commands, .. foot, _researchMainBottomTarget], opposite), TaskPlayUpZone(opposite),
                key == PlayKey.In ? FuncTaskSupportAnimPlay(opposite) : Task.CompletedTask,
                Play([_researchMainRequestListCtrlView, researchMainBackBtnView], key),
            ],
            _ => (Task[])[Play(all, key)],
        });

        static Task Play(IEnumerable<IResearchMainViewUiAnimator> panels, PlayKey key) => Task.WhenAll([.. panels.Select(panel => panel.TaskUiPlay(key))]);
    }

    public Task TaskPlayParameter(ResearchParameter.DataUi ui) => ui.PlayUi switch
    {
        PlayUi.Mental => researchMainRightTopView.TaskPlayMental(ui),
        PlayUi.TextBox => researchMainTextBoxView.TaskPlayAnimation(ui.TextBox!),
        _ => Task.CompletedTask,
    };

    /// <summary>Between the steps of an effect, which covers the mode buttons; auto mode may tap for the player.</summary>
    public async Task TaskWaitTouchScreen()
    {
        var isReleased = false;
        // Has to be set before auto mode is resumed below, which may release the wait at once; the
        // flag keeps that until TaskWaitTap looks at it.
        _actionAutoTargetCheckNext = () => isReleased = true;
        _screenTouchView.ScreenTouchActiveWithNext(true);
        researchMainRightBottomView.TakeTaps(false);
        ActionTargetCheckAutoResume?.Invoke();
        await TaskWaitTap(() => isReleased);
        researchMainRightBottomView.TakeTaps(true);
        _actionAutoTargetCheckNext = null;
        // The sound also plays when auto mode released the wait.
        SoundManager.PlaySeTap();
    }

    /// <summary>Switching auto mode on turns the page as well.</summary>
    public Task TaskWaitTextBox()
    {
        _screenTouchView.ScreenTouchActive(true);
        return TaskWaitTap(() => !researchMainTextBoxView.IsTypeTouchWait);
    }

    protected override void OnCreated()
    {
        // Inactive children count too, so panels that start hidden are also driven; a panel stays
        // out if its IsAwakeBaseTarget is false.
        _panels = [.. Object.GetComponentsInChildren<ResearchMainViewBase>(true).Where(static panel => panel.IsAwakeBaseTarget)];
        researchMainAreaBtnView.ActionAreaPlaceConfirm = ButtonClickActionAreaPlaceConfirm;
        researchMainAreaBtnView.ActionMainChrLive2D = MainLive2DSetAction;
        researchMainAreaBtnView.ActionChangeBgSprite = ChangeBgSprite;
        researchMainAreaBtnView.FuncIsAim = _researchMainBottomTarget.IsAim;
        researchMainAreaBtnView.ActionAreaPlaceSelect = AreaPlaceSelect;
        researchMainTextBoxView.FuncTaskWaitTouchScreen = TaskWaitTextBox;
    }

    IEnumerable<TContract> GetMembers<TContract>() => _panels.OfType<TContract>();

    async Task TaskWaitTap(Func<bool> isReleased)
    {
        var isTapped = false;

        // It is off after a move to another screen that has failed.
        ScreenTapManager.IsButtonOverride = true;
        // Each wait has its own flag, so a late call to an earlier wait's action cannot end this
        // one.
        _screenTouchView.ActionTouchScreen = () => isTapped = true;
        // The back key then does the same as a tap.
        _actionSetBackKey?.Invoke(_screenTouchView.ActionTouchScreen);
        await Frames.Until(() => isTapped || isReleased(), Token);
        // Without this the back key would stay bound to a wait that has ended.
        _actionReleaseBackKey?.Invoke();
        _screenTouchView.ScreenTouchActive(false);
    }
}
