/*
 * Computes a matrix for each node from parameter values and clip channels. Solve goes through the
 * nodes in list order, so a parent's matrix and angle are ready before its children need them.
 * Nodes with a spring get an extra angle from Swing, whose state lasts from one call to the next.
 * Place reads the matrices of the last Solve.
 */
using System.Numerics;

namespace Pelso.Engine.Rigs;

/// <summary>The tree of nodes in motion: where every node stands, and how hair and cloth hang from it.</summary>
sealed class RigJoints
{
    /// <summary>
    /// Step and Jump are seconds; Widest is in radians, about 40 degrees.
    /// </summary>
    const float Step = 1 / 60f, Jump = .25f, Widest = .7f;

    readonly Rig _rig;
    readonly RigBend[][] _bends;
    readonly Lag[] _lags;
    /// <summary>
    /// Each node's angle in radians with those of its ancestors and their swings added, which its
    /// children take as their lean.
    /// </summary>
    readonly float[] _angles;

    /// <summary>A hanging node's own swing, and where it hung a moment ago.</summary>
    struct Lag
    {
        public float Angle, Speed, Lean;
        public Vector2 Anchor, Velocity;
        public bool IsPlaced;
    }

    public RigJoints(Rig rig)
    {
        _rig = rig;
        var bends = rig.Bends.ToLookup(bend => bend.Node);
        _bends = [.. rig.Nodes.Select((_, node) => bends[node].ToArray())];
        _lags = new Lag[rig.Nodes.Count];
        _angles = new float[rig.Nodes.Count];
        World = new Matrix3x2[rig.Nodes.Count];
    }

    /// <summary>From the resting figure to the moved one, for each node.</summary>
    public Matrix3x2[] World { get; }

    public Vector2 Place(int node) => Vector2.Transform(_rig.Nodes[node].Pivot, World[node]);

    /// <param name="channels">x, y, angle and scales of every node, as the clips set them</param>
    public void Solve(ReadOnlySpan<float> values, ReadOnlySpan<float> channels, float seconds, float time)
    {
        // One slot for each RigChannel, in the order of the enum; the channels passed in must be
        // laid out the same way.
        Span<float> own = stackalloc float[5];
        for (var i = 0; i < _rig.Nodes.Count; i++)
        {
            var node = _rig.Nodes[i];
            channels.Slice(i * own.Length, own.Length).CopyTo(own);
            foreach (var bend in _bends[i])
            {
                // Scales multiply and the rest adds: a scale of 1.2 with an amount of .1 gives
                // 1.32, and an amount of 0 changes nothing.
                var amount = RigCurve.At(bend.At, bend.Amounts, values[bend.Parameter]);
                if (bend.Channel >= RigChannel.ScaleX) own[(int)bend.Channel] *= 1 + amount;
                else own[(int)bend.Channel] += amount;
            }
            var above = node.Parent < 0 ? Matrix3x2.Identity : World[node.Parent];
            var lean = node.Parent < 0 ? 0 : _angles[node.Parent];
            var angle = own[(int)RigChannel.Angle] * MathF.PI / 180;
            if (node.Spring is { } spring)
            {
                // The shift in time by place in the list keeps the nodes from drifting in step.
                Swing(ref _lags[i], spring, node.Pivot, above, lean, seconds, time + i * .37f);
                angle += _lags[i].Angle;
            }
            _angles[i] = lean + angle;
            var move = new Vector2(own[(int)RigChannel.X], own[(int)RigChannel.Y]);
            // The leftmost matrix acts first: scale and turn about the resting pivot, then the
            // shift, then all that the parent does.
            World[i] = Matrix3x2.CreateScale(own[(int)RigChannel.ScaleX], own[(int)RigChannel.ScaleY], node.Pivot) *
                Matrix3x2.CreateRotation(angle, node.Pivot) * Matrix3x2.CreateTranslation(move) * above;
        }
    }

    static void Swing(ref Lag lag, RigSpring spring, Vector2 pivot, Matrix3x2 above, float lean, float seconds, float time)
    {
        var anchor = Vector2.Transform(pivot, above);
        // With a lean of .4 and a Hang of .5 the piece aims at -.2, and so leans only half as far
        // as its parent.
        var target = -lean * spring.Hang + spring.Wind * MathF.PI / 180 * MathF.Sin(time * 1.9f);
        // On the first call or after a long gap it starts settled, as the distance covered would
        // otherwise fling it.
        if (!lag.IsPlaced || seconds > Jump)
        {
            lag = new Lag { Angle = target, Lean = lean, Anchor = anchor, IsPlaced = true };
            return;
        }
        // Leaves the old anchor in place, so the next call with time in it measures the whole way,
        // and avoids dividing by zero.
        if (seconds <= 0) return;
        var velocity = (anchor - lag.Anchor) / seconds;
        var arm = Vector2.TransformNormal(spring.Tip - pivot, above);
        // Only a change of velocity pushes; steady movement does not. A piece hanging 20 down
        // whose anchor gains 100 to the right gets a speed of 5 at full Drag, which leaves its tip
        // behind on the left.
        var push = velocity - lag.Velocity;
        // In a mirrored figure the same push turns the other way.
        lag.Speed -= MathF.Sign(above.GetDeterminant()) * spring.Drag * (arm.X * push.Y - arm.Y * push.X) / MathF.Max(1, arm.LengthSquared());
        // Takes back the parent's turn, so at full Drag the piece first keeps its direction.
        lag.Angle -= spring.Drag * (lean - lag.Lean);
        (lag.Anchor, lag.Velocity, lag.Lean) = (anchor, velocity, lean);
        // Long frames are cut into short steps, as a stiff spring would swing ever wider in large
        // ones.
        for (var left = seconds; left > 0; left -= Step)
        {
            var step = MathF.Min(left, Step);
            lag.Speed += ((target - lag.Angle) * spring.Stiffness - lag.Speed * spring.Damping) * step;
            lag.Angle += lag.Speed * step;
        }
        lag.Angle = Math.Clamp(lag.Angle, -Widest, Widest);
    }
}
