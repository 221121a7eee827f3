namespace Pelso.Scene.Research.Tutorial;

/// <summary>Fills the copy of a place's panel, among the places or on the replay command.</summary>
public sealed class ResearchTutorialPlace : Component
{
    const int Certain = 100;

    [Field(Word = "textPlaeName1")] OskorText _textSpotName = null!;
    [Field(Word = "textProbability")] OskorText _textPercent = null!;
    [Field] OskorText _textSpotLevel = null!, _textEmotion = null!;
    [Field(Word = "imageIcon")] OskorImage _imageSpotIcon = null!;
    [Field] OskorImage _imageEmotion = null!;
    [Field] SmallImage imagePainting = null!;
    [Field(Word = "objectSdLinks")] SceneObject[] _linkSdIcons = null!;

    readonly List<ResearchMainRightSdIconView> _sdIcons = [];

    public void Set(ResearchSpotDataTutorial spot)
    {
        (_textSpotName.Value, _textSpotLevel.Value) = (spot.SpotName, $"{spot.SpotLevel}");
        (_imageSpotIcon.Sprite, imagePainting.Large) = (spot.Sprite, spot.Painting);
        _imageEmotion.SetImageEmotion(spot.AttributeType);
        _textEmotion.Value = spot.AttributeType.EmotionName();
        _textPercent.Value = StringCategory.UIResearch.Text("SuccessPercentage", Certain);
    }

    public void AddSdIconObject(IEnumerable<ResearchMainRightSdIconView> portraits)
    {
        foreach (var (portrait, slot) in portraits.Zip(_linkSdIcons))
        {
            ResearchMainRightAreaPanelView.SetTransformObject(portrait.Transform, slot.Transform);
            _sdIcons.Add(portrait);
        }
        SetSupportCardDatas([]);
    }

    public void SetSupportCardDatas(IReadOnlyList<ResearchAreaSupportCard> cards)
    {
        foreach (var (index, portrait) in _sdIcons.Index())
        {
            _linkSdIcons[index].SetActive(index < cards.Count);
            if (index < cards.Count) portrait.Set(cards[index]);
        }
    }
}
