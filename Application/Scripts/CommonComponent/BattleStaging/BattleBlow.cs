using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Scene;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Lets a blow be felt: the hero's own stroke runs across this stage, then all fighters stand still for a moment, the struck ones already bent by it,
/// which are thrown back and reel while the stage trembles.
/// </summary>
public sealed class BattleBlow : Component
{
    /// <summary>How hard the one that ends a fight is; a usual one has 1.</summary>
    public const float Last = 2;

    const double Passing = .05, Standstill = .1, Flashing = .06, Thrown = .8;
    const float Tremor = 12, Swings = 8, Lean = 11, Slowness = .5f, Hop = .5f, Depth = .72f;

    /// <summary>Shares of the time in which the struck ones fly, and after which they come back.</summary>
    const float Flight = .16f, Reeling = .55f;

    /// <summary>Between the directions of those who strike together, in radians.</summary>
    const float Spread = 2.1f;

    const int EnemyForms = 3, OverFighters = 13;
    const byte Flash = 110;

    static readonly SKColor Night = new(0x16, 0x0A, 0x34);

    /// <summary>By which the struck ones bend at once, while the stroke still passes.</summary>
    const float Suddenness = 3.4f;

    [Field] HitEffect _slash = null!;
    [Field] SpriteRenderer _light = null!;

    /// <summary>How far the struck ones are thrown, in units of the small figures.</summary>
    [Field] Vector2 _push;

    readonly Cancellation _running = new();
    HeroStroke[] _strokes = [];
    SpriteRenderer[] _glare = [];
    Vector3 _rest;
    int _suffered;

    protected override void OnCreated()
    {
        _rest = Transform.LocalPosition;
        _strokes = [.. _slash.Object.GetComponentsInChildren<HeroStroke>(true)];
        _glare = [.. _slash.Object.GetComponentsInChildren<SpriteRenderer>(true)];
    }

    /// <summary>The first blow would wait for the picture of its light.</summary>
    public void PreparePicture() => Pixels.Prepare(_light.Sprite!.Texture);

    public SKColor ColourOf(int hero) => StrokeOf(hero).Color;

    /// <param name="at">on the stage of the fighters</param>
    /// <param name="fighters">everybody who stands still, the struck ones among them</param>
    public void Land(Vector2 at, int hero, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck, float force = 1) =>
        Begin(new(at, StrokeOf(hero), MathF.Sign(_push.X), force, _slash.Order), fighters, struck);

    /// <summary>The strokes of all who strike at the same moment meet in the struck one.</summary>
    public void Join(int hero)
    {
        StrokeOf(hero).Play(_slash.Order, 1);
        var together = Array.FindAll(_strokes, static stroke => stroke.IsActive);
        foreach (var (i, stroke) in together.Index()) stroke.Direction = Spread * ((i + .5f) / together.Length - .5f);
    }

    /// <summary>The same from the other side, by the enemy, who strikes in another way each time.</summary>
    public void Suffer(Vector2 at, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck) =>
        Begin(new(at, StrokeOf(-(_suffered++ % EnemyForms)), -MathF.Sign(_push.X), 1, OverFighters), fighters, struck);

    /// <param name="Way">-1 for a blow to the left</param>
    readonly record struct Blow(Vector2 At, HeroStroke Stroke, int Way, float Force, int Order);

    void Begin(Blow blow, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck)
    {
        _running.CreateCancellationTokenSource(Object.Token);
        Strike(_running.Token).Forget("blow");

        async Task Strike(CancellationToken token)
        {
            try
            {
                Draw(blow);
                foreach (var figure in struck) figure.Player?.Speed = Suddenness;
                await Frames.Delay(Passing, token, unscaled: true);

                foreach (var fighter in fighters) fighter.Player?.Speed = 0;
                // Dark before the light of the stroke.
                Tint(blow.Stroke.Color.Mix(Night, Depth).WithAlpha(Flash));
                Throw(struck, blow, .3f);
                await Frames.Delay(Flashing, token, unscaled: true);
                Tint(default);
                await Frames.Delay(Standstill * blow.Force - Flashing, token, unscaled: true);

                // After the last one everybody moves slowly at first.
                foreach (var fighter in fighters) fighter.Player?.Speed = blow.Force >= Last ? Slowness : 1;
                await StagingMoves.Over(Thrown, share =>
                {
                    var (sin, cos) = MathF.SinCos(share * Swings * MathF.Tau);
                    Transform.LocalPosition = _rest + new Vector3(cos, sin * .6f, 0) * (Tremor * blow.Force * MathF.Pow(1 - share, 4));
                    Throw(struck, blow, share < Flight ? .3f + share / Flight * .7f : 1 - Ease(MathF.Max(0, share - Reeling) / (1 - Reeling)));
                }, token);
            }
            finally
            {
                Transform.LocalPosition = _rest;
                foreach (var fighter in fighters) fighter.Player?.Speed = 1;
                Tint(default);
                Throw(struck, blow, 0);
            }
        }

        void Tint(SKColor colour)
        {
            foreach (var figure in struck) figure.Tint = colour;
        }
    }

    void Draw(Blow blow)
    {
        (_slash.Transform.LocalPosition, _slash.Transform.LocalScale, _light.Color) = (new(blow.At, 0), new(-blow.Way, 1, 1), blow.Stroke.Color);
        foreach (var other in _strokes) other.Object.SetActive(false);
        _slash.Play();
        blow.Stroke.Play(blow.Order, .5f + .5f * blow.Force);
        foreach (var light in _glare) light.SortingOrder = HeroStroke.BehindFighters;
    }

    static float Ease(float share) => share * share * (3 - 2 * share);

    HeroStroke StrokeOf(int hero) => Array.Find(_strokes, stroke => stroke.Hero == hero) ?? _strokes[0];

    /// <summary>Off their feet, and leaning away from the blow.</summary>
    void Throw(IReadOnlyCollection<Figure> struck, Blow blow, float share)
    {
        foreach (var figure in struck)
        {
            figure.Transform.LocalPosition = new(MathF.Abs(_push.X) * blow.Way * share, Hop * share * (1 - share) * 4 * MathF.Abs(_push.X) / 2, 0);
            figure.Transform.Angle = -blow.Way * Lean * share;
        }
    }
}
