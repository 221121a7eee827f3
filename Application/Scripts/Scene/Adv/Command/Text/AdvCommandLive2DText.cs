/*
 * Runs a spoken line for models on top of the steps in AdvCommandTextBase. StartTextLipSync
 * collects the speakers' models, lights them and chooses which mouths the text moves. PlayVoice
 * and ForceStopVoice then pair voice and model by their place in that list, so StartTextLipSync
 * has to run before them.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A line of models: each mouth follows its voice, or the text where it has none.</summary>
public class AdvCommandLive2DText(AdvScenarioData row) : AdvCommandTextBase(row)
{
    /// <summary>
    /// In the order of ModelLabels, without the labels that lead to no model. A model's place in
    /// this list, not among the labels, decides which voice it speaks.
    /// </summary>
    List<AdvLive2dChr> _advChrs = [];

    /// <summary>The labels under which the speakers' models are registered.</summary>
    protected virtual IEnumerable<string> ModelLabels => SpeakerLabels;

    protected override void StartTextLipSync()
    {
        _advChrs = [.. ModelLabels.Select(advView.GetItemBase).OfType<AdvLive2dChr>()];
        advView.LightUp(_advChrs);
        // The list is filled even if text lip sync is off, because the voices need the models too.
        if (!advView.IsTextLipSync) return;
        foreach (var (i, chara) in _advChrs.Index())
        {
            // With three models, one voice and a freeze value of 0, the first model is reset and
            // left to its voice, and the other two move with the text. With any other freeze value
            // all three move with the text.
            if (i < _cueList.Count && advView.TextLipSyncFreezeValue == 0) chara.FreezeReset();
            else chara.StartTextLipSync(Text.Length);
        }
    }

    protected override void TextLipSyncFinished() => _advChrs.ForEach(static chara => chara.StopTextLipSync());

    protected override void StopTextLipSyncCommandBack() => _advChrs.ForEach(static chara => chara.StopTextLipSyncCommandBack());

    /// <summary>
    /// A voice beyond the last model is played with no mouth to move. The mouth closes before the
    /// end of the voice is counted.
    /// </summary>
    protected override void PlayVoice(int index, Action soundFinishCallBack, Action soundUpdateCallBack) =>
        _cueList[index].CueSheet.PlayVoiceLive2D(_cueList[index].Cue, _advChrs.ElementAtOrDefault(index), chara =>
        {
            chara?.StopLipSyncY(0);
            soundFinishCallBack();
        }, soundUpdateCallBack);

    protected override void ForceStopVoice(int index)
    {
        // The backlog speaks on the same sheet.
        if (advView.IsLogVoice) _cueList[index].CueSheet.ForceStop(_cueList[index].Cue);
        else _cueList[index].CueSheet.ForceStopLive2D(_cueList[index].Cue);
        _advChrs.ElementAtOrDefault(index)?.StopLipSyncY(0);
    }
}
