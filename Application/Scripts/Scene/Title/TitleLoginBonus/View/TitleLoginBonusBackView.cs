/*
 * Holds a background picture; the limited subclass gives that bonus's background a type of its
 * own.
 */
namespace Pelso.Scene.Title.TitleLoginBonus;

public class TitleLoginBonusBackView : ViewBase
{
    [Field] Image _image = null!;

    public SceneObject Obj => Object;

    public void Init(Sprite? sprite) => _image.Sprite = sprite;
}

public sealed class TitleLoginBonusLimitedBackView : TitleLoginBonusBackView;
