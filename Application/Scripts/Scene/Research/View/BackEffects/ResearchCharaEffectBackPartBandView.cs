using OskorUI.ColorManagement;

namespace Pelso.Scene.Research;

/// <summary>A band in the colour of the area, with the number of the turn.</summary>
public sealed class ResearchCharaEffectBackPartBandView : ResearchCharaEffectBackViewBase
{
    [Field] OskorColorSetController _colorSet = null!;
    [Field(Word = "digits")] ResearchSpriteNumPartNumView[] researchCharaEffectBackSpriteNums = null!;

    public void SetSpriteNums(int turn) => Array.ForEach(researchCharaEffectBackSpriteNums, digits => digits.SetSpriteValue(turn));
    public void SetColorSet(CResearchArea area) => _colorSet.applyingColorSetIndex = (int)area - 1;
}
