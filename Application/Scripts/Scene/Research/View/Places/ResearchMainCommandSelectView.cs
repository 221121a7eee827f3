/*
 * Offers the three commands of a turn, and shows on the replay button the place where the player
 * would train again. The owner adds the portraits once with AddSdIconReplay; SetReplayData then
 * fills the panel and as many portraits as there are cards at that place.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Train, rest, or train again at the last place.</summary>
public sealed class ResearchMainCommandSelectView : ResearchMainButtonPanel, IResearchViewBonusZoneActive
{
    [Field] OskorButton _buttonResearchArea = null!, _buttonHoliday = null!, _buttonReplay = null!;
    [Field] ResearchMainBottomCommandReplayView _replay = null!;
    [Field] OskorImage _imageLogoArea = null!, _imageLogoAreaShadow = null!;
    [Field] SceneObject _objectBonusZone = null!;

    /// <summary>
    /// In the order of their anchors, which they keep: cards are given to them by index and nothing
    /// is moved.
    /// </summary>
    readonly List<ResearchMainRightSdIconView> _sdIconViews = [];

    protected override (OskorButton, CommandAction)[] Buttons =>
        [(_buttonResearchArea, CommandAction.ResearchArea), (_buttonHoliday, CommandAction.Holiday), (_buttonReplay, CommandAction.AreaReplay)];

    public void SetLogoAreaSprite(Sprite? logo) => _imageLogoArea.Sprite = _imageLogoAreaShadow.Sprite = logo;
    public void BonusZoneActive(bool isActive) => _objectBonusZone.SetActive(isActive);
    public void SetReplayDisplay(bool isShown) => _replay.Object.SetActive(isShown);

    public void AddSdIconReplay(ResearchMainRightSdIconView portrait)
    {
        // Takes the next free anchor of the panel, so no more portraits may be added than it has.
        _replay.AddSdIcon(portrait.Transform);
        _sdIconViews.Add(portrait);
    }

    public void SetReplayData(ResearchAreaPlaceParameter place, List<ResearchAreaSupportCard> cards)
    {
        _replay.SetBaseData(place);
        _replay.SetTurnData(place);
        var present = cards.FindAll(card => card.PlacePosition == place.Position);
        foreach (var (index, portrait) in _sdIconViews.Index())
        {
            // With three portraits and two cards the third is hidden. Cards beyond the number of
            // portraits are not shown.
            portrait.SetActive(index < present.Count);
            if (index < present.Count) portrait.Set(present[index]);
        }
    }
}
