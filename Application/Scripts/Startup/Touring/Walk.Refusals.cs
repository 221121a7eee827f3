using Pelso.Scene.Title;

namespace Pelso.Startup;

/// <summary>What a player does who is not let in at once.</summary>
public sealed partial class Walk
{
    public Task ReadMaintenance(string notice) => Answer("maintenance", notice, Closing);
    public Task ReadUpdate() => Answer("update", TitleDialogs.Body(144), TitleDialogs.Button(14));
    public Task ReadChangedTerms() => Answer("changed terms", TitleDialogs.Body(146), Ok);
    public Task ReadRefusedName() => Answer("refused name", TitleDialogs.Body(58), Ok);
    public Task TryAgain() => Answer("server away", TitleDialogs.Body(135), TitleDialogs.Button(13));
}
