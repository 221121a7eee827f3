namespace Pelso.Engine.Rigs;

/// <summary>A clip that a figure plays. Its time goes on after the end, while the last pose stays.</summary>
public sealed class RigPlay(RigClip clip, bool loops)
{
    // Counted: a multiple of the length may round to just below itself, and that pass would end again and again.
    int _pass;

    public RigClip Clip => clip;
    public bool Loops => loops;
    public float Time { get; private set; }

    /// <summary>Passes through the clip; beyond 1 once it has ended.</summary>
    public float Progress => clip.Length > 0 ? Time / clip.Length : 1;

    /// <summary>At the end of every pass.</summary>
    public event Action<RigPlay>? Completed;
    public event Action<RigPlay, RigCue>? Passed;

    /// <summary>Another clip has taken its place: nothing more is reported.</summary>
    public bool IsReplaced { get; internal set; }

    /// <summary>Someone else sets its time.</summary>
    internal bool IsHeld { get; set; }

    internal float PoseTime => loops && clip.Length > 0 ? Time % clip.Length : MathF.Min(Time, clip.Length);

    /// <summary>Goes to a moment without reporting what lies between.</summary>
    public void Seek(float time)
    {
        Time = time;
        _pass = loops && clip.Length > 0 ? (int)(time / clip.Length) : 0;
    }

    internal void Move(float seconds)
    {
        if (IsHeld) return;
        var end = Time + seconds;
        while (clip.Length > 0 && !IsReplaced && (loops || Time < clip.Length))
        {
            var start = _pass * clip.Length;
            var ends = end >= start + clip.Length;
            var from = Time - start;
            foreach (var cue in clip.Cues)
            {
                if (cue.Time < from || (!ends && cue.Time >= end - start)) continue;
                Time = start + cue.Time;
                Passed?.Invoke(this, cue);
                if (IsReplaced) return;
            }
            if (!ends) break;
            Time = loops ? ++_pass * clip.Length : clip.Length;
            Completed?.Invoke(this);
        }
        Time = MathF.Max(Time, end);
    }
}
