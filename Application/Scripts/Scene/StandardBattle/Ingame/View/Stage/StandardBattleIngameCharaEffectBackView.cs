using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The letterings that open a battle: one while the heroes run in, and another while they charge.</summary>
public sealed class StandardBattleIngameCharaEffectBackView : Component, IStandardBattleIngameViewInitialize, IStandardBattleIngameSkip
{
    [Field] StandardBattleIngameCharaEffectBackStandBy _effectStandby = null!;
    [Field] StandardBattleIngameCharaEffectBackBattleStart _effectBattleStart = null!;

    public Action ActionHiddenBackgroundSpine { get; set; } = null!;
    public Action ActionCharaMove { set => _effectBattleStart.ActionCharaMoveTrigger = value; }

    public Task TaskInitialize(CancellationToken token)
    {
        // The fight opens with it.
        Prepare(_effectStandby);
        return Task.WhenAll(_effectStandby.TaskInitialize(token), _effectBattleStart.TaskInitialize(token));
    }

    public void PrepareBattleStart() => Prepare(_effectBattleStart);

    public void SetZoomOut(Action zoomOut) => _effectStandby.ActionZoomOutTrigger = zoomOut;

    /// <param name="setAlpha">of the scenery, which lies over the moving background and hides it as it comes back</param>
    public void SetMonitorAlphaBackgroundSpine(Action<float> setAlpha) => _effectStandby.ActionSetAplha = _effectBattleStart.ActionSetAplha = setAlpha;

    public async Task TaskPlayEffectSandby(CancellationToken token)
    {
        await _effectStandby.TaskPlayEffect(token);
        ActionHiddenBackgroundSpine();
    }

    public Task TaskPlayEffectBattleStart(CancellationToken token) => _effectBattleStart.TaskPlayEffect(token);

    public void StangingSkip(bool isFinish)
    {
        _effectStandby.StangingSkip(isFinish);
        _effectBattleStart.StangingSkip(isFinish);
    }

    static void Prepare(StandardBattleIngameEffect effect)
    {
        foreach (var image in effect.Object.GetComponentsInChildren<Image>(true)) Drawn.Prepare(image.Object);
    }
}
