using Pelso.Engine.Animation;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>One team's page.</summary>
public sealed class ResearchDeckMainCharaSelectPanel : Component
{
    [Field] ResearchDeckMainCharaSelectPanelChr[] _heroes = null!;

    public void SetButtonAction(Action<ButtonActtionTypeCharaSelect, int> action)
    {
        foreach (var hero in _heroes) hero.ActionSetButtonEvent = action;
    }

    public void SetPanelData(List<ResearchDeckCharaPanelData> heroes)
    {
        foreach (var (index, place) in _heroes.Index()) place.Set(heroes.ElementAtOrDefault(index));
    }
}

public class ResearchDeckMainCharaSelectButton : ActionButton<ButtonActtionTypeCharaSelect>;

public sealed class ResearchDeckMainCharaSelectPanelChr : ResearchDeckMainCharaSelectButton
{
    [Field] Image _image = null!;
    [Field] Text _textName = null!;

    public void Set(ResearchDeckCharaPanelData? hero)
    {
        Object.SetActive(hero != null);
        if (hero != null) (_image.Sprite, _textName.Value) = (hero.Sprite, hero.Chara.CharaName);
    }
}

/// <summary>A team's tab; its argument is the team.</summary>
public sealed class ResearchDeckMainCharaSelectClassPanel : ResearchDeckMainCharaSelectButton
{
    [Field] Animator _btnAnimator = null!;
    [Field] Text _textName = null!;

    public void SetName(string name) => _textName.Value = name;
    public void SetSelected(bool isSelected) => _btnAnimator.Pose(isSelected ? "Selected" : "UnSelected");
}
