/*
 * Init fills the band for one episode and marks it as in use, but does not show it.
 * ToggleFullScreen shows and hides it along with the rest of the interface, and Clear takes it out
 * of use, after which those calls do nothing. The side to which the band was last slid is
 * remembered in _animName, so that it comes back the same way.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The band that names an episode while it plays in a training run. A tap slides it aside and back.</summary>
public sealed class AdvEpisodeTitle : AdvItemBase
{
    const string SlidIn = "In", SlidOut = "Out";

    /// <summary>
    /// Looked up by the number of the category less 1, so the order must match CEpCategory. A
    /// number outside the list gives an empty text.
    /// </summary>
    static readonly string[] _kindTexts = ["調査エピソード", "キャラエピソード", "サポートエピソード", "地区エピソード", "休憩エピソード", "調査エピソード"];

    [Field] OskorColorSetController _baseImage1 = null!;
    [Field] Text _epKindText = null!, _titleText = null!;
    [Field] OskorColorSetController[] _epIndexList = [];
    [Field] OskorImage _researchIndexLastEmo = null!, _noRarityIcon = null!;
    [Field] CardIcon01View _cardIcon = null!;
    [Field] SceneObject _restImage = null!, _otherEp = null!;
    [Field] OskorButton _titleBtn = null!;
    /// <summary>
    /// Where the band stands after its last slide. SetAnimNameOut changes it without playing
    /// anything, which shows when the band next appears.
    /// </summary>
    string _animName = SlidIn;
    Procedure? _procedure;
    bool _isInUse;

    /// <param name="epIndex">which of <paramref name="maxepNum"/> episodes in a row, from 1</param>
    public void Init(CEpCategory epKind, int colorIndex, int epIndex, int maxepNum, string text)
    {
        (_isInUse, _animName) = (true, SlidIn);
        var isRun = epKind is CEpCategory.ResearchEp or CEpCategory.EdEp;
        // Research and Ed episodes take colour set 2, other defined categories 1, and a value
        // outside the enum 0.
        _baseImage1.applyingColorSetIndex = isRun ? 2 : Enum.IsDefined(epKind) ? 1 : 0;
        (_epKindText.Value, _titleText.Value) = (_kindTexts.ElementAtOrDefault((int)epKind - 1) ?? "", text);
        ShowPicture(epKind);
        // Only these two categories and support episodes have a row of marks. For the rest a count
        // of 0 hides the marks and shows _otherEp instead.
        if (isRun) SetResearchEpisode(epIndex, maxepNum, colorIndex);
        else SetEpisode(epIndex, epKind == CEpCategory.SupportEp ? maxepNum : 0);
    }

    /// <summary>Until the next <see cref="Init(CEpCategory, int, int, int, string)"/> nothing shows it.</summary>
    public void Clear()
    {
        _isInUse = false;
        ReleaseProcedure();
        SetActive(false);
    }

    /// <summary>It runs in every frame, also while the band is hidden: the story waits for it.</summary>
    public void SetProcedure(Action action)
    {
        var procedure = _procedure = new(action);
        Frames.Each(FramePhase.Update, () =>
        {
            // Each call of SetProcedure starts a loop of its own. Comparing with the captured
            // procedure ends the old loop as soon as another is set or ReleaseProcedure has
            // cleared the field, so two never run side by side.
            if (_procedure != procedure || IsDestroyed) return false;
            procedure.Update();
            return true;
        });
    }

    public void ReleaseProcedure() => _procedure = null;

    public void SetAnimNameOut() => _animName = SlidOut;

    public void ToggleFullScreen(bool isFullScreen)
    {
        // Equal values mean that there is something to change: shown while full screen begins, or
        // hidden while it ends. Otherwise the band is already as wanted, and a repeated UIOn does
        // not play the animation again.
        if (!_isInUse || ActiveSelf != isFullScreen) return;
        SetActive(!isFullScreen);
        if (!isFullScreen) Play(_animName == SlidIn ? "On_Open" : "On_Close");
    }

    public void UIOn() => ToggleFullScreen(false);

    public void UIOff() => ToggleFullScreen(true);

    protected override void OnCreated() => _titleBtn.Clicked += TitleAnim;

    void TitleAnim()
    {
        AdvView.PlayUISE(true);
        advAnimator!.Finish();
        Play(_animName = _animName == SlidIn ? SlidOut : SlidIn);
    }

    void SetResearchEpisode(int epIndex, int maxepNum, int colorIndex)
    {
        SetEpisode(epIndex, maxepNum);
        // Must follow SetEpisode, which switches the icon off. Only the last of the row shows it:
        // episode 3 of 3 passes its colour on, episode 2 of 3 passes 0.
        AdvEpStart.ShowEmotion(_researchIndexLastEmo, epIndex == maxepNum ? colorIndex : 0);
    }

    void SetEpisode(int epIndex, int maxepNum)
    {
        _researchIndexLastEmo.Object.SetActive(false);
        _otherEp.SetActive(maxepNum == 0);
        foreach (var (i, mark) in _epIndexList.Index())
        {
            mark.Object.SetActive(i < maxepNum);
            // The index i counts from 0 and epIndex from 1, so the present episode is marked too:
            // at episode 2 of 4, marks 0 and 1 are "Passing" and marks 2 and 3 "NotPassed".
            mark.SetApplyingColorSetName(i < epIndex ? "Passing" : "NotPassed");
        }
    }

    void ShowPicture(CEpCategory epKind)
    {
        var isRest = epKind == CEpCategory.HolidayEp;
        var path = AdvUtil.IsActual && !isRest ? AdvFiles.TitlePicture : "";
        var picture = AdvUtil.LoadResource<Sprite>(path);
        var card = AdvView.Instance.CardModel;
        // The card frame is used only if the view has a card and the title picture is that card's
        // own. Any other picture goes into the icon without rarity.
        var isCard = card != null && path == AdvFiles.CardPicture;
        _restImage.SetActive(isRest);
        _cardIcon.Object.SetActive(isCard);
        if (isCard) _cardIcon.SetResearchEpStartView(picture, card!);
        _noRarityIcon.Object.SetActive(!isCard && picture != null);
        _noRarityIcon.Sprite = picture;
    }
}
