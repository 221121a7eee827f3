/*
 * Carries out the holiday command: it sends the request, stages support skills, healing and an
 * episode, and then ends the turn. CommandAction serves a tap and may ask for confirmation first.
 * AutoAction starts the same task without asking at a count of zero, and at higher counts fires
 * the dialog that a tap has left open. SetDirection has to fill the poses before the heal effect
 * is played, or the character keeps its present pose.
 */
using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Spends the turn getting energy back.</summary>
public sealed class ResearchModelHoliday() : ResearchCommandModel(ResearchDefinition.CommandAction.Holiday), IResearchModelAuto
{
    const int RestSound = 15, GreatRestSound = 16;

    List<DResearchRestResult> _directions = [];
    Action? _actionDialogAutoIgnition;

    public AutoCommandType AutoCommandType => AutoCommandType.Holiday;

    public void SetDirection() => _directions = [.. ServerDataManager.GetDResearchRestResults((long)State.MainChara)];
    public override void CommandAction() => TaskHolyday(!State.TupleHolidayNotConfirm.IsNotAsked).Launch();

    public AutoCommandType AutoAction(int count)
    {
        if (count > 0) _actionDialogAutoIgnition?.Invoke();
        else
        {
            ResearchCommon.SystemScreenTapEnable(true);
            TaskHolyday(false).Launch();
        }
        return AutoCommandType;
    }

    /// <summary>Gives the main character one of its poses of rest.</summary>
    public static void SetRestPose(ResearchLive2dParameter hero, IReadOnlyList<DResearchRestResult> poses)
    {
        // An empty list leaves the hero as it is; without this return the indexing below would
        // fail.
        if (poses.Count == 0) return;
        var pose = poses[Dice.Shared.Next(poses.Count)];
        hero.SetParameter(pose.Motion, pose.Face, pose.CueName);
    }

    async Task TaskHolyday(bool isAsked)
    {
        ResearchCommon.PlayCommonSE(PlayCommonSE.Tap);
        // Nothing is committed or sent yet at this point, so a cancelled dialog leaves the turn
        // untouched.
        if (isAsked && !await TaskConfirm()) return;
        Commit();
        ActionProgressMonitorControl(ChrMonitorControlType.MonitorEnd);
        await Frames.Next(Token);
        var result = await APIResearchHoliday.Request(Token);
        await TaskPlaySupportSkills(result.SupportEffectList);
        await FuncTaskUIController(UIDisplayType.TurnConfirm, PlayKey.Out);
        await TaskHeal(result);
        await State.Log.TaskSetLog(Token, false);
        await State.Adv.TaskPlayEpisode(State, null, result.CharaEpModel, null, Token);
        ActionTurnEnd();
    }

    async Task<bool> TaskConfirm()
    {
        var args = new HolidayDialog.DialogArgs { IsCheck = State.TupleHolidayNotConfirm.IsChecked };
        // Kept so that AutoAction can answer the dialog while it is still being awaited below.
        _actionDialogAutoIgnition = args.AutoIgnition;
        ResearchCommon.SystemScreenTapEnable(false);
        var answer = await WhileTalkWaits(() => HolidayDialog.Open(args, Token));
        // A cancel keeps the stored choice and leaves the screen tap disabled, which is its state
        // while commands are awaited.
        if (answer.IsCancel) return false;
        ResearchCommon.SystemScreenTapEnable(true);
        State.TupleHolidayNotConfirm = (answer.IsCheck, answer.IsCheck);
        return true;
    }

    async Task TaskHeal(APIResearchHoliday.Result result)
    {
        // The reward is added here for the staging, so 40 with a reward of 30 becomes 70. The last
        // line of the method then sets the energy from the status.
        State.Enegy.SetEnegy((ushort)(State.Enegy.Enegy + result.RewardEnergy));
        var heal = CreateEnegyHealHoliday(State.Enegy, (short)result.RewardEnergy).SetEffectPreapreAction(() =>
        {
            SetRestPose(State.MainLive2D, _directions);
            ActionSetChrLive2D(State.MainLive2D);
        });
        SoundManager.PlaySe01Common(result.HolidayResultOfEnergy == CHolidayResultOfEnergy.Great_Success ? GreatRestSound : RestSound);
        // The mood effect is awaited, but its display is only started, so that it runs beside the
        // heal.
        if (State.Mental.SetMentalFromStatusAndGetEffectData() is (true, var moods))
        {
            await FuncTaskPlayParameter(CreateMentalEffect(moods));
            FuncTaskPlayParameter(CreateMentalUi(moods)).Forget();
        }
        await FuncTaskPlayParameter(heal);
        SetParamValue(heal);
        State.Enegy.SetEnegyFromStatus();
    }
}
