using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.ServerData;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The transformed hero, close up, with a line before the fight.</summary>
public sealed class ResearchBattleSdCutinView : Component
{
    [Field] Animator animator = null!;
    [Field] Live2dChr _live2D = null!;
    DResearchBattleStart _dResearchBattleStart = null!;

    public void SetLive2D(DResearchBattleStart start)
    {
        _dResearchBattleStart = start;
        _live2D.Init((int)start.CharaId, start.Live2DVariatioId, start.SuitId);
        _live2D.Live2dView();
    }

    public async Task TaskPlayCutin(CancellationToken token)
    {
        Object.SetActive(true);
        _live2D.SetAnim(_dResearchBattleStart.Motion, _dResearchBattleStart.Face);
        _live2D.PlayBeginAnim();
        await Frames.Next(token);
        SoundManager.PlayVoiceFromCueName(_dResearchBattleStart.CueName, null);
        _live2D.StartLipSyncY();
        await animator.WaitCurrentAnimation(token);
        _live2D.Live2dHide();
        Object.SetActive(false);
    }
}
