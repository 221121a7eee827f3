/*
 * Shows the run screen at given turns and the dialogs that need a run. Prepare brings a run to a
 * part and turn through Runs.To, and the delegates read Runs.Current only when the sample opens,
 * so that order must be kept. RunScreenSample then taps through a list of controls;
 * RunDialogSample builds progress data around the current run and hands it to the dialog.
 */
using Pelso.Scene.Research;
using Pelso.Scene.Research.Dialog.BattleSkillList;
using Pelso.Scene.Research.Dialog.SettingAuto;

namespace Pelso.Playtest.Samples;

/// <summary>The run screen at the commands of a turn, and then after these taps.</summary>
abstract class RunScreenSample(int part, int turn, params string[] taps) : SceneSample<ResearchScene>(static () => ResearchScene.ToNextScene(Runs.Current))
{
    public override Task Prepare(Walk walk) => Runs.To(part, turn);

    public override async Task Pose(Walk walk)
    {
        await walk.ReachCommands();
        // A pause of 0.7 seconds follows each tap, then 0.8 at the end: two taps make 2 × 0.7 +
        // 0.8 = 2.2 seconds of waiting, no taps 0.8.
        foreach (var control in taps)
        {
            await walk.Tap(control);
            await walk.Wait(.7);
        }
        await walk.Wait(.8);
    }
}

sealed class ResearchSample() : RunScreenSample(1, 4);
sealed class ResearchPlacesSample() : RunScreenSample(1, 9, "buttonResearchArea", "buttonArea");
sealed class ResearchZoneSample() : RunScreenSample(2, 7, "buttonResearchArea");
sealed class ResearchRequestsSample() : RunScreenSample(2, 2, "buttonRequest");
sealed class ResearchAutoSample() : RunScreenSample(1, 6, "buttonAuto");
sealed class ResearchLogSample() : RunScreenSample(1, 6, "buttonLog");

/// <summary>The turn after a training, which offers to repeat it.</summary>
sealed class ResearchReplaySample() : RunScreenSample(1, 2, "buttonResearchArea", "buttonArea", "buttonArea")
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        // The three taps of the base pose carry out a training, so the commands have to be reached
        // a second time, now those of the next turn.
        await walk.ReachCommands();
        await walk.Wait(1);
    }
}

/// <summary>Somebody waits at the chosen place.</summary>
sealed class ResearchHelperSample() : RunScreenSample(1, 9, "buttonResearchArea")
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        await walk.Tap("buttonArea", 2);
        await walk.Wait(2);
    }
}

/// <summary>A dialog that needs the state of a run that is well under way.</summary>
abstract class RunDialogSample<TDialog>(Func<ResearchProgressUserData, CancellationToken, Task> open) : DialogSample<TDialog>(async token =>
{
    var state = new ResearchProgressUserData(Runs.Current);
    /// <summary>
    /// Disposed only when the task of the dialog has ended, so the files last while it is open.
    /// </summary>
    using var files = state.ResourceHandler;
    await open(state, token);
}) where TDialog : IDialog, new()
{
    /// <summary>The wanderer gives up one run after another.</summary>
    public override Task Prepare(Walk walk)
    {
        walk.Game.Arrange(static visit => Rules.Stamina.AddRP(visit.Player.Status, 20, visit.Now));
        return Runs.To(2, 10);
    }

    // Built anew on each read from the cards of the current run, so Prepare must have set up a
    // run.
    protected static ResearchAutoSkipData Settings => new(Runs.Current.MainCardModel, Runs.Current.GetResearchSupportCardModelCollection());
}

sealed class ResearchSettingDialogSample()
    : RunDialogSample<ResearchSettingDialog>(static (state, token) => ResearchSettingDialog.Open(new(Settings, state), token));

sealed class SettingAutoDialogSample() : RunDialogSample<SettingAutoDialog>(static (state, token) =>
    SettingAutoDialog.Open(new(Settings.Auto, state.ResearchModel.MainCardModel), token));

sealed class BattleSkillListDialogSample() : RunDialogSample<BattleSkillListDialog>(static (state, token) =>
    BattleSkillListDialog.Open(new(state.ResearchModel), token));

sealed class BattleSkillListEmptySample() : DialogSample<BattleSkillListDialog>(static token =>
{
    var args = new BattleSkillListDialog.DialogArgs(Runs.Current);
    /// <summary>
    /// Emptied after the arguments were filled from the run, which leaves the dialog a run without
    /// skills to list.
    /// </summary>
    args.BattleSkillModels.Clear();
    return BattleSkillListDialog.Open(args, token);
})
{
    public override Task Prepare(Walk walk) => Runs.To(2, 10);
}

sealed class ChaoskillReleaseDialogSample() : DialogSample<ChaoskillReleaseDialog>(static async token =>
{
    using var files = _run.ResourceHandler;
    await ChaoskillReleaseDialog.Open(new(_run), token);
})
{
    // Static because the delegate goes to the base constructor and cannot reach the instance;
    // Prepare has to set it before the dialog opens.
    static ResearchProgressUserData _run = null!;

    /// <summary>The dialog shows pictures that the run has loaded.</summary>
    public override async Task Prepare(Walk walk)
    {
        await Runs.To(2, 10);
        // Keeps the data first and then loads into that same object, whose files the delegate
        // above disposes after the dialog.
        await (_run = new(Runs.Current)).TaskLoadResource(default);
    }
}
