/*
 * Packs the levels above 0 into the number views from the first on, and hides the views and
 * dividing lines left over.
 */
namespace Pelso.CommonComponent;

/// <summary>The levels of the support effects that a card has reached, in one row.</summary>
public sealed class CardSupportEffectView : Component
{
    [Field] CardSpriteNumView[] _cardSpriteNumViews = null!;
    [Field] SceneObject[] _numLines = null!;

    public void Set(int level1, int level2, int level3, int level4) => Set([level1, level2, level3, level4]);

    public void Set(IEnumerable<int> levels)
    {
        var shown = 0;
        // Take keeps the index within the views; further levels are dropped.
        foreach (var level in levels.Where(static level => level > 0).Take(_cardSpriteNumViews.Length)) _cardSpriteNumViews[shown++].SetValue(level);
        for (var i = 0; i < _cardSpriteNumViews.Length; i++) _cardSpriteNumViews[i].SetActive(i < shown);
        // Levels 3, 0, 2, 0 fill two views and need one line between them.
        for (var i = 0; i < _numLines.Length; i++) _numLines[i].SetActive(i < shown - 1);
    }
}
