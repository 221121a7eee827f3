/*
 * Holds the camera-like moves of each hero's special attack as two queues, one for zooming in and
 * one for zooming out. GetAttackStagingData fills both in the order in which they are to be
 * played. A reader checks IsLeft, calls SetStagingDeque to take the next move, and then reads
 * Position, Scale and Time of that move. A move out may carry a marker instead of a real position,
 * which IsDefaultPositionData tells.
 */
using System.Numerics;
using Pelso.Definitions;

namespace Pelso.Utility;

/// <summary>Where a hero's figure moves, and how large it gets, while a special attack zooms in and out.</summary>
public static class PelsoBattleAttackStagingUitlity
{
    /// <summary>
    /// Each call builds new queues, so taking moves out of one result does not touch another. A
    /// character without a case gets both queues empty.
    /// </summary>
    public static AttackStaging GetAttackStagingData(CChara chara_)
    {
        var staging = new AttackStaging();
        switch ((int)chara_)
        {
            case 1 or 12: Once(-176.91f, -226.9f, 60, .7); break;
            case 2: Once(0, 0, 80, .7, .35); break;
            case 3: Once(-80, 0, 65, .7); break;
            case 4: Once(-176.91f, -226.9f, 65, .7); break;
            case 5 or 11 or 16: Once(0, -210, 65, .7); break;
            // Two moves in are matched by two moves out, and both of those carry the return
            // marker.
            case 6:
                In(0, 0, 80, .7);
                In(0, -220, 60, .3);
                staging.DefaultOutTime(.2f);
                staging.DefaultOutTime(.2f);
                break;
            case 7: Once(0, 0, 80, .7); break;
            case 8 or 14: Once(-300, 0, 80, .7); break;
            // The way out has a stop of its own before the return, so the order of the two
            // additions matters.
            case 9:
                In(0, -180, 70, .7);
                staging.ZoomOut.Add(new(-160, -220), new(60), .3);
                staging.DefaultOutTime(.3);
                break;
            case 10: Once(-160, -220, 60, .3); break;
            case 13: Once(-230, -240, 60, .5); break;
            case 15:
                In(-100, -150, 60, .7);
                staging.ZoomOut.Add(new(-100, -150), new(55), .7);
                staging.DefaultOutTime(.7f);
                break;
            case 17: Once(400, -60, 65, .7); break;
        }
        return staging;

        void In(float x, float y, float scale, double time) => staging.ZoomIn.Add(new(x, y), new(scale), time);

        // One move in and one return, which takes as long as the move in unless back is given:
        // character 2 goes in for .7 and returns in .35.
        void Once(float x, float y, float scale, double time, double? back = null)
        {
            In(x, y, scale, time);
            staging.DefaultOutTime(back ?? time);
        }
    }

    public sealed class AttackStaging
    {
        /// <summary>
        /// Compared by equality and not meant as a place to move to: check IsDefaultPositionData
        /// before using Position.
        /// </summary>
        static readonly Vector2 ReturnMarker = new(float.MaxValue);

        public Data ZoomIn { get; } = new();
        public Data ZoomOut { get; } = new();

        /// <summary>Sends the figure back to where it stood before the attack.</summary>
        public void DefaultOutTime(double time_) => ZoomOut.Add(ReturnMarker, Vector2.One, time_);

        /// <summary>Zooms in their order; the one taken last can be read.</summary>
        public sealed class Data
        {
            readonly Queue<(Vector2 Position, Vector2 Scale, double Time)> _zoom = new();
            (Vector2 Position, Vector2 Scale, double Time) _peek;

            public Vector2 Position => _peek.Position;
            public Vector2 Scale => _peek.Scale;
            public double Time => _peek.Time;
            public int Count => _zoom.Count;
            public bool IsLeft => Count > 0;
            public bool IsDefaultPositionData => _peek.Position == ReturnMarker;

            public void Add(Vector2 position_, Vector2 scale_, double targetTime_) => _zoom.Enqueue((position_, scale_, targetTime_));
            /// <summary>
            /// Dequeue throws on an empty queue, so IsLeft has to be checked first. Until the first
            /// call the properties read as zeros.
            /// </summary>
            public void SetStagingDeque() => _peek = _zoom.Dequeue();
        }
    }
}
