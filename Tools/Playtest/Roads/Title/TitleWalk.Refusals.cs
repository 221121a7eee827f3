/*
 * Answers the dialogs that hold a player up, each known by its text and left by one button.
 */
namespace Pelso.Playtest;

/// <summary>What a player does who is not let in at once.</summary>
public static partial class TitleWalk
{
    /// <summary>
    /// The caller passes the server's own notice, so the step also proves that this text reached
    /// the screen.
    /// </summary>
    public static Task ReadMaintenance(this Walk walk, string notice) => walk.Answer("maintenance", notice, Closing);
    public static Task ReadUpdate(this Walk walk) => walk.Answer("update", NormalDialog.Body(144), NormalDialog.Button(14));
    public static Task ReadChangedTerms(this Walk walk) => walk.Answer("changed terms", NormalDialog.Body(146), Ok);
    public static Task ReadRefusedName(this Walk walk) => walk.Answer("refused name", NormalDialog.Body(58), Ok);
    public static Task TryAgain(this Walk walk) => walk.Answer("server away", NormalDialog.Body(135), NormalDialog.Button(13));
}
