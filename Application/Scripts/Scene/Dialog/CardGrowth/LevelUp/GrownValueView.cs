namespace Pelso.Scene.Dialog.CardLevelUp;

/// <summary>What one of a card's values is, and will be at the level that is picked.</summary>
public sealed class GrownValueView : Component
{
    [Field] Text _before = null!, _number = null!;
    [Field] SceneObject _growth = null!;
    [Field] OskorImage _rankBefore = null!, _rank = null!;

    public void Show(int value, int before)
    {
        (_number.Value, _before.Value) = ($"{value}", $"{before}");
        _growth.SetActive(value > before);
        var (rankBefore, rank) = (PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(before), PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
        _rankBefore.Object.SetActive(rankBefore != rank);
        _rankBefore.ChangeSprite(rankBefore);
        _rank.ChangeSprite(rank);
    }
}
