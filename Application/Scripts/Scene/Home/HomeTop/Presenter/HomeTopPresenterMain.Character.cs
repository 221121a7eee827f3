/*
 * Lets the hero of the home screen speak on arrival, on a tap and after a silence. Each path picks
 * a line and hands it to Perform, which changes voice and pose, and then passes name and text from
 * _parameter to the balloon. SetCharacterView, once the tutorial is over, and Answer end in Note,
 * which marks the occasion of the line and starts the idle loop anew; lines of the loop itself do
 * not go through Note. _parameter is null until the first load is done, so the bindings come after
 * it.
 */
using Pelso.Scene.Dialog.HomeSetting;
using Pelso.ServerData;

namespace Pelso.Scene.Home.HomeTop;

public sealed partial class HomeTopPresenterMain
{
    const double IdleSeconds = 60;

    readonly Cancellation _idle = new();
    HomeTopLive2dParameter _parameter = null!;
    bool _isFullScreen, _isCharacterReady;

    /// <summary>While a guide speaks, and where a hero has no line, there is no balloon.</summary>
    bool HasLine => _isTutorialEnd && _parameter.Text != "";

    DHomePeformance? NextLine() => _modelVoice.DHomePeformancePriority ?? _modelVoice.DHomePeformanceBasicRandom;

    async Task SetCharacterView(Func<HomeTopLive2dParameter, CancellationToken, Task> load)
    {
        // Taps are dropped from here until the new parameter is in place, and the idle loop is
        // stopped, so that neither plays a line for the hero who is leaving.
        _isCharacterReady = false;
        _idle.Dispose();
        var parameter = new HomeTopLive2dParameter(_settingModel.CostumeLive2DModel!, isMain: true);
        await Task.WhenAll(SetPerformanceList(Token), load(parameter, Token));
        (_parameter, _isCharacterReady) = (parameter, true);
        // Read once, so that pose, balloon and occasion belong to the same line. With null the
        // hero is still shown, and Note only starts the silence.
        var line = NextLine();
        Perform(line);
        if (!_isTutorialEnd) return;
        _balloonView.SetText(parameter.CharaName, parameter.Text);
        Note(line);
    }

    async Task SetPerformanceList(CancellationToken cancellationToken)
    {
        // SetList is given this model, so its occasion must be settled first.
        await _modelPriorityVoice.SetPrioritySituationType(cancellationToken);
        _modelVoice.SetList(_settingModel.CharaId, _settingModel.CostumeLive2DId, _modelPriorityVoice);
    }

    void BindCharacter()
    {
        if (!_isTutorialEnd) return;
        var character = _mainView.HomeTopCharacterMainView;
        // The view holds taps back as well, for the first two seconds of a performance.
        Bind(character.Observable.Where(_ => _isCharacterReady && !_balloonView.IsPlaying), Answer, DialogButtonSEType.None);
        Bind(character.OnLongTap.Where(_ => _isCharacterReady), () => HomeSettingDialog.Open(Token));
    }

    void Answer()
    {
        if (NextLine() is not { } line) return;
        Perform(line);
        _balloonView.ChangeText(true, _parameter.CharaName, _parameter.Text, Token).Forget("balloon");
        Note(line);
    }

    void Perform(DHomePeformance? line)
    {
        HomeTopCommon.StopVoice();
        if (line != null) _parameter.SetMotion(line, null);
        _mainView.SetLive2DCharacter(_parameter);
    }

    /// <summary>The occasion has had its turn, and the minute of silence begins anew.</summary>
    void Note(DHomePeformance? line)
    {
        LeaveScreen().Forget("idle hero");
        if (line == null) return;
        _modelPriorityVoice.SetPriorityTypeFlag(PelsoEnumUtility.ConvertTo<HomeTopDefinitions.SituationType>(line.SituationId));
        if (_modelPriorityVoice.IsUpdateList) ButtonFlow.Start(() => SetPerformanceList(Token));
    }

    async Task LeaveScreen()
    {
        // The loop keeps the token it started with, even when a later Note renews _idle. It has no
        // exit of its own and ends only by cancellation or failure. A dialog open at 60 seconds
        // skips that turn, and the next try comes at 120.
        _idle.CreateCancellationTokenSource(Token);
        for (var token = _idle.Token; ;)
        {
            await Frames.Delay(IdleSeconds, token);
            // What the player listens to in a dialog must not be talked into, and the next scene does not have this hero.
            if (DialogManager.Waiting.Count > 0 || SceneManager.IsMoving || _modelVoice.DHomePeformanceLeaveScreenRandom is not { } line) continue;
            Perform(line);
            // A balloon would spoil the view of the room.
            if (_isFullScreen) _balloonView.SetText(_parameter.CharaName, _parameter.Text);
            else await _balloonView.ChangeText(true, _parameter.CharaName, _parameter.Text, Token);
        }
    }
}
