/*
 * Steers the hero icons, the two voice buttons and the hero on stage. Prepare binds the taps and
 * loads the first hero, StartTask then speaks that hero's first line, and a tap on another icon
 * runs through Change, which does the same for the new hero. IsPlaying keeps the voice buttons
 * shut while a model loads or a line sounds, and _speaking is renewed for each hero and each line,
 * so that work begun for the former one can be told apart.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <param name="firstCharaId">who speaks first, if they have a line</param>
public sealed class LimitedVoiceDialogPresenterMain(Roles roles, long firstCharaId) : PresenterBase(roles)
{
    readonly LimitedVoiceDialogModelCharaData _model = roles.Model<LimitedVoiceDialogModelCharaData>();
    readonly LimitedVoiceDialogViewMain _view = roles.View<LimitedVoiceDialogViewMain>();
    readonly Cancellation _speaking = new();

    /// <summary>In the order of the icons.</summary>
    List<long> CharaIdList { get; } = roles.Model<LimitedVoiceDialogModelCharaData>().AnimDic.Keys.InListedOrder(static charaId => charaId);

    /// <summary>None while nobody has a line.</summary>
    long? CharaId { get; set; }
    bool IsPlaying { get; set; }

    public override Task Prepare(CancellationToken cancellationToken)
    {
        SetIcon();
        Bind(_view.Button01.Where(_ => !IsPlaying), () => PlayButton(0), DialogButtonSEType.None);
        Bind(_view.Button02.Where(_ => !IsPlaying), () => PlayButton(1), DialogButtonSEType.None);
        return SetDefaultChara();
    }

    public void StartTask()
    {
        // With no hero chosen, PlayButton would throw on the missing id.
        if (CharaId != null) PlayButton(0);
    }

    public override Task Leave(CancellationToken cancellationToken)
    {
        _speaking.Dispose();
        HomeTopCommon.StopVoice();
        return base.Leave(cancellationToken);
    }

    void SetIcon()
    {
        _view.ShowIcons(CharaIdList.Count);
        // Zip stops at the shorter side, so spare icons, which ShowIcons has hidden, stay unbound.
        foreach (var (icon, charaId) in _view.Icons.Zip(CharaIdList))
        {
            icon.SetImg(_model.IconDic[charaId]);
            // CharaId is read at the moment of the tap, so the icon of the hero already chosen
            // does nothing.
            Bind(icon.OnClickButton.Where(_ => charaId != CharaId), () => Change(charaId).Forget("limited voice"));
        }
    }

    /// <summary>
    /// With heroes 3 and 5 in the list, a first hero 5 is taken as asked, while a first hero 7
    /// falls back to 3.
    /// </summary>
    Task SetDefaultChara() => CharaIdList.Count == 0 ? Task.CompletedTask : SetCharactor(CharaIdList.Contains(firstCharaId) ? firstCharaId : CharaIdList[0]);

    async Task Change(long charaId)
    {
        await SetCharactor(charaId);
        PlayButton(0);
    }

    /// <summary>A model is loaded when its hero is chosen: all of them at once would hold the dialog up for seconds.</summary>
    Task SetCharactor(long charaId)
    {
        // IsPlaying is set below although nothing sounds yet: it stops the voice buttons from
        // playing on a model that is still loading. PlayButton takes over from there, and the end
        // of its line opens them again.
        _speaking.CreateCancellationTokenSource(Token);
        HomeTopCommon.StopVoice();
        (CharaId, IsPlaying) = (charaId, true);
        _view.Select(CharaIdList.IndexOf(charaId));
        _view.SetActiveButton02(_model.AnimDic[charaId].Count > 1);
        return _view.CharaView.Show(_model.CostumePathDic[charaId], (int)charaId, _speaking.Token);
    }

    void PlayButton(int place)
    {
        _speaking.CreateCancellationTokenSource(Token);
        var (data, token) = (_model.AnimDic[CharaId!.Value][place], _speaking.Token);
        SetPlaying(place);
        _view.CharaView.PlayAnimation(data, token).Forget("limited voice");
        HomeTopCommon.PlayVoiceMain(data.CueName, () =>
        {
            // A voice cut short by a newer line or hero may still report its end. Its own token is
            // cancelled by then, so it cannot mark the newer line as finished.
            if (!token.IsCancellationRequested) SetPlaying(null);
        });
    }

    void SetPlaying(int? place)
    {
        IsPlaying = place != null;
        _view.ShowPlaying(place);
    }
}
