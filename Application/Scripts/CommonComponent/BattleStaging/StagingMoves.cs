using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Even movements of a fight. They go by real time, and end exactly at their goal.</summary>
public static class StagingMoves
{
    const double BreakSeconds = .9;
    const int MostCracks = 3;

    /// <param name="step">is given the share of the time that has passed; 1 comes last and only once, however the others round</param>
    public static async Task Over(double seconds, Action<float> step, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        for (var start = Clock.UnscaledTime; Clock.UnscaledTime - start < seconds; await Frames.Next(token))
            step(MathF.Min((float)((Clock.UnscaledTime - start) / seconds), MathF.BitDecrement(1)));
        step(1);
    }

    public static Task Dash(Transform runner, Vector2 from, Vector2 to, double seconds, CancellationToken token) =>
        Over(seconds, share => runner.LocalPosition = new(Vector2.Lerp(from, to, share), 0), token);

    /// <summary>Cracks in an enemy's mask tell how much it has suffered.</summary>
    public static void Crack(Figure enemy, int cracks) => Set(enemy, "Cracks", Math.Min(cracks, MostCracks));

    /// <summary>In a fight its body breaks too, and stays so.</summary>
    public static void Hurt(Figure enemy, int wounds)
    {
        Crack(enemy, wounds);
        Set(enemy, "Wounds", Math.Min(wounds, MostCracks));
    }

    /// <summary>An arrow sticks in it from now on.</summary>
    public static void Pierce(Figure enemy) => Set(enemy, "Arrow", 1);

    /// <summary>Its mask shows fear, whatever its motions would show.</summary>
    public static void Frighten(Figure enemy, bool isAfraid) => Set(enemy, "Fear", isAfraid ? 1 : 0);

    /// <summary>An enemy is pressed down by that share of its height; only its mask stays as it is.</summary>
    public static void Press(Figure enemy, float share) => Set(enemy, "Press", share);

    /// <summary>Then nothing else can move it.</summary>
    public static bool IsBroken(Figure enemy) => enemy.Player?.Playing(0)?.Clip.Name == BattleMotion.Break + BattleMotion.Invert;

    /// <summary>A beaten enemy breaks, and its pieces fly backwards, slower and slower.</summary>
    public static Task Shatter(Transform place, Figure enemy, Vector2 way, CancellationToken token)
    {
        var from = PoseOf(place).Position;
        enemy.Play(BattleMotion.Break + BattleMotion.Invert, false);
        return Over(BreakSeconds, share => place.LocalPosition = new(from + way * (1 - (1 - share) * (1 - share)), 0), token);
    }

    /// <param name="follow">for the background: the shift, the relative growth, and whether the zoom has ended</param>
    public static Task Zoom(Transform stage, Vector2 position, Vector2 scale, double seconds, Action<(Vector2, Vector2), bool>? follow, CancellationToken token)
    {
        var (place, size) = PoseOf(stage);
        var (shift, growth) = (position - place, scale / size - Vector2.One);
        return Over(seconds, share =>
        {
            (stage.LocalPosition, stage.LocalScale) = (new(place + shift * share, 0), new(Vector2.Lerp(size, scale, share), 1));
            follow?.Invoke((shift * share, growth * share), share >= 1);
        }, token);
    }

    /// <summary>The next step of an attack's zooms; nothing when there is none left.</summary>
    /// <param name="rest">where the stage stood before the attack</param>
    public static Task Zoom(Transform stage, PelsoBattleAttackStagingUitlity.AttackStaging.Data steps, (Vector2 Position, Vector2 Scale) rest,
        Action<(Vector2, Vector2), bool>? follow, CancellationToken token)
    {
        if (!steps.IsLeft) return Task.CompletedTask;
        steps.SetStagingDeque();
        var (position, scale) = steps.IsDefaultPositionData ? rest : (steps.Position, steps.Scale);
        return Zoom(stage, position, scale, steps.Time, follow, token);
    }

    public static (Vector2 Position, Vector2 Scale) PoseOf(Transform place) =>
        (new(place.LocalPosition.X, place.LocalPosition.Y), new(place.LocalScale.X, place.LocalScale.Y));

    /// <summary>Where a point of the figure is in the node that carries it, also while a blow has thrown it over.</summary>
    /// <param name="point">as the rig counts, its heights downwards</param>
    public static Vector2 PointOf(Figure figure, Vector2 point)
    {
        var (place, size) = PoseOf(figure.Transform);
        return place + Vector2.Transform(point * new Vector2(size.X, -size.Y), Matrix3x2.CreateRotation(figure.Transform.Angle * MathF.PI / 180));
    }

    static void Set(Figure enemy, string name, float value)
    {
        if (enemy.Player is { } player && player.Rig.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
    }
}
