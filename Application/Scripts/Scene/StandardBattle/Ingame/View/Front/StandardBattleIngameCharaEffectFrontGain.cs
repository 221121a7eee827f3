using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What heroes have just gained: it bursts out beside the enemy where it was hit, and rises.</summary>
public sealed class StandardBattleIngameCharaEffectFrontGain : StandardBattleIngameCharaEffectFrontAnimationBase
{
    /// <summary>From the gain to the blow that it gives.</summary>
    const double UntilBlow = .29;

    const double Seconds = .75;

    /// <summary>How much larger the number of several is, and each one than the one before, until a cut-in.</summary>
    const float Joint = .12f, Larger = .22f;

    /// <summary>Of the last of four.</summary>
    static readonly SKColor _hottest = new(0xFF, 0x3C, 0x1E);

    const float Rise = 40;

    [Field] StandardBattleIngameSpriteNum03 _plus = null!;

    /// <summary>The same number in white, below.</summary>
    [Field] StandardBattleIngameResultNum01 _edge = null!;

    [Field] Transform _size = null!;

    readonly Cancellation _rising = new();
    Vector2 _start;
    int _shown;

    /// <param name="isJoint">several strike together, which gives more</param>
    public void Show(int value, SKColor colour, bool isJoint)
    {
        _rising.CreateCancellationTokenSource(Object.Token);
        Ascend(_rising.Token).Forget("number");

        async Task Ascend(CancellationToken token)
        {
            await Frames.Delay(UntilBlow, token);
            _plus.SetValue(value);
            _edge.SetValue(value);
            _plus.SetColor(colour.Mix(_hottest, MathF.Min(1, _shown / 3f)));
            _size.LocalScale = new(1 + (isJoint ? Joint : 0) + Larger * _shown++);
            Play(PlayKey.InOut);
            await StagingMoves.Over(Seconds, share => Rect.AnchoredPosition = _start + new Vector2(0, Rise * share), token);
            Hide();
        }
    }

    public override void StangingSkip(bool isFinish) => Clear();

    public void Clear()
    {
        _shown = 0;
        _rising.TaskCancel();
        Hide();
    }

    protected override void OnCreated() => _start = Rect.AnchoredPosition;
}
