namespace Pelso.Scene.Dialog.CardLevelUp;

/// <summary>What one of a card's values will be at the level that is picked.</summary>
public sealed class GrownValueView : Component
{
    [Field] Text _number = null!;
    [Field] OskorImage _rank = null!;

    public void Show(int value)
    {
        _number.Value = $"{value}";
        _rank.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}
