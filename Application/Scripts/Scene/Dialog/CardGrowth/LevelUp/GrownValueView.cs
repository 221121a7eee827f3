namespace Pelso.Scene.Dialog.CardLevelUp;

/// <summary>What one of a card's values will be at the level that is picked.</summary>
public sealed class GrownValueView : Component
{
    [Field] Text _number = null!, _gain = null!;
    [Field] OskorImage _rank = null!;

    public void Show(int value, int before)
    {
        (_number.Value, _gain.Value) = ($"{value}", $"+{value - before}");
        _rank.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}
