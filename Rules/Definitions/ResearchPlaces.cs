/*
 * Names the areas and places of research and the positions of places and cards.
 */
namespace Pelso.Definitions;

/// <summary>
/// The six numbers follow the same order as CBattleSpotType, so Harbor-side Industrial is 3 in
/// both.
/// </summary>
public enum CResearchArea
{
    Central_Area = 1, Education_Area = 2, Industrial_Area = 3, Amusement_Area = 4, Commercial_Area = 5,
    Business_Area = 6,
}

/// <summary>
/// These numbers only select a case; the amounts are in CResearchAreaBonus, where Double = 5 is
/// less than Single = 10.
/// </summary>
public enum CResearchAreaBonusType { Single = 1, Double = 2 }

public enum CResearchPlace
{
    Large_Supermarket = 5, Library = 6, Central_Park = 7, Residential_Area = 8, Container_Town = 9, Bar = 10,
    Harbor = 11, Fishing_Spot = 12, Arcade = 13, Alley = 14, Electric_Town = 15, Cat_Cafe = 16, Club = 17,
    High_Brand_Store = 18, City = 19, Movie_Theater = 20, Cafe = 21, Parking = 22, Office_Reception = 23,
    Building = 24, Tolva_Bar = 901,
}

public enum ResearchAreaPlacePosition { Place_1 = 1, Place_2 = 2, Place_3 = 3, Place_4 = 4 }

/// <summary>
/// Main takes 1, so support card n is at n + 1: Support_3 = 4.
/// </summary>
public enum ResearchDeckCardPosition { Main = 1, Support_1 = 2, Support_2 = 3, Support_3 = 4, Support_4 = 5 }
