/*
 * Holds the Adv tab's controls and plays the sample text at the chosen speeds. Init must be called
 * before TextLoop or the wait properties, since they read the setting it stores.
 */
namespace Pelso.Scene.Dialog.Option;

public sealed class OptionDialogAdvView : ViewBase
{
    [Field] OptionVolumeRow _bgm = null!;
    [Field] OptionVolumeRow _voice = null!;
    [Field] OptionVolumeRow _se = null!;
    [Field] Toggle[] _textSpeedToggleList = [];
    [Field] Toggle[] _autoTextSpeedToggleList = [];
    [Field] Text _sampleText = null!;
    [Field] OskorButton _defaultButton = null!;

    string _defaultText = "";
    OptionSetting _optionSetting = null!;

    public OptionVolumeRow Bgm => _bgm;
    public OptionVolumeRow Voice => _voice;
    public OptionVolumeRow Se => _se;
    public Toggle[] TextSpeedToggleList => _textSpeedToggleList;
    public Toggle[] AutoTextSpeedToggleList => _autoTextSpeedToggleList;
    public Observable<Unit> OnClickDefault => _defaultButton.OnClickAsObservable();
    /// <summary>
    /// GetTextSpeed is taken as seconds; fractions of a millisecond are cut off.
    /// </summary>
    public int WaitMillisecondsTextFeed => (int)(_optionSetting.GetTextSpeed() * 1000);
    public int WaitMillisecondsPageTurn => (int)(_optionSetting.GetPageTurnSpeed() * 1000);

    public void Init(OptionSetting optionSetting) => (_optionSetting, _defaultText) = (optionSetting, _sampleText.Value);

    /// <summary>Writes the sample at the chosen speeds until it is cancelled.</summary>
    public async Task TextLoop(CancellationToken cancellationToken)
    {
        while (true)
        {
            _sampleText.Value = "";
            // With All there is no letter by letter writing: the text stays blank until the end of
            // the frame, then appears whole.
            if (_optionSetting.TextSpeed == (int)OptionDialogCommon.TextSpeed.All) await Frames.Next(FramePhase.EndOfFrame, cancellationToken);
            else
                for (var shown = 1; shown <= _defaultText.Length; shown++)
                {
                    // A line break gets no wait of its own and appears with the next letter:
                    // "ab\ncd" goes from "ab" straight to "ab\nc".
                    if (_defaultText[shown - 1] == '\n') continue;
                    await Frames.Delay(WaitMillisecondsTextFeed / 1000.0, cancellationToken, unscaled: true);
                    _sampleText.Value = _defaultText[..shown];
                }
            // Also completes a text that ends in a line break, which the loop skips.
            _sampleText.Value = _defaultText;
            await Frames.Delay(WaitMillisecondsPageTurn / 1000.0, cancellationToken, unscaled: true);
        }
    }
}
