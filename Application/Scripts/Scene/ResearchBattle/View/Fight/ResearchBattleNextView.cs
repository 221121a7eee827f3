namespace Pelso.Scene.ResearchBattle;

/// <summary>A mark that stays until it is released.</summary>
public sealed class ResearchBattleNextView : ResearchBattleMainViewBase
{
    public async Task TaskPlayNext(CancellationToken token)
    {
        await TaskPause(() => Object.SetActive(true), token);
        Object.SetActive(false);
    }
}
