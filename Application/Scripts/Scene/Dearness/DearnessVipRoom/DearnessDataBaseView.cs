/*
 * Runs the page with a hero's cards and voices from fade-in to fade-out within a single call of
 * View. View stores the hero and the caller's figure, listens to the tabs and waits for the back
 * press, then silences the figure, releases the played cue sheets and hides the page. ShowTab
 * fills the card or voice grid, or moves on to the story scene. The type at the end draws a single
 * card of the grid.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaReplay;
using Pelso.Scene.Story.StorySelect;
using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A hero's cards and voices, and the way to the hero's stories.</summary>
public sealed class DearnessDataBaseView : Component
{
    /// <summary>
    /// Positions in _tabRow. ShowTab treats any other position as the voice tab.
    /// </summary>
    const int Cards = 0, Stories = 2;

    [Field] Animator _fadeAnim = null!;
    [Field] TabRow _tabRow = null!;
    [Field] IconGrid _cardTabRoot = null!, _voiceTabRoot = null!;
    [Field] Text _releaseCount = null!;

    /// <summary>
    /// Sheets used by Play since the page was opened; View releases them on the way out. As a set
    /// it holds a sheet once, even if several of its voices are played.
    /// </summary>
    readonly HashSet<string> _addCueSheetList = [];
    CharaModel _hero = null!;
    /// <summary>
    /// Belongs to the caller: this page lets it speak and hushes it, but does not remove it.
    /// </summary>
    RoomHeroView _figure = null!;

    /// <summary>Done when the player has gone back.</summary>
    public async Task View(CharaModel hero, RoomHeroView figure, CardModel? openCard)
    {
        (_hero, _figure) = (hero, figure);
        var back = BackButton.Pressed(Object.Token);
        Object.SetActive(true);
        _tabRow.Select(Cards);
        // Subscribed only after Select, so the first tab is filled by the direct call below and
        // not also through the event.
        _tabRow.Changed += ShowTab;
        ShowTab();
        await _fadeAnim.Play("In", Object.Token);
        if (openCard != null) await OpenCardDetailDialog(openCard);
        await back;
        // Undone before the page closes, since View subscribes anew each time and a handler left
        // behind would fill the grids twice at the next opening.
        _tabRow.Changed -= ShowTab;
        figure.Hush();
        SoundManager.Stop(SoundManager.PlayType.Voice);
        // The voice is stopped first, so that no sheet is released while it still plays.
        SoundManager.ReleasePlayedSound(_addCueSheetList);
        _addCueSheetList.Clear();
        await _fadeAnim.Play("Out", Object.Token);
        Object.SetActive(false);
    }

    void ShowTab()
    {
        // Leaves before the grids are touched, so the current tab's content stays up while the
        // scene changes.
        if (_tabRow.Current == Stories)
        {
            StorySelectScene.ToNextScene(PresenterType.chrStory, new() { CharaModel = _hero, BackVipRoom = true });
            return;
        }
        _cardTabRoot.Object.SetActive(_tabRow.Current == Cards);
        _voiceTabRoot.Object.SetActive(_tabRow.Current != Cards);
        (_tabRow.Current == Cards ? ShowCards(keepsPlace: false) : ShowVoices()).Forget("database");
    }

    Task ShowCards(bool keepsPlace)
    {
        List<CardModel> cards = [.. DomainModelManager.GetAllCardModelCollectionByCharaId(_hero.CharaId)];
        // Owned cards against all cards of the hero, for example "3 / 12".
        _releaseCount.Value = $"{cards.Count(static card => card.HasCard)} / {cards.Count}";
        return _cardTabRoot.Show<CardModel, DataBaseCardItem>(cards,
            (item, card, token) => item.Show(card, () => OpenCardDetailDialog(card), token), keepsPlace);
    }

    Task ShowVoices()
    {
        List<VoiceModel> voices = [.. _hero.VoiceModelCollection.OrderBy(static voice => voice.SortNo)];
        _releaseCount.Value = $"{voices.Count(static voice => voice.HasVoice)} / {voices.Count}";
        // Name and lock are fixed when the row is filled, but the tap reads HasVoice again. An
        // owned voice plays; any other tells its condition.
        return _voiceTabRoot.Show<VoiceModel, LockedRow>(voices, (row, voice, token) => row.Show(voice.HasVoice ? voice.Name : "？？？", !voice.HasVoice,
            () => voice.HasVoice ? Play(voice) : DearnessCommon.TellCondition(ConditionOf(voice), Object.Token), token));
    }

    async Task OpenCardDetailDialog(CardModel card)
    {
        var answer = await CardDetailDialog.Open(new() { CardModel = card, IsGashaTimelineBtnOn = true }, Object.Token);
        // The server is asked only if the favourite mark was changed in the dialog. The request is
        // awaited first, so both the replay and the refilled grid come after it.
        if (answer.IsFav != card.IsFavorite) await APICardFavorite.Request(card, answer.IsFav, Object.Token);
        if (answer.IsGashaDirectionMove) GashaReplayScene.ToNextScene(new() { TargetCardModelList = [card], AfterPlaybackScene = SceneType.DearnessVipRoop });
        else await ShowCards(keepsPlace: true);
    }

    async Task Play(VoiceModel voice)
    {
        var rows = await ResourceManager.Load<DirectionDataAsset<DDearnessVoice>>(DirectionDataAsset<DDearnessVoice>.AssetPath, Object.Token, Object.Token);
        // A voice without a row in the table throws here, before any sheet is noted or the figure
        // speaks.
        var row = rows!.GetDirectionDataList().First(row => row.VoiceDirectionId == voice.VoiceId);
        var cueSheet = $"Voice/{row.CueSheetName}";
        _addCueSheetList.Add(cueSheet);
        _figure.Say(new(row.VoiceText, cueSheet, row.CueName, row.Motion, row.Face), restsAfterVoice: true);
    }

    /// <summary>
    /// Builds the text for a locked voice from the way it is earned; an unlisted way gives an empty
    /// text. For a hero's birthday the hero's group must have a profile row, or First throws.
    /// </summary>
    string ConditionOf(VoiceModel voice) => voice.VoiceGetType switch
    {
        CVoiceGetType.DearnessLvChara => string.Format(NormalDialog.Body(41), _hero.CharaName, voice.VoiceGetOptionNum),
        CVoiceGetType.BirthDayChara => string.Format(NormalDialog.Body(177),
            StringManager.GetString(ServerDataManager.GetAllDDearnessProfileList().First(row => row.CharaId == _hero.CharaGroupId).BirthdayStringId) + " 0:00"),
        CVoiceGetType.BirthDayUser => string.Format(NormalDialog.Body(177), DomainModelManager.GetUserStatusModel().UserBirthday),
        CVoiceGetType.ChaostoneRankChara => string.Format(NormalDialog.Body(178), _hero.CharaName, (CChaostoneRank)voice.VoiceGetOptionNum),
        CVoiceGetType.CardGet => string.Format(NormalDialog.Body(179), DomainModelManager.GetCardModel(voice.VoiceGetOptionId)!.CardName, _hero.CharaName),
        _ => "",
    };
}

/// <summary>
/// Draws one card and opens it on a tap; the tap is bound only for a card that the player has.
/// </summary>
public sealed class DataBaseCardItem : Component
{
    [Field] CardIcon02View _cardIcon02View = null!;
    [Field] OskorButton _cardButton = null!;

    public async Task Show(CardModel card, Func<Task> open, CancellationToken token)
    {
        if (card.HasCard) _cardButton.OnClickAsObservable().Bind(open, token);
        // Awaited first, because the two calls below work on an icon that already has its card.
        await _cardIcon02View.SetCardModel(card, token);
        _cardIcon02View.UpdateDataBaseView(card);
        _cardIcon02View.SetGrayOut(card.HasCard);
    }
}
