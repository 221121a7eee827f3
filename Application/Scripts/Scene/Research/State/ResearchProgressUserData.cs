/*
 * Ties the state of a running game screen together: it builds the value holders, the log and the
 * display records from the run, loads the assets, and moves the display on at each turn. The
 * constructor copies the run as it stands, which may be in the middle of a part. The screen then
 * sets the two actions, loads through TaskLoadResource and TaskLoadLive2D, and asks
 * IsCurrentResumeType where to go on. From then on TaskTurnStart refreshes turn, zone and part
 * from the run. The position is always read from ResearchModel, while Turn, Part and ZoneType are
 * what was last shown.
 */
using Pelso.Live2D;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The screen's working copy of a run. The server owns the run; this holds what the screen needs between its answers.</summary>
public sealed partial class ResearchProgressUserData
{
    const int GuideCharaId = 1001;

    /// <summary>
    /// Set by the first question that matches and not cleared again, so one object can answer
    /// Resume only once.
    /// </summary>
    bool _isResumeEnd;

    public ResearchProgressUserData(ResearchModel run)
    {
        (ResearchModel, Part) = (run, (byte)run.CurrentPart);
        // Where a turn start is still to be played, the count begins one higher, so that it can
        // step down when TaskTurnStart sets it. With 4 turns remaining it begins at 6 and then
        // goes to 5; in other states it is 5 at once.
        Turn = (byte)(run.RemainingTurn + (IsAt(ResumeCategory.PartTurnStart) ? 2 : 1));
        SetZoneType();
        (Mental, Attribute, Enegy) = (new(run), new(run), new(CResearchEnergy.StartEnergy, run));
        // The holder begins with its maximum as the current value, so the run's real energy has to
        // be copied in before it is shown.
        Enegy.SetEnegyFromStatus();
        Point.SetGoalPoint();
        DropItem.SetDropItemNum(run);
        Log = new(run);
        Log.SetAreaSpotWindowTextTemplate(run.AreaModel);
        // The records must exist before the next line looks for the main character's, as
        // GetParameter throws on an empty list.
        Live2D.Initialize(run);
        MainLive2D = Live2D.GetParameter(MainChara);
        Adv.Log = Log;
        Adv.SetMainCard(run.MainCardModel);
    }

    public ResearchModel ResearchModel { get; }

    /// <summary>How many turns the part has left, counting this one.</summary>
    public byte Turn { get; private set; }
    public byte Part { get; private set; }
    public ZoneType ZoneType { get; private set; }
    public DataMental Mental { get; }
    public DataAttribute Attribute { get; }
    public DataEnegy Enegy { get; }
    public DataPoint Point { get; } = new();
    public DataDropItem DropItem { get; } = new();
    public DataAdv Adv { get; } = new();
    public DataLog Log { get; }
    public DataLive2D Live2D { get; } = new();
    public ResearchLive2dParameter MainLive2D { get; }
    public DataSprite Sprites { get; } = new();
    public DataSkeletonDataAsset SkeletonDataAsset { get; } = new();
    public ResearchResourceHandler ResourceHandler { get; } = new();
    public List<ISupportEffectInfoWithCardModel> TurnSupportEffect { get; private set; } = [];

    /// <summary>Whether a rest is no longer asked about, and how the dialog's box is set when it is.</summary>
    public (bool IsNotAsked, bool IsChecked) TupleHolidayNotConfirm { get; set; } = (false, true);

    /// <summary>The cover under which the screen was opened is still there.</summary>
    public bool IsFirstFadeIn { get; set; } = true;
    /// <summary>
    /// This action and the next have no default and are called without a null check, so both must
    /// be set before the first turn starts or a pose is shown.
    /// </summary>
    public Action<ResearchLive2dParameter> ActionSetLive2D { private get; set; } = null!;
    public Action<List<IResearchRequest>> ActionSetRequestList { private get; set; } = null!;

    public CChara MainChara => ResearchModel.MainCardModel.CharaModel.Chara;
    public bool IsCheckTurn => ResearchModel.IsCheckTurn;
    public bool IsLastTurn => ResearchModel.IsLastTurn;

    /// <summary>The first point that is asked for and at which the run stands is the one; every later question is answered with the end.</summary>
    public ResumeType IsCurrentResumeType(ResumeCategory category) =>
        _isResumeEnd ? ResumeType.End : (_isResumeEnd = IsAt(category)) ? ResumeType.Resume : ResumeType.None;

    /// <param name="isSendRequest">false for a turn that the server has begun already</param>
    /// <returns>whether a new part begins</returns>
    public async Task<bool> TaskTurnStart(CancellationToken token, bool isSendRequest)
    {
        // The answer is awaited before anything is changed. If the request fails or is cancelled,
        // turn, zone and part keep their old values. For a turn already begun the list is emptied,
        // so effects of an earlier turn are not shown again.
        TurnSupportEffect = isSendRequest ? [.. (await APIResearchTurnStart.Request(token)).SupportEffectInfoList] : [];
        Turn = (byte)(ResearchModel.RemainingTurn + 1);
        SetZoneType();
        ActionSetRequestList(ResearchModel.GetResearchRequestList());
        // The old part is kept for the comparison, since the next line overwrites it.
        var before = Part;
        Part = (byte)ResearchModel.CurrentPart;
        return Part != before;
    }

    public Task TaskLoadResource(CancellationToken token)
    {
        // The Add calls only register paths with the callbacks that store the assets; loading
        // starts with TaskAllLoad at the end. A new kind of asset must therefore be registered
        // before that call.
        var (run, files) = (ResearchModel, ResourceHandler);
        foreach (var request in (IResearchRequest[])[.. run.MainCardModel.ResearchRequestModelCollection, .. run.AreaModel.ResearchRequestModelCollection])
            files.AddRequest(request, Sprites);
        foreach (var card in ResearchCommon.Cards(run)) files.AddCard(card, card == run.MainCardModel, Sprites, SkeletonDataAsset);
        foreach (var skill in DomainModelManager.GetAllChaoskillModelCollection()) files.AddChaoskill(skill, Sprites);
        files.AddArea(run.AreaModel, Sprites);
        files.AddChaostone(run.AmuletChaostoneModel, Sprites);
        files.CreateHandlerObject();
        return files.TaskAllLoad(token);
    }

    /// <summary>
    /// The list is filled completely first, so all the models load side by side and the task ends
    /// when the last is done. The guide is added by hand because the records cover only the deck.
    /// </summary>
    public Task TaskLoadLive2D(CancellationToken token) =>
        Task.WhenAll([.. Live2D.GetLoadTask(token), Live2dController.LoadModel(PelsoPathGetter.GetCostumeLive2DLoadPath(GuideCharaId, 1), token)]);

    /// <summary>Takes the first cover off.</summary>
    /// <returns>false when it is off already; then <paramref name="before"/> has not run either</returns>
    public async Task<bool> TaskFadeOut(CancellationToken token, Func<Task>? before = null)
    {
        // A cancelled token throws even when the cover is already off, so the caller cannot take
        // cancellation for a plain false.
        token.ThrowIfCancellationRequested();
        if (!IsFirstFadeIn) return false;
        if (before != null) await before();
        await FadeResearchManager.FadeOut(token);
        // Cleared only after the fade has ended. If the callback or the fade throws, the cover
        // still counts as there and a later call can try again.
        IsFirstFadeIn = false;
        return true;
    }

    public void SetGetEmotionOrSkillLive2D()
    {
        var pose = ServerDataManager.GetDResearchEmotionResult((long)MainChara);
        MainLive2D.SetParameter(pose.Motion, pose.Face, "");
        ActionSetLive2D(MainLive2D);
    }

    /// <summary>
    /// The card picture comes from the sprite store and is null if it has not been loaded.
    /// </summary>
    public ResearchParameter CreateSupportSkill(ISupportEffectInfoWithCardModel effect) =>
        ResearchParameter.CreateSupportSkill(effect, Live2D, Sprites.GetCard01(effect.CardModel.CardId));

    /// <summary>
    /// Some points lie inside others: an episode in Part0 is both ResearchEp1 and ReadEp, and the
    /// first command turn of Part1 is both ResearchStartPrepare and PartTurnStart. As
    /// IsCurrentResumeType says yes only once, the narrower point has to be asked for first.
    /// </summary>
    bool IsAt(ResumeCategory category) => category switch
    {
        ResumeCategory.ResearchEp1 => ResearchModel is { CurrentResearchState: CResearchState.Ep, CurrentPart: CResearchPart.Part0 },
        ResumeCategory.ResearchStartEffect => ResearchModel is { CurrentResearchState: CResearchState.TurnStart, CurrentPart: CResearchPart.Part0 },
        ResumeCategory.ResearchStartPrepare =>
            ResearchModel is { CurrentResearchState: CResearchState.Command, CurrentPart: CResearchPart.Part1, CurrentTurn: 1 },
        ResumeCategory.PartTurnStart => ResearchModel.CurrentResearchState is CResearchState.TurnStart or CResearchState.Command,
        ResumeCategory.ReadEp => ResearchModel.CurrentResearchState == CResearchState.Ep,
        ResumeCategory.TargetCheck => ResearchModel.CurrentResearchState == CResearchState.TargetCheck,
        _ => false,
    };

    /// <summary>
    /// Counts the turns since the zone's first turn, and only in Part2. The order of the arms
    /// matters, because 0 would also fit the arm for Continuation. If the zone began on turn 5 and
    /// ContinuationTurn were 3, turns 1 to 4 would give None, 5 Start, 6 and 7 Continuation, 8 End,
    /// and 9 onwards Finally.
    /// </summary>
    void SetZoneType() => ZoneType = (ResearchModel.CurrentTurn - CResearchEfficiencyUp.IncidenceTurn) switch
    {
        _ when ResearchModel.CurrentPart != CResearchPart.Part2 => ZoneType.None,
        < 0 => ZoneType.None,
        0 => ZoneType.Start,
        < CResearchEfficiencyUp.ContinuationTurn => ZoneType.Continuation,
        CResearchEfficiencyUp.ContinuationTurn => ZoneType.End,
        _ => ZoneType.Finally,
    };
}
