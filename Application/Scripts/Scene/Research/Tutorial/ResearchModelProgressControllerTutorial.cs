/*
 * Runs the practice run from the opening fade to the change to the result scene. Initialize shows
 * the starting values and counts the first turn; TaskUpdate then opens the scene, plays the turn
 * guides in order, says goodbye and closes. A guide that needs a tap awaits TaskWaitButtonClick,
 * which ButtonAction completes. Work on the screen and the effects goes through delegates that the
 * presenter must assign before TaskUpdate starts. Waits and guides that take Token stop when it is
 * cancelled.
 */
using Pelso.Scene.ResearchResult;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Leads through the six turns of the practice run. No command is wired to its button: the script hears the tap, and does the rest.</summary>
public sealed partial class ResearchModelProgressControllerTutorial(ResearchProgressUserDataTutorial data) : ResearchModelBase
{
    /// <summary>
    /// Must match the number of guides listed in TaskUpdate, because SetTurn counts down from it
    /// without a check.
    /// </summary>
    const byte MAX_TURN = 6;
    const short RestEnergy = 40;

    byte _currentTurn = MAX_TURN;
    /// <summary>
    /// The wait now pending, null until the first one. A new wait replaces it, so only one caller
    /// may wait at a time: an earlier one would no longer hear the tap.
    /// </summary>
    TaskCompletionSource? _buttonClick;

    /// <summary>
    /// This and the delegates below are null until the presenter's Prepare assigns them; null! only
    /// quiets the compiler, and one left out fails when it is called.
    /// </summary>
    public Func<MaskTargetType, Task> FuncTaskMaskOn { get; set; } = null!;
    public Func<MaskTargetType, Task> FuncTaskMaskOff { get; set; } = null!;
    public Action<MaskTargetType, bool> ActionDisplayFinger { get; set; } = null!;
    public Action<IAttributeValueSet> ActionSetBottomNum { get; set; } = null!;
    public Action ActionSetEnegyFix { get; set; } = null!;
    public Action<CAttributeType> ActionSetSpotFingerAttribute { get; set; } = null!;
    public Action<bool> ActionSetAreaBtnEnable { get; set; } = null!;
    public Action<bool> ActionSetReplayBtnEnable { get; set; } = null!;
    public Func<UnMaskTargetType, RectTransform> FuncGetRectTransform { get; set; } = null!;
    public Func<UnMaskRequestListTargetType, RectTransform> FuncGetRectTransformRequestList { get; set; } = null!;
    public Action<UnMaskRequestListTargetType, Action> ActionSetButtonOneshotRequestList { get; set; } = null!;
    public Action<RequestListFingerType, bool> ActionDisplayRequestListFinger { get; set; } = null!;

    public Action ActionAreaConrifm { get; set; } = null!;
    public Action ActionDebugSet { get; set; } = null!;
    public Action<Sprite?> ActionChangeBgSprite { get; set; } = null!;
    public Action ActionAreaReplayDisplay { get; set; } = null!;
    public Action ActionForceHiddenReplay { get; set; } = null!;
    public Func<AreaEffectType, Task> FuncAreaSuccessEffect { get; set; } = null!;
    public Func<Task> FuncResearchRequestEffect { get; set; } = null!;
    public Func<ResearchAreaSupportCard> FuncGetReplaySuuportCard { get; set; } = null!;

    public void Initialize()
    {
        SetParamValue(CreateEnegyUI(data.Enegy, true, 0));
        SetParamValue(CreateMentalUi(data.Mental.Mental));
        SetParamValue(CreateCharaAttribute(data.Attribute));
        SetParamValue(CreateDropItemUI(CResearchItemDropRarity.N, 0));
        SetParamValue(CreateDropItemUI(CResearchItemDropRarity.R, 0));
        SetTurn();
    }

    public async Task TaskUpdate()
    {
        await TaskOpen();
        foreach (var (index, turn) in ((Func<Guide>[])[FirstPlace, WithSupporters, Rest, Again, TakeRequest, Together]).Index())
        {
            // Initialize has already counted the first turn, so index 0 is passed over.
            if (index > 0) SetTurn();
            // The guide is built only now, after the turns before it have played, so what it reads
            // while being built, such as the replay supporter, is up to date.
            await turn().Play(Token);
            ResetStage();
        }
        await Farewell().Play(Token);
        await TaskClose();
    }

    /// <summary>A tap that came before does not count.</summary>
    public Task TaskWaitButtonClick() => (_buttonClick = new()).Task.WaitAsync(Token);

    /// <summary>
    /// Does nothing before the first wait. A second tap on a completed wait is ignored, as
    /// TrySetResult then just returns false.
    /// </summary>
    public void ButtonAction() => _buttonClick?.TrySetResult();

    async Task TaskOpen()
    {
        // Kept until the method ends, also by an exception, so it covers the fades and the set-up
        // between them.
        using var hold = ScreenTapManager.HoldTap();
        await FadeResearchManager.FadeIn(Token);
        ResearchCommon.PlayBGM();
        ResearchLogManager.CreateResearchResearch();
        ResearchLogManager.AddTurn();
        ResetStage();
        await FuncTaskUIController(UIDisplayType.Normal, PlayKey.In);
        await FuncTaskUIController(UIDisplayType.TurnStart, PlayKey.In);
        await FadeResearchManager.FadeOut(Token);
    }

    async Task TaskClose()
    {
        using var hold = ScreenTapManager.HoldTap();
        var supports = data.SupportCards.ConvertAll(static card => card.CardId);
        // Needs at least four support cards, or the index throws. The log is deleted only after
        // this request has come back without an exception.
        await APITutorialResearchResult.Request(data.MainCard.CardId, supports[0], supports[1], supports[2], supports[3], Token);
        await FadeResearchManager.FadeIn(Token);
        ResearchLogManager.DeleteResearchResearch();
        await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.ResearchResult, Token);
        ResearchResultScene.ToNextScene(false);
    }

    async Task TaskRest()
    {
        // The sum is an int and is cast back: 50 would become 90. It is stored before the effect
        // is created, so the effect is given the new energy.
        data.Enegy.SetEnegy((ushort)(data.Enegy.Enegy + RestEnergy));
        await FuncTaskPlayParameter(CreateEnegyHealHoliday(data.Enegy, RestEnergy).SetEffectPreapreAction(() =>
        {
            ResearchModelHoliday.SetRestPose(data.Live2DParameterMain, [.. ServerDataManager.GetDResearchRestResults((long)data.MainChara)]);
            ActionSetChrLive2D(data.Live2DParameterMain);
        }));
        SetParamValue(CreateEnegyUI(data.Enegy, true, 0));
    }

    void SetTurn()
    {
        // The decrement takes effect between these two lines. The first call shows 6 and then
        // passes 6 - 5 = 1 to the back effect; the sixth shows 1 and passes 6.
        SetParamValue(CreatePartTurnUi(1, _currentTurn--));
        SetParamValue(CreatePartCharaBackEffect((byte)(MAX_TURN - _currentTurn)));
    }

    void ResetStage()
    {
        // Puts back the start pose and the area background, which a turn may have changed.
        SetLive2d();
        ActionChangeBgSprite(data.Sprite.AreaSprite);
    }

    void SetLive2d()
    {
        var pose = ServerDataManager.GetDResearchStartCharaPerformance((long)data.MainChara);
        data.Live2DParameterMain.SetParameter(pose.Motion, pose.Face, "");
        ActionSetChrLive2D(data.Live2DParameterMain);
    }
}
