/*
 * Runs a film as steps of a story: one command creates and prepares the item, one plays it and
 * holds the story, and one puts it away. What must outlive a command is kept in the AdvMovie they
 * share, such as whether auto mode was on, which the first stores and the last reads. While the
 * film plays, a tap or the back key pauses it for a question, and the answer either stops or
 * resumes it.
 */
using Pelso.Scene.Dialog;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandMovieInit(AdvScenarioData row) : AdvItemCommand<AdvMovie>(row)
{
    readonly float _movieVolume = row.arg2.Float(1);

    protected override AdvPace Pace => AdvPace.NextFrame;

    protected override AdvMovie Create()
    {
        var movie = CreateItem(AdvSetting.Part("Adv_Movie"), advView.ParentMovie);
        // A film covers the text box too.
        movie.Object.SetLayer(advView.ParentEffect01AncherCenter.Layer, true);
        movie.MovieAwake(MasterData.TextureDatas[label].fileName, _movieVolume);
        return movie;
    }

    protected override void DoCommand()
    {
        Item.MoviePrepare();
        // Stored before StopAuto, since afterwards the view could no longer tell that auto mode
        // had been on.
        Item.SetAutoFlag(advView.IsAuto);
        if (Item.IsAuto) advView.StopAuto();
    }
}

/// <summary>Holds the story until the film has ended; a tap or the back key asks whether to skip it.</summary>
public sealed class AdvCommandMovie(AdvScenarioData row) : AdvItemCommand<AdvMovie>(row)
{
    readonly string _bgmLabel = row.arg2, _layer = row.arg3, _seLabel = row.arg4;
    CancellationTokenSource? _backKey;
    bool _isOpenMovieDialog;

    protected override AdvPace Pace => AdvPace.Finish;

    public override void AdvEndProcess() => ReleaseBackKey();

    protected override void DoCommand()
    {
        var (music, effect) = (MasterData.SoundDatas.GetValueOrDefault(_bgmLabel), MasterData.SoundDatas.GetValueOrDefault(_seLabel));
        var bgm = music == null ? null : advView.AddCueSheetBgm(music.cueSheet, AdvView.IsStreaming(music));
        var se = effect == null ? null : advView.AddCueSheetSe(effect.cueSheet, AdvView.IsStreaming(effect), true);
        bgm?.ResetSettings();
        se?.ResetSettings();
        // Clears an earlier showing while the item still holds its sound sheets and cue names;
        // once SetBGM and SetSE replace them, MovieOff could no longer stop the old sounds.
        Item.MovieOff();
        Item.SetBGM(bgm, music?.cueName ?? "");
        Item.SetSE(se, effect?.cueName ?? "");
        Item.SetPosition(GetLayerData(_layer));
        Item.MoviePlay(finishCallBack);
        if (AdvUtil.IsActual) _backKey = CancellationTokenSource.CreateLinkedTokenSource(Item.Object.Token);
        SetBackKey();
    }

    protected override void DoCommandInTapAction()
    {
        if (!_isOpenMovieDialog) AskToSkip().Forget("skipping a movie");
    }

    protected override void Finished() => ReleaseBackKey();

    protected override void BackCommand()
    {
        ReleaseBackKey();
        Item.MovieOff();
    }

    async Task AskToSkip()
    {
        // Set before the first await, so that a second tap cannot open another question; the
        // finally block resets it even when the question fails.
        _isOpenMovieDialog = true;
        Item.MoviePause();
        try
        {
            if (await AdvView.Ask(27, NormalDialog.Body(53), BotButton.Gray(NormalDialog.Button(2)).Tapping)) Item.MovieStop();
            else Item.MovieResume();
        }
        finally
        {
            _isOpenMovieDialog = false;
        }
    }

    void SetBackKey()
    {
        if (_backKey is not { } binding) return;
        BackActionManager.SetBackKeyAction(() =>
        {
            // Registers itself again before asking, so that the next press of the back key is
            // handled too.
            SetBackKey();
            DoCommandInTapAction();
        }, binding.Token);
    }

    void ReleaseBackKey()
    {
        _backKey?.Cancel();
        _backKey?.Dispose();
        _backKey = null;
    }
}

public sealed class AdvCommandMovieOff(AdvScenarioData row) : AdvItemCommand<AdvMovie>(row)
{
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand()
    {
        Item.MovieOff();
        // Auto mode comes back only if it was on before the film and has not been turned on since.
        if (Item.IsAuto && !advView.IsAuto) advView.ResumeAuto();
    }

    protected override void BackCommand() { }
}
