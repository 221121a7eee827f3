using Pelso.Live2D;
using static Pelso.Scene.Home.HomeTop.LimitedVoiceDialogModelCharaData;

namespace Pelso.Scene.Home.HomeTop;

public sealed class LimitedVoiceDialogPresenterMain(Roles roles, long charaId) : PresenterBase(roles)
{
    readonly LimitedVoiceDialogModelCharaData _model = roles.Model<LimitedVoiceDialogModelCharaData>();
    readonly LimitedVoiceDialogViewMain _view = roles.View<LimitedVoiceDialogViewMain>();
    readonly Cancellation _speaking = new();
    Speaker? _selected;
    bool _isPlaying;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        _view.ShowIcons(_model.Speakers.Count);
        foreach (var (icon, speaker) in _view.Icons.Zip(_model.Speakers))
        {
            icon.SetImg(_model.IconOf(speaker));
            Bind(icon.OnClickButton.Where(_ => speaker != _selected), () => Change(speaker).Forget("limited voice"));
        }
        foreach (var (place, taps) in _view.VoiceButtons.Index()) Bind(taps.Where(_ => !_isPlaying), () => PlayButton(place), DialogButtonSEType.None);
        if ((_model.Speakers.Find(speaker => speaker.Chara.CharaId == charaId) ?? _model.Speakers.FirstOrDefault()) is { } first) await SetCharactor(first);
    }

    public void StartTask()
    {
        if (_selected != null) PlayButton(0);
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        _speaking.Dispose();
        HomeTopCommon.StopVoice();
        return base.Leave(cancellationToken);
    }

    async Task Change(Speaker speaker)
    {
        await SetCharactor(speaker);
        PlayButton(0);
    }

    /// <summary>A model is loaded when its hero is chosen: all of them at once would hold the dialog up for seconds.</summary>
    async Task SetCharactor(Speaker speaker)
    {
        _speaking.CreateCancellationTokenSource(Token);
        var token = _speaking.Token;
        HomeTopCommon.StopVoice();
        (_selected, _isPlaying) = (speaker, true);
        _view.Select(_model.Speakers.IndexOf(speaker), speaker.Lines.Length);
        await Live2dController.LoadModel(speaker.CostumePath, Token);
        token.ThrowIfCancellationRequested();
        _view.CharaView.Show(speaker.CostumePath, (int)speaker.Chara.CharaId);
    }

    void PlayButton(int place)
    {
        _speaking.CreateCancellationTokenSource(Token);
        var (line, token) = (_selected!.Lines[place], _speaking.Token);
        SetPlaying(place);
        _view.CharaView.Speak(_selected.Chara.CharaName, line, token).Forget("limited voice");
        HomeTopCommon.PlayVoiceMain(line.Voice, () =>
        {
            if (!token.IsCancellationRequested) SetPlaying(null);
        });
    }

    void SetPlaying(int? place)
    {
        _isPlaying = place != null;
        _view.ShowPlaying(place);
    }
}
