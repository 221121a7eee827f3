using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;
using Pelso.Live2D;
using Pelso.ServerData;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The transformed hero, close up, with a line before the fight.</summary>
public sealed class ResearchBattleSdCutinView : ResearchBattleMainViewBase
{
    /// <summary>By which the weapon comes into the picture too.</summary>
    const float Farther = .5f;

    [Field] Live2dChr _live2D = null!;

    /// <summary>Carries the picture so that the head keeps its place, however the hero stands.</summary>
    [Field] Transform _framing = null!;

    [Field] OskorImage _charge = null!;

    /// <summary>Who strikes back.</summary>
    [Field] Figure _enemy = null!;

    DResearchBattleStart _dResearchBattleStart = null!;

    /// <summary>Round the words.</summary>
    [Field] OskorText _rim = null!;

    /// <summary>Of the place behind the hero, and of the words' rim.</summary>
    public SKColor Color { set => _charge.Color = _rim.Outline = value; }

    public void SetEnemy(Rig rig) => _enemy.Rig = rig;
    public void SetDResearchBattleStart(DResearchBattleStart start) => _dResearchBattleStart = start;

    public void SetLive2D()
    {
        _live2D.Init((int)_dResearchBattleStart.CharaId, _dResearchBattleStart.Live2DVariatioId, _dResearchBattleStart.SuitId);
        _live2D.Live2dView();
        _live2D.SetScale(new(Farther, Farther, 1));
    }

    protected override void OnUpdate()
    {
        if (_live2D.Place("head") is { } head) _framing.LocalPosition = new(-head * _live2D.Object.Rect.Size, 0);
    }

    public async Task TaskPlayCutin(CancellationToken token)
    {
        Object.SetActive(true);
        SetPlay(nameof(PelsoAnimatorUtility.CommonAnimation.InOut));
        _live2D.SetAnim(_dResearchBattleStart.Motion, _dResearchBattleStart.Face);
        _live2D.PlayBeginAnim();
        _enemy.Play(BattleMotion.Idle + BattleMotion.Invert, true);
        await Frames.Next(token);
        SoundManager.PlayVoiceFromCueName(_dResearchBattleStart.CueName, null);
        _live2D.StartLipSyncY();
        await TaskPlay(token);
        _live2D.SetScale(Vector3.One);
        _live2D.Live2dHide();
        Object.SetActive(false);
    }
}
