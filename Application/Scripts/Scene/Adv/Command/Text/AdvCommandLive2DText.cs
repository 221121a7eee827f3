using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A line of models: each mouth follows its voice, or the text where it has none.</summary>
public class AdvCommandLive2DText(AdvScenarioData row) : AdvCommandTextBase(row)
{
    protected virtual IEnumerable<IAdvModelSpeaker> Models => label.Labels().Select(advView.GetItemBase).OfType<IAdvModelSpeaker>();

    protected override void StartTextLipSync()
    {
        if (!advView.IsTextLipSync) return;
        foreach (var model in Models.Skip(VoiceCount)) model.StartTextLipSync(Text.Length);
    }

    protected override void StopTextLipSync(bool isBack)
    {
        if (!advView.IsTextLipSync) return;
        foreach (var model in Models)
            if (isBack) model.StopTextLipSyncCommandBack();
            else model.StopTextLipSync();
    }

    protected override void VoiceStarted(int index, CueSheet cueSheet) => Models.ElementAtOrDefault(index)?.StartLipSyncY(cueSheet);

    protected override void VoiceEnded(int index) => Models.ElementAtOrDefault(index)?.StopLipSyncY(0);
}
