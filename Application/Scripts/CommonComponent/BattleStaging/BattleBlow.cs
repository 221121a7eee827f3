using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Scene;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Lets a blow be felt: the hero's own stroke runs across this stage, all fighters stand still for a moment, the struck ones are pale with its light,
/// and the stage trembles.
/// </summary>
public sealed class BattleBlow : Component
{
    const double Standstill = .08, Fading = .16, Trembling = .28;
    const float Tremor = 11, Swings = 4, Paleness = .72f;
    const byte Flash = 205;

    [Field] HitEffect _slash = null!;
    [Field] SpriteRenderer _light = null!;

    /// <summary>How far the struck ones are thrown, in units of the small figures.</summary>
    [Field] Vector2 _push;

    readonly Cancellation _running = new();
    HeroStroke[] _strokes = [];
    Vector3 _rest;

    protected override void OnCreated()
    {
        _rest = Transform.LocalPosition;
        _strokes = [.. _slash.Object.GetComponentsInChildren<HeroStroke>(true)];
    }

    /// <summary>The first blow would wait for the picture of its light.</summary>
    public void PreparePicture() => Pixels.Prepare(_light.Sprite!.Texture);

    public SKColor ColourOf(int hero) => StrokeOf(hero).Color;

    /// <param name="at">on the stage of the fighters</param>
    /// <param name="fighters">everybody who stands still, the struck ones among them</param>
    public void Land(Vector2 at, int hero, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck) =>
        Begin(at, StrokeOf(hero), MathF.Sign(_push.X), fighters, struck);

    /// <summary>The same from the other side, by the enemy.</summary>
    public void Suffer(Vector2 at, IReadOnlyCollection<Figure> fighters) => Begin(at, StrokeOf(0), -MathF.Sign(_push.X), fighters, []);

    /// <param name="way">-1 for a blow to the left</param>
    void Begin(Vector2 at, HeroStroke stroke, int way, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck)
    {
        _running.CreateCancellationTokenSource(Object.Token);
        Strike(_running.Token).Forget("blow");

        async Task Strike(CancellationToken token)
        {
            try
            {
                (_slash.Transform.LocalPosition, _slash.Transform.LocalScale, _light.Color) = (new(at, 0), new(-way, 1, 1), stroke.Color);
                foreach (var other in _strokes) other.Object.SetActive(false);
                _slash.Play();
                stroke.Play();
                foreach (var fighter in fighters) fighter.Player?.Speed = 0;
                foreach (var figure in struck) figure.Tint = stroke.Color.Mix(SKColors.White, Paleness).WithAlpha(Flash);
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

    HeroStroke StrokeOf(int hero) => Array.Find(_strokes, stroke => stroke.Hero == hero) ?? _strokes[0];

    void Push(IReadOnlyCollection<Figure> struck, float share)
    {
        foreach (var figure in struck) figure.Transform.LocalPosition = new(_push * share, 0);
    }
}
