using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaTop;

public sealed class GashaBannerItem : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _image = null!;
    [Field] Animator _look = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void Init(Sprite? sprite) => _image.Sprite = sprite;

    public void SetSelect(bool isSelected)
    {
        var state = isSelected ? "Select" : "UnSelect";
        if (!_look.GetState().Is(state)) _look.Play(state);
    }
}
