/*
 * Gets past the dialogs that hold a player up: each step waits until the expected text is shown
 * and taps are enabled, taps one button, and ends when that text has gone.
 */
using Pelso.Scene.Title;

namespace Pelso.Startup;

/// <summary>What a player does who is not let in at once.</summary>
public sealed partial class Walk
{
    public Task ReadMaintenance(string notice) => Answer("maintenance", notice, Closing);
    public Task ReadUpdate() => Answer("update", Scene.Dialog.NormalDialog.Body(144), Scene.Dialog.NormalDialog.Button(14));
    public Task ReadChangedTerms() => Answer("changed terms", Scene.Dialog.NormalDialog.Body(146), Ok);
    public Task ReadRefusedName() => Answer("refused name", Scene.Dialog.NormalDialog.Body(58), Ok);
    public Task TryAgain() => Answer("server away", Scene.Dialog.NormalDialog.Body(135), Scene.Dialog.NormalDialog.Button(13));
}
