/*
 * Runs a line whose speakers, if drawn at all, are picture characters. Without a voice their
 * mouths move for the length of the text; with voices, PlayVoice opens the mouth with the same
 * index and the end of the voice closes it.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A line of the player, the narrator or somebody who is drawn in a few pictures.</summary>
public sealed class AdvCommandText(AdvScenarioData row) : AdvCommandTextBase(row)
{
    /// <summary>
    /// Passed in place of a text length, so that the mouth goes on moving until the voice ends and
    /// stops it.
    /// </summary>
    const int UntilStopped = 100000;

    List<AdvSubCharacter> _subCharaList = [];

    protected override void StartTextLipSync()
    {
        advView.LightUp([]);
        // With the switch off the list is empty, and the later calls find no mouth to move.
        _subCharaList = advView.IsSubCharaTextLipSync ? [.. label.Labels().Select(advView.GetItemBase).OfType<AdvSubCharacter>()] : [];
        if (_cueList.Count == 0) _subCharaList.ForEach(chara => chara.StartTextLipSync(Text.Length));
    }

    protected override void TextLipSyncFinished() => _subCharaList.ForEach(static chara => chara.StopTextLipSync());

    protected override void PlayVoice(int index, Action soundFinishCallBack, Action soundUpdateCallBack)
    {
        var chara = _subCharaList.ElementAtOrDefault(index);
        chara?.StartTextLipSync(UntilStopped);
        // Joined delegates run in order, so the mouth closes before the end of the voice is
        // counted, which may move the story on.
        _cueList[index].CueSheet.PlayVoice(_cueList[index].Cue, (() => chara?.StopTextLipSync()) + soundFinishCallBack, soundUpdateCallBack);
    }

    protected override void ForceStopVoice(int index)
    {
        _cueList[index].CueSheet.ForceStop(_cueList[index].Cue);
        _subCharaList.ElementAtOrDefault(index)?.StopTextLipSync();
    }
}
