using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Scene;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Lets a blow be felt: a slash runs across this stage, all fighters stand still for a moment, the struck ones are white, and the stage trembles.
/// </summary>
public sealed class BattleBlow : Component
{
    const double Standstill = .08, Fading = .16, Trembling = .28;
    const float Tremor = 8, Swings = 4;

    [Field] HitEffect _slash = null!;
    [Field] SpriteRenderer _light = null!;

    /// <summary>How far the struck ones are thrown, in units of the small figures.</summary>
    [Field] Vector2 _push;

    readonly Cancellation _running = new();
    Vector3 _rest;

    protected override void OnCreated() => _rest = Transform.LocalPosition;

    /// <summary>The first blow would wait for the picture of the slash.</summary>
    public void PreparePicture() => Pixels.Prepare(_light.Sprite!.Texture);

    /// <param name="at">on the stage of the fighters</param>
    /// <param name="fighters">everybody who stands still, the struck ones among them</param>
    public void Land(Vector2 at, SKColor colour, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck)
    {
        _running.CreateCancellationTokenSource(Object.Token);
        Strike(_running.Token).Forget("blow");

        async Task Strike(CancellationToken token)
        {
            try
            {
                (_slash.Transform.LocalPosition, _light.Color) = (new(at, 0), colour);
                _slash.Play();
                foreach (var fighter in fighters) fighter.Player?.Speed = 0;
                foreach (var figure in struck) figure.Tint = SKColors.White;
                await Frames.Delay(Standstill, token, unscaled: true);
                foreach (var fighter in fighters) fighter.Player?.Speed = 1;
                await Task.WhenAll(StagingMoves.Over(Fading, share =>
                {
                    foreach (var figure in struck) figure.Tint = default;
                }, token), StagingMoves.Over(Trembling, share =>
                {
                    var (sin, cos) = MathF.SinCos(share * Swings * MathF.Tau);
                    Transform.LocalPosition = _rest + new Vector3(cos, sin * .6f, 0) * (Tremor * (1 - share));
                    Push(struck, share < .25f ? share * 4 : (1 - share) / .75f);
                }, token));
            }
            finally
            {
                Transform.LocalPosition = _rest;
                foreach (var fighter in fighters) fighter.Player?.Speed = 1;
                foreach (var figure in struck) figure.Tint = default;
                Push(struck, 0);
            }
        }
    }

    void Push(IReadOnlyCollection<Figure> struck, float share)
    {
        foreach (var figure in struck) figure.Transform.LocalPosition = new(_push * share, 0);
    }
}
