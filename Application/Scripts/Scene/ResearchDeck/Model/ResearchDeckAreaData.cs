/*
 * Wraps one district for the map page: most values are read through from the model or the loaded
 * pictures at each call, while SyncroNum is stored and stays 0 until SetSyncroData has run.
 */
namespace Pelso.Scene.ResearchDeck;

/// <summary>A district on offer.</summary>
public sealed class ResearchDeckAreaData(AreaModel area, ResearchDeckResourceHandler pictures)
{
    public AreaModel AreaModel => area;
    public Sprite? SelectedAreaSprite => pictures.GetSelectedArea(area);
    public Sprite? AreaLogoSprite => pictures.GetAreaLogo(area);
    public string AreaName => area.AreaName;
    public string FlavorText => area.AreaDetail;
    public CAttributeType AreaBonusAttributeType1 => area.AttributeType1;
    public CAttributeType AreaBonusAttributeType2 => area.AttributeType2;
    public int AreaBonusValue => area.GetResearchAreaBonusValue();
    public string? AffiliationClassName => DomainModelManager.GetAllClassModelCollection().Find(team => team.AreaModel?.Area == area.Area)?.ClassName;

    /// <summary>
    /// Whole percent, rounded down: 3 open episodes of 8 give 300 / 8 = 37. A missing or empty
    /// collection gives 0, which also avoids dividing by zero.
    /// </summary>
    public int ReadEndPercent =>
        area.AreaEpModelCollection is { Count: > 0 } episodes ? 100 * episodes.Count(static episode => episode.IsOpen) / episodes.Count : 0;

    /// <summary>From 1, when the main card has both of the district's colours, to 3, when it has neither.</summary>
    public int SyncroNum { get; private set; }

    /// <summary>
    /// Counts the district's colours that the card has and takes them from 3, so one match gives 2.
    /// </summary>
    public void SetSyncroData(CardModel card) =>
        SyncroNum = 3 - new[] { area.AttributeType1, area.AttributeType2 }.Count(colour => colour == card.AttributeType1 || colour == card.AttributeType2);
}
