using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Engine;

/// <summary>One frame, in its fixed order. Hosts call <see cref="Step"/>: the window by the clock on the wall, a test by hand.</summary>
public sealed class FrameLoop
{
    readonly Queue<InputState> _injected = [];

    public LoopContext Context { get; } = new();

    public FrameLoop() => SynchronizationContext.SetSynchronizationContext(Context);

    /// <summary>Input of a coming frame, in place of the player's.</summary>
    public void Inject(InputState input) => _injected.Enqueue(input);

    /// <param name="seconds">time since the last frame; 0 is allowed</param>
    public void Step(double seconds, InputState input)
    {
        Clock.Advance(seconds);
        Input.Current = _injected.TryDequeue(out var injected) ? injected : input;
        World.StartPending();
        EventSystem.Current?.Process();
        World.Update();
        Frames.Run(FramePhase.Update);
        Context.Run();
        AnimationPhase.Run();
        Frames.Run(FramePhase.Animate);
        World.StartPending();
        World.LateUpdate();
        Frames.Run(FramePhase.LateUpdate);
        Context.Run();
        World.DestroyMarked();
        LayoutQueue.Run();
        Frames.Run(FramePhase.EndOfFrame);
        Pixels.Step();
        SentPictures.Step();
        Garbage.Step(seconds);
    }
}
