/*
 * Stages the start of a turn and leaves the commands open for the player. TaskResumePartTurn first
 * settles where a resumed run stands, which may replay an episode or lead straight to the end of
 * the part. It then plays the part start, zone, turn and support effects one after another, starts
 * the talk and brings in the commands. The zone, part and turn values come from State and Run, so
 * these have to be up to date before the effects are created.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>What is staged between one command and the next.</summary>
public partial class ResearchModelProgressController
{
    bool IsInZone => State.ZoneType is ZoneType.Start or ZoneType.Continuation;

    /// <summary>Ends with the commands open, unless the run was picked up after the last command of a part.</summary>
    async Task TaskResumePartTurn(bool isNextPart)
    {
        // Stops here if the screen is already closing, before anything is staged.
        Token.ThrowIfCancellationRequested();
        if (IsResume(ResumeCategory.TargetCheck) == ResumeType.Resume)
        {
            ActionDefaultLive2DMotion();
            await TaskResumePartEnd();
            return;
        }
        var isInEpisode = IsResume(ResumeCategory.ReadEp) == ResumeType.Resume;
        if (isInEpisode || IsResume(ResumeCategory.PartTurnStart) == ResumeType.Resume)
        {
            ActionDefaultLive2DMotion();
            // The zone is shown before the episode, because the turn's own start effects have long
            // been played.
            if (isInEpisode && IsInZone) await FuncTaskResumeZoneDisplay(true);
            if (isInEpisode) await TaskResumeEp();
            // Playing the episode can move the run on. If it no longer stands at a turn start or a
            // command, the part is over and no commands are opened.
            if (Run.CurrentResearchState is not (CResearchState.TurnStart or CResearchState.Command))
            {
                await TaskResumePartEnd();
                return;
            }
            // For a resumed run the caller's value is replaced: the part start is played only if
            // the turn is the first.
            isNextPart = await TaskResumeInPart();
        }
        (isWaitNotification, isDisplayActive) = (true, true);
        EnabledSwtichTouchArea(false);
        ShowEnergy();
        // The log gets a new turn from turn 2 on, unless it reports that the resumed turn has been
        // added already.
        if (Run.CurrentTurn != 1 && !State.Log.IsResumeAddTurn()) ResearchLogManager.AddTurn();
        SetProgressData();
        if (isNextPart) await TaskPartStart();
        await State.Log.TaskSetLog(Token, true);
        // Only the turns in which the zone begins or ends get this effect; a continuing zone
        // passes without it.
        if (State.ZoneType is ZoneType.Start or ZoneType.End) await FuncTaskPlayParameter(CreateBonusZoneEffect(State.ZoneType == ZoneType.Start));
        await FuncTaskPlayParameter(CreatePartTurnEffect(false));
        // Has to come before StartTalk, because it chooses the supporter whom the talk loop reads
        // when it starts.
        await TaskSupportSkill();
        ActionTurnStartRefreshAreaPlace();
        ActionAreaReplayDisplay();
        StartTalk();
        await FuncTaskUIController(UIDisplayType.TurnStart, PlayKey.In);
        // The commands are in place by now, so the screen tap is released, and auto mode restarts
        // only after that.
        ResearchCommon.SystemScreenTapEnable(false);
        ActionAutoRestart();
    }

    async Task TaskResumePartEnd()
    {
        // Called with false, as the turn has been begun already and is only restored.
        await State.TaskTurnStart(Token, false);
        SetProgressData();
        await State.TaskFadeOut(Token);
    }

    /// <returns>whether the turn is the first of its part</returns>
    async Task<bool> TaskResumeInPart()
    {
        await TaskResumeTurn();
        var isFirst = Run.CurrentTurn == 1;
        if (isFirst)
        {
            // On a first turn the screen shows the state before the part start, so that its
            // effects have something to change. In part 2 the display thus stands at part 1 until
            // TaskPartStart has played.
            SetResumePartStartAttribute();
            SetParamValue(CreatePartTurnUi((byte)(State.Part - 1), 1));
            SetParamValue(CreatePartCharaBackEffect(CResearchTurnMax.ResearchTurnMax));
        }
        else SetProgressData();
        // A zone that is ending is still shown, so that its end can be staged; one that is just
        // starting is left to its own effect.
        if (State.ZoneType is ZoneType.Continuation or ZoneType.End) await FuncTaskResumeZoneDisplay(true);
        await State.TaskFadeOut(Token);
        return isFirst;
    }

    async Task TaskPartStart()
    {
        SetRequestButtonStatus();
        var start = CreatePartTurnEffect(true);
        // The first part keeps the pose it has; later parts set a new one, which appears together
        // with the start effect.
        if (Run.CurrentPart != CResearchPart.Part1)
        {
            var pose = ServerDataManager.GetDResearchStartPartPerformance((long)State.MainChara);
            SetMainLive2D(pose.Motion, pose.Face, pose.CueName);
            start.SetEffectPreapreAction(ActionMainLive2D);
            ActionSetTargetCheckLatterHalf();
        }
        await FuncTaskPlayParameter(start);
        await TaskInheritance(Run.AmuletChaostoneModel.InheritanceBonus);
        // OfType drops the entries that are null or of another type; if none is left, no effect is
        // played.
        var skills = Run.AmuletChaostoneModel.GetAllResearchPartSkillModelCollection().OfType<ResearchPartSkillModel>()
            .Select(skill => (skill, State.Sprites.GetPartSkillIconFrame(skill.ID))).ToList();
        if (skills.Count > 0) await FuncTaskPlayParameter(CreatePartSkill(skills));
    }

    ResearchParameter CreatePartTurnEffect(bool isPartStart) =>
        ResearchParameter.CreatePartTurnEffect(State.Part, State.Turn, isPartStart, IsInZone);

    Task TaskInheritance(IAttributeValue bonus)
    {
        var gain = CreateAttributeAmount([bonus], Run.AttributeValueSet).SetEffectPreapreAction(State.SetGetEmotionOrSkillLive2D);
        var text = $"{State.Log.GetWindowTextAmuletValue()}\n{State.Log.GetWindowTextAttribute(bonus.AttributeType, bonus.Value)}";
        // Gain and text box run at the same time, and the method ends when both have finished.
        return Task.WhenAll(FuncTaskPlayParameter(CreateInheritanceParameter(gain)), FuncTaskPlayParameter(CreateTextBox(text, true)));
    }

    /// <summary>Whose effect comes first stands beside the main character for this turn.</summary>
    async Task TaskSupportSkill()
    {
        // Cleared each turn, so that a turn without support effects does not keep the last
        // supporter.
        live2DSupport = null;
        // A copy is walked, so that a change to the list during the awaits cannot break the loop.
        foreach (var effect in State.TurnSupportEffect.ToList())
        {
            var skill = State.CreateSupportSkill(effect);
            if (live2DSupport == null)
            {
                // Only the first skill sets the supporter. The callback holds the local variable,
                // so it shows this character even if the field changes later.
                var supporter = live2DSupport = skill.Effect!.SupportSkill!.Live2DParameter;
                skill.SetEffectPreapreAction(() => ActionSetChrLive2D(supporter));
            }
            await FuncTaskPlayParameter(skill);
        }
    }
}
