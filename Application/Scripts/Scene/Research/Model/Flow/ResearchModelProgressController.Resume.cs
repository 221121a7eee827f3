/*
 * Brings a run back to the point where it was left, from the opening episode through the start
 * effects to the middle of a turn or episode. The methods ask IsResume how their own stage stands
 * and then skip it, play it, or only restore what the screen should show. TaskResumeTurn and
 * TaskResumeEp are called by the turn flow when a run is picked up inside a part. The screen is
 * still covered at first, so state and displays are set before TaskFadeOut reveals them.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Finding the place at which the server says the run stands. A new run is one that stands at its opening episode.</summary>
public partial class ResearchModelProgressController
{
    /// <summary>
    /// The order here is the order in which the skills are played at the start of the run.
    /// </summary>
    static readonly CSupportEffectType[] StartSkills =
        [CSupportEffectType.InitialAttributeBonus, CSupportEffectType.DropProbabilityBonus, CSupportEffectType.RequestTargetPtBonus];

    ResumeType IsResume(ResumeCategory category) => State.IsCurrentResumeType(category);

    bool IsResumeResearchEnd() =>
        Run is { CurrentResearchState: CResearchState.Ep, CurrentEpCategory: CEpCategory.ResearchEp, CurrentPart: CResearchPart.Part2 };

    async Task TaskResumeReadResearchEp1()
    {
        // Without an opening episode to play, only music and header are brought in, and even these
        // are left out while another episode is current.
        if (IsResume(ResumeCategory.ResearchEp1) != ResumeType.Resume)
        {
            if (Run.CurrentResearchState == CResearchState.Ep) return;
            ResearchCommon.PlayBGM();
            await HeaderManager.In(HeaderType.TypeC, Token);
            return;
        }
        ResearchEpModel = DomainModelManager.GetResearchEpModel(Run.CurrentEpId)!;
        State.Adv.SetForceSkipDisable();
        State.Adv.DontFadeIn();
        await State.Adv.TaskPlayResearchEpisode(State, ResearchEpModel, false, Token, isLoop);
        await State.Log.TaskSetLog(Token, State.Adv.WasSkipped);
        State.IsFirstFadeIn = false;
        // The attributes are shown only now, after the episode has been played.
        SetParamValue(CreateCharaAttribute(State.Attribute));
    }

    async Task TaskResumeStartEffect()
    {
        if (IsResume(ResumeCategory.ResearchStartEffect) == ResumeType.None) return;
        // A false result means that the fade has not taken care of the display, so it is brought
        // in here.
        if (!await State.TaskFadeOut(Token, TaskResumeUiDisplay)) await TaskResumeUiDisplay();
        SetDefaultLive2DMotion(true);
        await FuncTaskPlayParameter(CreateEffectParamenter(PlayEffect.ResearchStart, ActionMainLive2D));
        await FuncTaskPlayParameter(CreateInheritanceParameter(CreateEffectParamenter(PlayEffect.AmuletChaostone)));
        // The pose is only set here; the next effect puts it on screen through ActionMainLive2D.
        var pose = ServerDataManager.GetDResearchInheritancePerformance((long)State.MainChara);
        SetMainLive2D(pose.Motion, pose.Face, pose.CueName);
        await FuncTaskPlayParameter(CreateInheritanceParameter(CreateEffectParamenter(PlayEffect.StartSkillGet, ActionMainLive2D)));
        await TaskPlaySupportSkills(StartSkills.SelectMany(Run.GetSupportEffectInfoList));
        await State.TaskTurnStart(Token, true);
    }

    async Task TaskResumeResearchStartPrepare()
    {
        // On a resume the turn and the attributes are restored behind the cover, which is then
        // lifted. The progress data and the normal display below follow in either case.
        if (IsResume(ResumeCategory.ResearchStartPrepare) == ResumeType.Resume)
        {
            ActionDefaultLive2DMotion();
            await TaskResumeTurn();
            SetResumePartStartAttribute();
            await State.TaskFadeOut(Token, TaskResumeUiDisplay);
        }
        SetProgressData();
        await FuncTaskUIController(UIDisplayType.Normal, PlayKey.In);
    }

    Task TaskResumeUiDisplay() => FuncTaskUIController(UIDisplayType.Inheritance, PlayKey.In);

    /// <summary>Begins the turn; of one that the server has begun already, the support effects are read from the run.</summary>
    async Task TaskResumeTurn()
    {
        // A run still at TurnStart has its turn begun here with true, and nothing more is to be
        // done. In any other state the turn is only restored with false, and its success and
        // target bonuses are added from the run's active effects.
        var isBegun = Run.CurrentResearchState != CResearchState.TurnStart;
        await State.TaskTurnStart(Token, !isBegun);
        if (!isBegun) return;
        State.TurnSupportEffect.AddRange(Run.GetActiveSupportEffectInfoList(CSupportEffectType.ResearchSuccessProbabilityBonus));
        State.TurnSupportEffect.AddRange(Run.GetActiveSupportEffectInfoList(CSupportEffectType.RequestTargetPtBonus));
    }

    /// <summary>The start of a part will show the stone's bonus being added.</summary>
    void SetResumePartStartAttribute()
    {
        // The run's attributes already contain the bonus, so it is taken off for display: 120 with
        // a bonus of 20 is shown as 100, and the start of the part counts it up again.
        var (before, bonus) = (CreateCharaAttribute(State.Attribute), Run.AmuletChaostoneModel.InheritanceBonus);
        before.Ui!.CharaAttribute!.Add(-bonus.Value, bonus.AttributeType);
        SetParamValue(before);
    }

    async Task TaskResumeEp()
    {
        // Both are read before anything is played, as the run may have moved on afterwards.
        var (id, category) = (Run.CurrentEpId, Run.CurrentEpCategory);
        State.Adv.DontFadeIn();
        // A research episode needs its reward and log handled too, so it has its own path. For the
        // rest, only the model that fits the category is looked up and the others stay null.
        if (category == CEpCategory.ResearchEp)
        {
            ResearchEpModel = DomainModelManager.GetResearchEpModel(id);
            await TaskResumeResearchEp();
        }
        else
            await State.Adv.TaskPlayEpisode(State, category == CEpCategory.AreaEp ? DomainModelManager.GetAreaEpModel(id) : null,
                category == CEpCategory.CharaEp ? DomainModelManager.GetCharaEpModel(id) : null,
                category == CEpCategory.SupportEp ? DomainModelManager.GetSupportEpModel(id) : null, Token, isAnnounced: false);
        State.IsFirstFadeIn = false;
    }

    /// <summary>The episode after the target check. What it brings comes too late for the target.</summary>
    async Task TaskResumeResearchEp()
    {
        ActionSetTargetCheckLatterHalf();
        var result = await State.Adv.TaskPlayResearchEpisode(State, ResearchEpModel!, true, Token);
        await State.Adv.TaskPlayResearchReward(State, result, Token);
        await State.Log.TaskSetLog(Token, State.Adv.WasSkipped);
    }
}
