using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A line of the player, the narrator or somebody who is drawn in a few pictures.</summary>
public sealed class AdvCommandText(AdvScenarioData row) : AdvCommandTextBase(row)
{
    const int UntilStopped = 100000;

    IEnumerable<IAdvSpeaker> SubCharacters => advView.IsSubCharaTextLipSync
        ? label.Labels().Select(advView.GetItemBase).OfType<IAdvSpeaker>().Where(static speaker => speaker is not IAdvModelSpeaker)
        : [];

    protected override void StartTextLipSync()
    {
        foreach (var speaker in VoiceCount > 0 ? SubCharacters.Take(VoiceCount) : SubCharacters)
            speaker.StartTextLipSync(VoiceCount > 0 ? UntilStopped : Text.Length);
    }

    protected override void StopTextLipSync(bool isBack)
    {
        foreach (var speaker in SubCharacters) speaker.StopTextLipSync();
    }

    protected override void VoiceEnded(int index) => SubCharacters.ElementAtOrDefault(index)?.StopTextLipSync();
}
