/*
 * Pairs a Create method, which names a picture by its path, with a Get method that looks it up by
 * the same path. Panels and district pictures are named in the steps' Prepare and loaded together,
 * while the main card's are named and loaded when the map is displayed. No sprite is handed out by
 * Create, so callers must wait for the load before they ask.
 */
using Pelso.Engine.Rigs;

namespace Pelso.Scene.ResearchDeck;

/// <summary>What the heroes' page and the map show. Each thing is named first, and can be had after the next load.</summary>
public sealed class ResearchDeckResourceHandler : ResourceSet
{
    /// <summary>
    /// A path changed here must change in its Get method too, or the lookup will ask for something
    /// that was not named.
    /// </summary>
    public void CreateCharaPanel(CharaModel hero) => Add<Sprite>(hero.GetPanelStory02_01Path());
    public void CreateSelectedArea(AreaModel area) => Add<Sprite>(MapPath(area));
    public void CreateAreaLogo(AreaModel area) => Add<Sprite>(area.GetLogoArea01Path());
    public void CreateArea03Logo(AreaModel area) => Add<Sprite>(area.GetLogoArea03Path());
    public void CreateRequestReward(IEnumerable<IResearchRequest> requests) => Add<Sprite>(requests.Select(static each => each.GetIconResearchRequestPath()));
    public void CreateSdIcon(CardModel card) => Add<Sprite>(card.GetSDIcon01Path());
    public void CreateSpineSD01(CardModel card) => Add<Rig>(card.GetSD01Path());

    public Sprite? GetCharaPanel(CharaModel hero) => Get<Sprite>(hero.GetPanelStory02_01Path());
    public Sprite? GetSelectedArea(AreaModel area) => Get<Sprite>(MapPath(area));
    public Sprite? GetAreaLogo(AreaModel area) => Get<Sprite>(area.GetLogoArea01Path());
    public Sprite? GetArea03Logo(AreaModel area) => Get<Sprite>(area.GetLogoArea03Path());
    public Sprite? GetRequestReward(IResearchRequest request) => Get<Sprite>(request.GetIconResearchRequestPath());
    public Sprite? GetSdIcon(CardModel card) => Get<Sprite>(card.GetSDIcon01Path());
    public Rig? GetSpineSD01(CardModel card) => Get<Rig>(card.GetSD01Path());

    /// <summary>
    /// Shared by both sides, so that the map's path is built in one place.
    /// </summary>
    static string MapPath(AreaModel area) => PelsoPathGetter.GetResearchDeckSelectedArea((int)area.Area);
}
