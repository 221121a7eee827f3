namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Tells the fade of the scene to a view whose parts have an alpha of their own.</summary>
public sealed class StandardBattleIngameCanvasAlphaMonitor : CanvasAlphaMonitorBase
{
    public Action<float>? ActionAlpha { get; set; }

    public override void SetAlpha(float alpha)
    {
        base.SetAlpha(alpha);
        ActionAlpha?.Invoke(alpha);
    }
}
