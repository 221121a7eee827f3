namespace Pelso.Scene.ResearchResult;

/// <summary>The hero's picture beside the pages.</summary>
public sealed class ResearchResultMainChrView : ResearchResultMainViewBase
{
    [Field] OskorImage _image = null!;
    [Field] StoneRim _stoneRim = null!;
    [Field] Text _textName = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        _textName.Value = data.Hero.CharaName;
        _stoneRim.SetColor(data.Chaostone.AttributeType);
    }

    public void SetSprite(Sprite? sprite) => _image.Sprite = sprite;
}
