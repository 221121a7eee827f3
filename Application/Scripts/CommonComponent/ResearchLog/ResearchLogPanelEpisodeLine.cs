/*
 * Shows a speaker and a line in the episode log, and replays the line's voice on a click. The
 * button is hidden unless both cue names are given, which is what lets Replay use them without a
 * check.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchLog;

/// <summary>One spoken line or choice, and a button to hear it again.</summary>
public sealed class ResearchLogPanelEpisodeLine : Component
{
    [Field] OskorText txtName = null!, txtLine = null!;
    [Field] OskorButton _buttonVoice = null!;
    [Field(Optional = true)] OskorColorSetController? _colorSetController;

    public void SetText(string speaker, string line) => (txtName.Value, txtLine.Value) = (speaker, line);

    /// <summary>
    /// Null and unknown types take colour set 2; a template without a controller is skipped.
    /// </summary>
    public void SetSpeakerColor(string? speakerType) =>
        _colorSetController?.applyingColorSetIndex = speakerType switch { "Default" => 0, "Player" => 1, _ => 2 };

    public void SetVoiceActtion(string? cueSheet, string? cueName, Func<CancellationToken> open)
    {
        _buttonVoice.Object.SetActive(!string.IsNullOrEmpty(cueSheet) && !string.IsNullOrEmpty(cueName));
        _buttonVoice.Clicked += () => Replay().Forget();

        async Task Replay()
        {
            SoundManager.Stop(SoundManager.PlayType.Voice);
            // The token is fetched at the click, so one set after the line was made still counts.
            await Frames.Next(open());
            SoundManager.Play(SoundManager.PlayType.Voice, cueSheet!, cueName!);
        }
    }
}
