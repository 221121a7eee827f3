using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The band that names an episode while it plays in a training run. A tap slides it aside and back.</summary>
public sealed class AdvEpisodeTitle : AdvItemBase
{
    static readonly string[] _kindTexts = ["調査エピソード", "キャラエピソード", "サポートエピソード", "地区エピソード", "休憩エピソード", "調査エピソード"];

    [Field] OskorColorSetController _baseImage1 = null!;
    [Field] Text _epKindText = null!, _titleText = null!;
    [Field] OskorColorSetController[] _epIndexList = [];
    [Field] OskorImage _researchIndexLastEmo = null!, _noRarityIcon = null!;
    [Field] CardIcon01View _cardIcon = null!;
    [Field] SceneObject _restImage = null!;
    [Field] OskorButton _titleBtn = null!;
    bool _isInUse, _isIn;

    /// <param name="epIndex">which of <paramref name="maxepNum"/> episodes in a row, from 1</param>
    public void Init(CEpCategory epKind, int colorIndex, int epIndex, int maxepNum, string text)
    {
        (_isInUse, _isIn) = (true, true);
        var isRun = epKind is CEpCategory.ResearchEp or CEpCategory.EdEp;
        _baseImage1.applyingColorSetIndex = isRun ? 2 : Enum.IsDefined(epKind) ? 1 : 0;
        (_epKindText.Value, _titleText.Value) = (_kindTexts.ElementAtOrDefault((int)epKind - 1) ?? "", text);
        ShowPicture(epKind);
        var steps = isRun || epKind == CEpCategory.SupportEp ? maxepNum : 0;
        foreach (var (i, mark) in _epIndexList.Index())
        {
            mark.Object.SetActive(i < steps);
            mark.SetApplyingColorSetName(i < epIndex ? "Passing" : "NotPassed");
        }
        AdvEpStart.ShowEmotion(_researchIndexLastEmo, isRun && epIndex == maxepNum ? colorIndex : 0);
    }

    /// <summary>Until the next <see cref="Init(CEpCategory, int, int, int, string)"/> nothing shows it.</summary>
    public void Clear()
    {
        _isInUse = false;
        SetActive(false);
    }

    public void Slide(bool isIn, Action? finish = null)
    {
        Stop();
        Play((_isIn = isIn) ? "In" : "Out", finish);
    }

    public void ToggleFullScreen(bool isFullScreen)
    {
        if (!_isInUse || ActiveSelf != isFullScreen) return;
        SetActive(!isFullScreen);
        if (!isFullScreen) Play(_isIn ? "On_Open" : "On_Close");
    }

    public void UIOn() => ToggleFullScreen(false);

    public void UIOff() => ToggleFullScreen(true);

    protected override void OnCreated() => _titleBtn.Clicked += () =>
    {
        advAnimator!.Finish();
        Slide(!_isIn);
    };

    void ShowPicture(CEpCategory epKind)
    {
        var isRest = epKind == CEpCategory.HolidayEp;
        var path = AdvUtil.IsActual && !isRest ? AdvFiles.TitlePicture : "";
        var picture = AdvUtil.LoadResource<Sprite>(path);
        var card = AdvView.Instance.CardModel;
        var isCard = card != null && path == AdvPaths.Card(AdvUtil.Scenario.Second, AdvUtil.Scenario.Third);
        _restImage.SetActive(isRest);
        _cardIcon.Object.SetActive(isCard);
        if (isCard) _cardIcon.SetResearchEpStartView(picture, card!);
        _noRarityIcon.Object.SetActive(!isCard && picture != null);
        _noRarityIcon.Sprite = picture;
    }
}
