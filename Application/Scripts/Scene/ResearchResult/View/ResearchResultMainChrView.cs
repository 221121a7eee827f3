/*
 * Shows the hero's name and picture with a rim in the colour of the stone's attribute. The sprite
 * for _image comes separately through SetSprite, and _glad is switched on only when ShowHero is
 * called.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>The hero's picture beside the pages.</summary>
public sealed class ResearchResultMainChrView : ResearchResultMainViewBase
{
    [Field] OskorImage _image = null!, _hero = null!;
    [Field] SceneObject _glad = null!;
    [Field] StoneRim _stoneRim = null!;
    [Field] Text _textName = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        (_textName.Value, _hero.Sprite) = (data.Hero.CharaName, data.HeroSprite);
        _stoneRim.SetColor(data.Chaostone.AttributeType);
    }

    public void SetSprite(Sprite? sprite) => _image.Sprite = sprite;

    /// <summary>The hero comes in the stone's place.</summary>
    public void ShowHero() => _glad.SetActive(true);
}
