namespace Pelso.CommonComponent;

/// <summary>The colours of a card's picture, out of focus, on the ground where the card lies.</summary>
public sealed class CardSurroundings : Component
{
    [Field] OskorImage _card = null!;
    [Field] BlurredImage _ground = null!;

    protected override void OnCreated() =>
        Observable.EveryValueChanged(_card, static card => card.Sprite).Subscribe(Show).RegisterTo(Object.Token);

    void Show(Sprite? picture)
    {
        if (picture != null) _ground.Show(picture).Forget("surroundings");
    }
}
