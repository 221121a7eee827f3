namespace Pelso.Definitions;

// Numbers of this vocabulary travel in server rows and save files: a value keeps its number for ever.
public enum CAttributeType { Non = 0, Red = 1, Blue = 2, Yellow = 3, Green = 4 }

public enum CChara
{
    Chara01 = 1, Chara02 = 2, Chara03 = 3, Chara04 = 4, Chara05 = 5, Chara06 = 6, Chara07 = 7, Chara08 = 8,
    Chara09 = 9, Chara10 = 10, Chara11 = 11, Chara12 = 12, Chara13 = 13, Chara14 = 14, Chara15 = 15, Chara16 = 16,
    Chara17 = 17,
}

public enum CClassType { Class01 = 1, Class02 = 2, Class03 = 3, Class04 = 4, Class05 = 5 }
