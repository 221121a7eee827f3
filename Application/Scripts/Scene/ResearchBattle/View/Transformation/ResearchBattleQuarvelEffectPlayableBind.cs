using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchBattle;

/// <summary>
/// Which tracks of a timeline, counted from 1, move and show the hero. The hero is made while the game runs, so these cannot name their node
/// as the other tracks do.
/// </summary>
public sealed record ResearchBattleQuarvelEffectPlayableBind(int MotionTrack, int ActivationTrack)
{
    public static ResearchBattleQuarvelEffectPlayableBind Start { get; } = new(1, 4);
    public static ResearchBattleQuarvelEffectPlayableBind End { get; } = new(15, 16);

    /// <param name="reactions">for the timeline's signals, in their order</param>
    public void Bind(Director director, Timeline timeline, SceneObject model, Clip motion, SignalReceiver receiver, params Action[] reactions)
    {
        director.Timeline = timeline;
        director.Bind(timeline.Tracks[MotionTrack - 1], model);
        director.Bind(timeline.Tracks[ActivationTrack - 1], model);
        director.Replace(timeline.Tracks[MotionTrack - 1].Clips[0], motion);
        var next = 0;
        foreach (var track in timeline.Tracks.Where(static track => track.Kind == TrackKind.Signal))
        {
            director.Bind(track, receiver.Object);
            foreach (var marker in track.Markers) receiver.On(marker.Name, reactions[next++]);
        }
    }
}
