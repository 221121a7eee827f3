/*
 * Opens small dialogs of a run with made-up arguments, and lays out the points and the hint of the
 * run screen without a run behind them.
 */
using Pelso.Scene.Research;
using Pelso.Scene.Research.Dialog.Mental;
using Pelso.Scene.Research.Dialog.SettingSkip;

namespace Pelso.Playtest.Samples;

sealed class HolidayDialogSample() : DialogSample<HolidayDialog>(static token => HolidayDialog.Open(new() { IsCheck = true }, token));
sealed class LoopConfirmDialogSample() : DialogSample<LoopConfirmDialog>(static token => LoopConfirmDialog.Open(new() { IsCheck = true }, token));
sealed class MentalDialogSample() : DialogSample<MentalDialog>(static token => MentalDialog.Open(new(CResearchMentalType.Good), token));
sealed class SettingSkipDialogSample() : DialogSample<SettingSkipDialog>(static token => SettingSkipDialog.Open(new(new()), token));

sealed class RunPointsSample : PartSample
{
    const string Parts = "Application/Resource/UI/Scene/Research/Prefab/PrefabParts/Main/";

    protected override async Task Lay()
    {
        var points = await Place<ResearchMainResearchPtView>(Parts + "Research_Points.prefab", 0, 80);
        points.SetPart(1);
        // The gauge below repeats these figures by hand and must agree with them: 320 of 500
        // reached and 45 more predicted, which would make 365.
        points.SetPoint(320, ResearchDefinition.PointType.Total);
        points.SetPoint(500, ResearchDefinition.PointType.Goal);
        points.SetPredictionPoint(45);
        points.SetPoitGauge(320, 45, 500);
        var hint = await Place<ResearchMainHintView>(Parts + "Research_Hint.prefab", 0, -80);
        hint.Set("体力が少ないと、調査に失敗しやすくなります。休憩すると体力が戻り、調子が上がることもあります。");
        hint.SetStartStop(true);
        // Both are filled before they come in, and come in together; the piece counts as laid once
        // both have finished.
        await Task.WhenAll(points.TaskUiPlay(ResearchDefinition.PlayKey.In), hint.TaskUiPlay(ResearchDefinition.PlayKey.In));
    }
}
