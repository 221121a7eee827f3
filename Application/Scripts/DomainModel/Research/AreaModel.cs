/*
 * Wraps one area row, its background row and its texts as a read-only view, and holds links to the
 * area's places, episodes and requests. The links are settable properties that are filled after
 * construction; the place and user status links start as null, so IsOpen and
 * GetPlaceModelCollection depend on them being set first. Bonus values are not stored but worked
 * out by PlaceTraining on each call.
 */
using Pelso.Rules;
using Pelso.ServerData;

namespace Pelso.DomainModel;

/// <summary>One of the six areas in which a training run can take place.</summary>
public sealed class AreaModel(MResearchArea mResearchArea, DResearchAreaBg dResearchAreaBg, string areaName, string areaDetail)
    : DomainModelBase<AreaModel>
{
    /// <summary>
    /// Marks an empty second attribute in the row: an Attribute2 of -1 makes the area Single with
    /// AttributeType2 Non, while another value makes it Double.
    /// </summary>
    const int None = -1;

    public override long ID => ResearchAreaId;
    public long ResearchAreaId => mResearchArea.ResearchAreaId;
    public CResearchArea Area => (CResearchArea)ResearchAreaId;
    public string AreaName => areaName;
    public string AreaDetail => areaDetail;
    public CResearchAreaBonusType AreaBonusType =>
        mResearchArea.Attribute2 == None ? CResearchAreaBonusType.Single : CResearchAreaBonusType.Double;
    public CAttributeType AttributeType1 => mResearchArea.Attribute1.As<CAttributeType>();
    public CAttributeType AttributeType2 =>
        mResearchArea.Attribute2 == None ? CAttributeType.Non : mResearchArea.Attribute2.As<CAttributeType>();
    public int OpenRank => mResearchArea.OpenCondition;
    /// <summary>
    /// Compared on each read, so a change of rank opens the area without a refresh here. Equal is
    /// enough: an OpenCondition of 5 is closed at rank 4 and open at rank 5.
    /// </summary>
    public bool IsOpen => UserStatusModel.UserRank >= OpenRank;
    public long PlaceId1 => mResearchArea.ResearchPlaceId1;
    public long PlaceId2 => mResearchArea.ResearchPlaceId2;
    public long PlaceId3 => mResearchArea.ResearchPlaceId3;
    public long PlaceId4 => mResearchArea.ResearchPlaceId4;

    public PlaceModel PlaceModel1 { get; set; } = null!;
    public PlaceModel PlaceModel2 { get; set; } = null!;
    public PlaceModel PlaceModel3 { get; set; } = null!;
    public PlaceModel PlaceModel4 { get; set; } = null!;
    public AreaEpModelCollection AreaEpModelCollection { get; set; } = [];
    public ResearchRequestAreaModelCollection ResearchRequestModelCollection { get; set; } = [];
    public UserStatusModel UserStatusModel { get; set; } = null!;

    public PlaceModelCollection GetPlaceModelCollection() => [PlaceModel1, PlaceModel2, PlaceModel3, PlaceModel4];

    /// <summary>
    /// Covers the first attribute only; for the second one of a Double area, call the overload with
    /// AttributeType2.
    /// </summary>
    public int GetResearchAreaBonusValue() => GetResearchAreaBonusValue(AttributeType1);

    public int GetResearchAreaBonusValue(CAttributeType attribute) => PlaceTraining.AreaBonus(attribute, mResearchArea);

    public string GetLogoArea01Path() => PelsoPathGetter.GetLogoArea01Path(ResearchAreaId);
    public string GetLogoArea02Path() => PelsoPathGetter.GetLogoArea02Path(ResearchAreaId);
    public string GetLogoArea03Path() => PelsoPathGetter.GetLogoArea03Path(ResearchAreaId);
    public string GetResearchAreaBgPath() => dResearchAreaBg.BgPath;
}

public sealed class AreaModelCollection : DomainModelCollectionBase<AreaModel, AreaModelCollection>;

public static class AreaModelCollectionUtil
{
    public static AreaModelCollection ToCollection(this IEnumerable<AreaModel> models) => [.. models];
}
