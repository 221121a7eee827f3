/*
 * Playtest samples for the option dialog, each opened as one dialog type and then switched to one
 * tab.
 */
using Pelso.Scene.Dialog.Option;

namespace Pelso.Playtest.Samples;

abstract class OptionSample(OptionDialogCommon.DialogType type, string tab) : DialogSample<OptionDialog>(token => OptionDialog.Open(new(type), token))
{
    public override async Task Pose(Walk walk)
    {
        // The tab is found by its Japanese label, so a changed label in the dialog must be changed
        // in the samples below too.
        await walk.Tap(tab);
        await walk.Wait(2.5);
    }
}

sealed class OptionDialogSample() : OptionSample(OptionDialogCommon.DialogType.Home, "ストーリー");
sealed class OptionDialogMessageSample() : OptionSample(OptionDialogCommon.DialogType.Home, "調査");
sealed class OptionDialogSystemSample() : OptionSample(OptionDialogCommon.DialogType.Home, "システム");
/// <summary>
/// The same tab as OptionDialogMessageSample, but opened with the type Research, which shows how
/// the type alone changes the page.
/// </summary>
sealed class OptionDialogInRunSample() : OptionSample(OptionDialogCommon.DialogType.Research, "調査");
