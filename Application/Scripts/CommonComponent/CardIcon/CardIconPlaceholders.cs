namespace Pelso.CommonComponent;

/// <summary>A place where a card could be.</summary>
public abstract class CardIconBlankViewBase : Component
{
    [Field] OskorButton _iconButton = null!;

    public Observable<Unit> OnClickIcon => _iconButton.OnClickAsObservable();
}

public sealed class CardIcon01BlankView : CardIconBlankViewBase;

public sealed class CardIcon02BlankView : CardIconBlankViewBase;

/// <summary>Somebody who is no card, in a card's shape.</summary>
public sealed class CardIcon01NoRarityView : Component
{
    [Field] Image _image = null!;

    public void SetImg(Sprite? sprite) => _image.Sprite = sprite;
}
