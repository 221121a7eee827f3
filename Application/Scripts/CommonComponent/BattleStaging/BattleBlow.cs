using System.Numerics;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Scene;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>
/// Lets a blow be felt: light fills the place, the weapon's edge runs through the struck one, and everybody stands still for a moment. Then the struck
/// are thrown back and reel, while the stage trembles.
/// </summary>
public sealed class BattleBlow : Component
{
    /// <summary>How hard the one that ends a fight is, and at most any other; a usual one has 1.</summary>
    const float Hardest = 2;

    const double Passing = .05, Standstill = .17, Thrown = .8;

    /// <summary>So long the last one turns everybody into a black shape before the white, and so soon these stand still.</summary>
    const double Contact = .36, Swung = .2;

    /// <summary>So long whoever has outlived that one then comes back.</summary>
    const double Returning = .34;

    const float Tremor = 12, Swings = 8, Slowness = .5f;

    /// <summary>Shares of the time in which the struck ones fly, and after which they come back.</summary>
    const float Flight = .16f, LastFlight = .5f, Reeling = .55f;

    /// <summary>By which the struck ones bend at once, while the stroke still passes.</summary>
    const float Suddenness = 3.4f;

    /// <summary>How much farther an enemy's claw throws, and how high the claw and the floor do.</summary>
    const float Farther = 2.4f, Swept = .5f, Higher = 2.3f;

    /// <summary>By how much more heroes bend under it.</summary>
    const float Staggered = 1.9f;

    /// <summary>How high one that fells them throws, and how far it turns them over.</summary>
    const float Lifted = .9f, Overturned = 3;

    /// <summary>By how much less all heroes together throw: they already stand at the edge of the picture.</summary>
    const float Joint = .45f;

    /// <summary>So far the struck have come when all stand still: who will fight on is still at the weapon that has met it.</summary>
    const float Bent = .6f, Met = .1f, Hurled = .85f, Clawed = .24f, Felled = .36f;

    /// <summary>By how much deeper than a hero's weapon a claw meets the body.</summary>
    const float Inwards = 2.2f;

    /// <summary>Where light bursts behind whoever is thrown off its feet.</summary>
    static readonly Vector2 Carried = new(2.6f, 1.7f);

    /// <summary>Of the burst, which must be seen around the largest enemy.</summary>
    const float Glare = 1.1f;

    /// <summary>By how much longer one sees a shot hit, which comes from far off.</summary>
    const float Lasting = 1.7f;

    /// <summary>Of those who are struck together: how far, how high and how bent each flies.</summary>
    static readonly (float Way, float Hop, float Lean)[] _flights = [(.7f, .9f, 14), (1, 1.4f, 15), (.45f, .4f, 12), (.2f, 1, 5)];

    /// <summary>A hero means the first enemy; so much of it reaches those around.</summary>
    const float Around = .3f;

    [Field] HitEffect _slash = null!;

    [Field] StrokeCut _cut = null!;
    [Field] StrokeBurst _burst = null!;
    [Field] StrokeField _field = null!;
    [Field(Optional = true)] BattleBeam? _beam;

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

    /// <summary>The first blow would wait for the pictures of its light, and for its methods to be compiled.</summary>
    public void PreparePicture()
    {
        MethodCompiler.CompileAround(typeof(BattleBlow));
        foreach (var part in _slash.Object.GetComponentsInChildren<SpriteRenderer>(true)) Pixels.Prepare(part.Sprite!.Texture);
    }

    public SKColor ColourOf(int hero) => StrokeOf(hero).Color;

    public float RangeOf(int hero) => StrokeOf(hero).Range;
    public float BreadthOf(int hero) => StrokeOf(hero).Breadth;

    /// <summary>Of a hero who strikes once, with all that the weapon has.</summary>
    public StrikeWay WayOf(int hero) => StrikeWay.Of(StrokeOf(hero).Form);

    /// <param name="at">on the stage of the fighters</param>
    /// <param name="fighters">everybody who stands still, the struck ones among them</param>
    /// <param name="isLast">it ends the fight, however hard the way is</param>
    /// <param name="seconds">after which the struck ones stand again, once the standstill is over</param>
    /// <param name="from">where the weapon is that shoots</param>
    public void Land(Vector2 at, int hero, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck, StrikeWay way, float force = 1,
        bool isLast = false, double? seconds = null, Vector2? from = null)
    {
        if (isLast) force = Hardest;
        var (stroke, strength) = (StrokeOf(hero), isLast ? Hardest : MathF.Min(force * way.Force, Hardest));
        stroke.IsRising = way.Direction < 0;
        // what presses down keeps it at the weapon by itself
        var bent = isLast || way.Press > 0 ? Bent : Met;
        Begin(new(at, stroke, _push.X * way.Push, way.Lift, bent, strength, way.Press, way.Spin, seconds ?? Thrown, IsLast: isLast), fighters, struck);
        Flash(at, stroke, way, strength, force, from - at);
    }

    void Flash(Vector2 at, HeroStroke stroke, StrikeWay way, float strength, float force, Vector2? from)
    {
        if (!way.IsJab) stroke.Play(.5f + .5f * strength, from);
        _burst.Transform.LocalPosition = new(at, 0);
        _burst.Play(stroke, Glare + Glare * .3f * strength);
        // it comes from whoever strikes
        (_cut.Transform.LocalPosition, _cut.Transform.LocalScale) = (new(at, 0), new(-MathF.Sign(_push.X), 1, 1));
        _cut.Play(stroke, way.Direction, .8f + .3f * force, MathF.Max(1, strength) * (from == null ? 1 : Lasting), way.IsJab);
    }

    /// <summary>One of them strikes, and the light of the others meets where that lands.</summary>
    /// <param name="others">who they are, and where their weapons are</param>
    public void Unite(Vector2 at, int hero, IReadOnlyList<(int Hero, Vector2 Weapon)> others, IReadOnlyCollection<Figure> fighters,
        IReadOnlyCollection<Figure> struck, float force)
    {
        Begin(new(at, StrokeOf(hero), _push.X * Joint, StrikeWay.Usual.Lift, Bent, force), fighters, struck);
        _beam!.Play(others.Select(other => (StrokeOf(other.Hero), other.Weapon)), at);
    }

    /// <summary>The others give their strength to one.</summary>
    /// <param name="others">who they are, and where it comes from</param>
    public void Lend(IEnumerable<(int Hero, Vector2 From)> others, int hero, Vector2 at) =>
        _beam!.Play(others.Select(other => (StrokeOf(other.Hero), other.From)), at, StrokeOf(hero));

    /// <summary>Of that strength nothing is seen on its way any more.</summary>
    public void EndGift() => _beam!.Object.SetActive(false);

    /// <summary>The same from the other side, by the enemy.</summary>
    /// <param name="isClaw">or else its whole weight, which makes the floor throw them up</param>
    /// <param name="seconds">after which they stand again, once the standstill is over</param>
    /// <param name="farther">how much farther than the floor the claw throws</param>
    /// <param name="fells">all stand still for longer, with the struck ones off the ground</param>
    public void Suffer(Vector2 at, IReadOnlyCollection<Figure> fighters, IReadOnlyCollection<Figure> struck, bool isClaw, double seconds = Thrown,
        float farther = Farther, bool fells = false)
    {
        var (stroke, force) = (StrokeOf(isClaw ? 0 : -1), fells ? Hardest : 1);
        Begin(new(at, stroke, -_push.X * (isClaw ? farther : 1), fells ? Lifted : isClaw ? Swept : Higher, fells ? Felled : isClaw ? Clawed : Hurled, force,
            Spin: fells ? Overturned : Staggered, Seconds: seconds, IsSuffered: true), fighters, struck);
        stroke.Play(1);
        if (!isClaw) return;
        var side = MathF.Sign(_push.X);
        _burst.Transform.LocalPosition = new(fells ? at + Carried * new Vector2(-side, 1) : at, 0);
        _burst.Play(stroke, Glare);
        (_cut.Transform.LocalPosition, _cut.Transform.LocalScale) = (new(at - new Vector2(side * Inwards, 0), 0), new(side, 1, 1));
        _cut.Play(stroke, StrikeWay.Usual.Direction, 1, force, isAlone: false, isOnHeroes: true);
    }

    /// <summary>Whoever was struck stands as before at once, and nothing of the blow is seen any more.</summary>
    public void Stop()
    {
        _running.TaskCancel();
        _slash.Hide();
        foreach (var part in new Component?[] { _cut, _burst, _field, _beam }) part?.Object.SetActive(false);
    }

    /// <param name="Push">below 0 for a blow to the left</param>
    /// <param name="Bent">the share of their way that the struck have come when all stand still</param>
    readonly record struct Blow(Vector2 At, HeroStroke Stroke, float Push, float Height, float Bent, float Force, float Press = 0, float Spin = 1,
        double Seconds = Thrown, bool IsSuffered = false, bool IsLast = false)
    {
        public int Way => MathF.Sign(Push);

        /// <summary>Heroes do not leap back, but get up, as does who staggers for longer.</summary>
        public Blow Back => IsSuffered || Seconds > Thrown ? this with { Height = 0 } : this;
    }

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
                if (blow.IsLast)
                {
                    Throw(struck, blow, blow.Bent);
                    await Blacken(fighters, token);
                }
                await Frames.Delay(Passing, token, unscaled: true);

                foreach (var fighter in fighters) fighter.Player?.Speed = 0;
                Throw(struck, blow, blow.Bent);
                await Frames.Delay(Standstill * blow.Force, token, unscaled: true);

                // After the last one everybody moves slowly at first.
                foreach (var fighter in fighters) fighter.Player?.Speed = blow.IsLast ? Slowness : 1;
                var flight = blow.IsLast ? LastFlight : Flight;
                await StagingMoves.Over(blow.Seconds, share =>
                {
                    var (sin, cos) = MathF.SinCos(share * Swings * MathF.Tau);
                    Transform.LocalPosition = _rest + new Vector3(cos, sin * .6f, 0) * (Tremor * blow.Force * MathF.Pow(1 - share, 4));
                    if (share < flight) Throw(struck, blow, float.Lerp(blow.Bent, 1, share / flight));
                    else Throw(struck, blow.Back, blow.IsLast ? 1 : 1 - Ease(MathF.Max(0, share - Reeling) / (1 - Reeling)));
                }, token);
            }
            finally
            {
                Transform.LocalPosition = _rest;
                foreach (var fighter in fighters) fighter.Player?.Speed = 1;
                if (!blow.IsLast || token.IsCancellationRequested) Throw(struck, blow, 0);
            }
            if (blow.IsLast && !struck.Any(StagingMoves.IsBroken)) await Return(token);
        }

        async Task Return(CancellationToken token)
        {
            try
            {
                await StagingMoves.Over(Returning, share => Throw(struck, blow, 1 - Ease(share)), token);
            }
            finally
            {
                Throw(struck, blow, 0);
            }
        }
    }

    static async Task Blacken(IReadOnlyCollection<Figure> fighters, CancellationToken token)
    {
        var tints = fighters.Select(static fighter => fighter.Tint).ToArray();
        try
        {
            foreach (var fighter in fighters) fighter.Tint = SKColors.Black;
            await Frames.Delay(Swung, token, unscaled: true);
            foreach (var fighter in fighters) fighter.Player?.Speed = 0;
            await Frames.Delay(Contact - Swung, token, unscaled: true);
        }
        finally
        {
            foreach (var (fighter, tint) in fighters.Zip(tints)) fighter.Tint = tint;
        }
    }

    void Draw(Blow blow)
    {
        _field.Transform.LocalPosition = new(blow.At, 0);
        _field.Play(blow.Stroke, blow.IsLast ? Contact : 0);
        (_slash.Transform.LocalPosition, _slash.Transform.LocalScale) = (new(blow.At, 0), new(-blow.Way, 1, 1));
        foreach (var other in _strokes) other.Object.SetActive(false);
        _slash.Play();
    }

    static float Ease(float share) => share * share * (3 - 2 * share);

    HeroStroke StrokeOf(int hero) => Array.Find(_strokes, stroke => stroke.Hero == hero) ?? _strokes[0];

    /// <summary>Off their feet, and leaning away from the blow.</summary>
    void Throw(IReadOnlyCollection<Figure> struck, Blow blow, float share)
    {
        foreach (var (i, figure) in struck.Index())
        {
            var (way, hop, lean) = _flights[i % _flights.Length];
            if (i > 0 && !blow.IsSuffered) (way, hop, lean) = (way * Around, hop * Around, lean * Around);
            figure.Transform.LocalPosition = new(blow.Push * way * share, hop * blow.Height * share * (1 - share) * 4, 0);
            figure.Transform.Angle = -blow.Way * lean * blow.Spin * share * (1 - blow.Press);
            StagingMoves.Press(figure, blow.Press * share);
        }
    }
}
