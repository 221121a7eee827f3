/*
 * Runs the page with a hero's cards and voices. View loads the voice table, opens the card tab and
 * waits for the back press; it does not hide the page, which is the work of Leave. A change of tab
 * fills the matching grid or moves on to the story scene. The tabs share the hero that View has
 * set. Cue sheets of played voices gather in _addCueSheetList until End stops the voice and
 * releases them.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaReplay;
using Pelso.Scene.Story.StorySelect;
using Pelso.ServerData;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A hero's cards and voices, and the way to the hero's stories.</summary>
public sealed class DearnessDataBaseView : Component
{
    const int Cards = 0, Voices = 1;

    [Field] Animator _fadeAnim = null!;
    [Field] RoomHeroView _live2dChar = null!;
    [Field] TabRow _tabRow = null!;
    [Field] IconGrid _cardTabRoot = null!, _voiceTabRoot = null!;
    [Field] CommonUISptiteNum01View _releaseCountCtrl = null!;

    readonly HashSet<string> _addCueSheetList = [];
    /// <summary>
    /// Keyed by VoiceDirectionId, which is matched with a voice's VoiceId. It does not depend on
    /// the hero, so it is loaded once and kept for later calls of View.
    /// </summary>
    Dictionary<long, DDearnessVoice>? _dDearnessVoices;
    CharaModel _charaModel = null!;
    /// <summary>
    /// The voice that carries the play mark. View resets it to null, so no mark passes from one
    /// hero to the next.
    /// </summary>
    VoiceModel? _played;

    /// <summary>Done when the player has gone back.</summary>
    public async Task View(CharaModel hero, CardModel? openCard)
    {
        (_charaModel, _played) = (hero, null);
        // Requested before the page is filled but awaited last, so loading, fade and card dialog
        // all lie between.
        var headerBtnTap = BackButton.Pressed(Object.Token);
        using (ScreenTapManager.HoldTap())
        {
            _dDearnessVoices ??= await LoadVoices();
            Object.SetActive(true);
            _live2dChar.Show(hero);
            _tabRow.Select(Cards);
            await Task.WhenAll(CardTabBtnAct(), _fadeAnim.In(Object.Token));
        }
        if (openCard != null) await OpenCardDetailDialog(openCard);
        await headerBtnTap;
    }

    public async Task Leave()
    {
        using var hold = ScreenTapManager.HoldTap();
        // The voice stops before the fade, while figure and page stay until the fade has ended.
        End();
        await _fadeAnim.Out(Object.Token);
        _live2dChar.Remove();
        Object.SetActive(false);
    }

    public void End()
    {
        // Nothing was played, or End has already run, so a repeated call has no effect.
        if (_addCueSheetList.Count == 0) return;
        SoundManager.Stop(SoundManager.PlayType.Voice);
        SoundManager.ReleasePlayedSound(_addCueSheetList);
        _addCueSheetList.Clear();
    }

    protected override void OnCreated() => _tabRow.Changed += () =>
    {
        if (_tabRow.Current is Cards or Voices) ButtonFlow.Start(_tabRow.Current == Cards ? CardTabBtnAct : VoiceTabBtnAct);
        else MoveCharaStorySelect();
    };

    /// <summary>
    /// A missing asset or two rows with the same VoiceDirectionId would throw here, and the field
    /// would stay null for another try.
    /// </summary>
    async Task<Dictionary<long, DDearnessVoice>> LoadVoices() =>
        (await ResourceManager.Load<DirectionDataAsset<DDearnessVoice>>(DirectionDataAsset<DDearnessVoice>.AssetPath, Object.Token, Object.Token))!
        .GetDirectionDataList().ToDictionary(static row => row.VoiceDirectionId);

    void MoveCharaStorySelect() => StorySelectScene.ToNextScene(PresenterType.chrStory, new() { CharaModel = _charaModel, BackVipRoom = true });

    Task CardTabBtnAct()
    {
        ShowTab(_cardTabRoot);
        return CardTabSetUp(keepsPlace: false);
    }

    Task VoiceTabBtnAct()
    {
        ShowTab(_voiceTabRoot);
        return SetUpVoiceTab();
    }

    void ShowTab(IconGrid shown)
    {
        foreach (var tab in (IconGrid[])[_cardTabRoot, _voiceTabRoot]) tab.Object.SetActive(tab == shown);
    }

    /// <summary>
    /// Opening the tab passes false for keepsPlace; the refill after the detail dialog passes true.
    /// </summary>
    Task CardTabSetUp(bool keepsPlace)
    {
        List<CardModel> cardModels = [.. DomainModelManager.GetAllCardModelCollectionByCharaId(_charaModel.CharaId)];
        _releaseCountCtrl.SetValue(cardModels.Count(static card => card.HasCard));
        return _cardTabRoot.Show<CardModel, DataBaseCardItem>(cardModels,
            (item, card, token) => item.SetCardIconView(card, () => OpenCardDetailDialog(card), token), keepsPlace);
    }

    Task SetUpVoiceTab()
    {
        // Voices without a row in the table are left out of both list and count, so the lookup in
        // PlayBalloon finds a row for any voice listed here.
        List<VoiceModel> voiceModels =
            [.. _charaModel.VoiceModelCollection.Where(voice => _dDearnessVoices!.ContainsKey(voice.VoiceId)).OrderBy(static voice => voice.SortNo)];
        _releaseCountCtrl.SetValue(voiceModels.Count(static voice => voice.HasVoice));
        return _voiceTabRoot.Show<VoiceModel, DearnessDataBaseVoiceItem>(voiceModels, (row, voice, token) =>
        {
            row.SetUpPanel(voice, _charaModel, PlayBalloon, token);
            // The grid is filled anew whenever the tab is opened, so the mark has to be restored
            // from _played.
            row.ShowPlayMark(_played);
            return Task.CompletedTask;
        });
    }

    async Task OpenCardDetailDialog(CardModel card)
    {
        var answer = await CardDetailDialog.Open(new() { CardModel = card, IsGashaTimelineBtnOn = true }, Object.Token);
        if (answer.IsGashaDirectionMove) GashaReplayScene.ToNextScene(new() { TargetCardModelList = [card], AfterPlaybackScene = SceneType.DearnessVipRoop });
        else await CardTabSetUp(keepsPlace: true);
    }

    void PlayBalloon(VoiceModel voice)
    {
        _played = voice;
        // Only rows on show are updated; one filled later takes its mark from _played, which is
        // therefore set first.
        foreach (var (_, item) in _voiceTabRoot.Shown<DearnessDataBaseVoiceItem>()) item.ShowPlayMark(voice);
        var row = _dDearnessVoices![voice.VoiceId];
        var cueSheet = $"Voice/{row.CueSheetName}";
        // Noted before playing so that End can release it; the set keeps a sheet once, however
        // many of its voices are played.
        _addCueSheetList.Add(cueSheet);
        _live2dChar.Say(new(row.VoiceText, cueSheet, row.CueName, row.Motion, row.Face), _live2dChar.Hush);
    }
}
