using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What a hero has just gained, in that one's colour: it bursts out of the enemy, flies in an arc and falls.</summary>
public sealed class StandardBattleIngameCharaEffectFrontGain : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const double Seconds = .95;

    [Field] StandardBattleIngameSpriteNum03 _plus = null!;

    /// <summary>The same number in white, below.</summary>
    [Field] StandardBattleIngameResultNum01 _edge = null!;

    /// <summary>How far it flies aside, and how high.</summary>
    [Field] Vector2 _arc;

    /// <summary>So that those who gain together do not speak at once.</summary>
    [Field] double _delay;

    readonly Cancellation _flying = new();
    Vector2 _start;

    public void Show(int value, SKColor colour)
    {
        if (value <= 0) return;
        _plus.SetValue(value);
        _edge.SetValue(value);
        _plus.SetColor(colour);
        _flying.CreateCancellationTokenSource(Object.Token);
        Fly(_flying.Token).Forget("number");

        async Task Fly(CancellationToken token)
        {
            await Frames.Delay(_delay, token);
            Play(PlayKey.InOut);
            await StagingMoves.Over(Seconds, share => Rect.AnchoredPosition = _start + new Vector2(_arc.X * share, _arc.Y * share * (3.6f - 4.1f * share)), token);
            Hide();
        }
    }

    public override void StangingSkip(bool isFinish)
    {
        _flying.TaskCancel();
        Hide();
    }

    protected override void OnCreated() => _start = Rect.AnchoredPosition;
}
