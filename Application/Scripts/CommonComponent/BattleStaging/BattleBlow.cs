using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Scene;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Lets a blow be felt: the hero's own stroke runs across this stage, then all fighters stand still for a moment, the struck ones already bent by it,
/// which are thrown back while the stage trembles.
/// </summary>
public sealed class BattleBlow : Component
{
    const double Passing = .05, Standstill = .1, LastStandstill = .24, Flashing = .06, Thrown = .42;
    const float Tremor = 12, Swings = 5, Lean = 18, Slowness = .5f, Hop = .9f, Depth = .72f;
    const byte Flash = 225;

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
    /// <param name="isLast">the one that ends the fight</param>
    public void Land(Vector2 at, int hero, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck, bool isLast = false) =>
        Begin(at, StrokeOf(hero), MathF.Sign(_push.X), fighters, struck, isLast);

    /// <summary>The same from the other side, by the enemy.</summary>
    public void Suffer(Vector2 at, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck) =>
        Begin(at, StrokeOf(0), -MathF.Sign(_push.X), fighters, struck, false);

    /// <param name="way">-1 for a blow to the left</param>
    void Begin(Vector2 at, HeroStroke stroke, int way, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck, bool isLast)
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
                stroke.Play(_slash.Order);
                foreach (var light in _glare) light.SortingOrder = HeroStroke.BehindFighters;
                foreach (var figure in struck) figure.Player?.Speed = Suddenness;
                await Frames.Delay(Passing, token, unscaled: true);

                foreach (var fighter in fighters) fighter.Player?.Speed = 0;
                // Dark before the light of the stroke.
                Tint(stroke.Color.Mix(Night, Depth).WithAlpha(Flash));
                Throw(struck, way, .3f);
                await Frames.Delay(Flashing, token, unscaled: true);
                Tint(default);
                await Frames.Delay((isLast ? LastStandstill : Standstill) - Flashing, token, unscaled: true);

                // After the last one everybody moves slowly at first.
                foreach (var fighter in fighters) fighter.Player?.Speed = isLast ? Slowness : 1;
                await StagingMoves.Over(Thrown, share =>
                {
                    var (sin, cos) = MathF.SinCos(share * Swings * MathF.Tau);
                    Transform.LocalPosition = _rest + new Vector3(cos, sin * .6f, 0) * (Tremor * (1 - share) * (1 - share));
                    Throw(struck, way, share < .16f ? .3f + share / .16f * .7f : Ease((1 - share) / .84f));
                }, token);
            }
            finally
            {
                Transform.LocalPosition = _rest;
                foreach (var fighter in fighters) fighter.Player?.Speed = 1;
                Tint(default);
                Throw(struck, way, 0);
            }
        }

        void Tint(SKColor colour)
        {
            foreach (var figure in struck) figure.Tint = colour;
        }
    }

    static float Ease(float share) => share * share * (3 - 2 * share);

    HeroStroke StrokeOf(int hero) => Array.Find(_strokes, stroke => stroke.Hero == hero) ?? _strokes[0];

    /// <summary>Off their feet, and leaning away from the blow.</summary>
    void Throw(IReadOnlyCollection<Figure> struck, int way, float share)
    {
        foreach (var figure in struck)
        {
            figure.Transform.LocalPosition = new(MathF.Abs(_push.X) * way * share, Hop * share * (1 - share) * 4 * MathF.Abs(_push.X) / 2, 0);
            figure.Transform.Angle = -way * Lean * share;
        }
    }
}
