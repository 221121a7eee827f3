using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What a hero has just gained, in that one's colour: it bursts out of the enemy where it was hit, and rises.</summary>
public sealed class StandardBattleIngameCharaEffectFrontGain : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const double Seconds = .95;
    const float Flight = .3f, Height = 20, Rise = 54;

    /// <summary>So much of the way lies behind it when it is first seen: on the whole of it, numbers would run into one another.</summary>
    const float Near = .9f;

    [Field] StandardBattleIngameSpriteNum03 _plus = null!;

    /// <summary>The same number in white, below.</summary>
    [Field] StandardBattleIngameResultNum01 _edge = null!;

    /// <summary>Where it can be read beside the others, from where it starts.</summary>
    [Field] Vector2 _place;

    /// <summary>So that those who gain together do not speak at once.</summary>
    [Field] double _delay;

    readonly Cancellation _flying = new();
    Vector2 _start;

    public void Show(int value, SKColor colour)
    {
        _plus.SetValue(value);
        _edge.SetValue(value);
        _plus.SetColor(colour);
        _flying.CreateCancellationTokenSource(Object.Token);
        Fly(_flying.Token).Forget("number");

        async Task Fly(CancellationToken token)
        {
            await Frames.Delay(_delay, token);
            Play(PlayKey.InOut);
            await StagingMoves.Over(Seconds, share =>
            {
                var (there, after) = (MathF.Min(1, share / Flight), MathF.Max(0, share - Flight) / (1 - Flight));
                Rect.AnchoredPosition = _start + _place * float.Lerp(Near, 1, there) + new Vector2(0, Height * 4 * there * (1 - there) + Rise * after);
            }, token);
            Hide();
        }
    }

    public override void StangingSkip(bool isFinish) => Clear();

    public void Clear()
    {
        _flying.TaskCancel();
        Hide();
    }

    protected override void OnCreated() => _start = Rect.AnchoredPosition;
}
