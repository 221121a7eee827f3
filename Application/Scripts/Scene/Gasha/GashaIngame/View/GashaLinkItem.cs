using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The place of one drawn card.</summary>
public sealed class GashaLinkItem : Component
{
    [Field] Animator _linkAnim = null!;
    [Field] CardIcon01View _view = null!;
    [Field] SceneObject _shine = null!;

    public CardModel CardModel { get; private set; } = null!;
    public Observable<Unit> OnClickIcon => _view.OnClickIcon;

    public Task Init(CardModel card, bool isNew, CancellationToken token)
    {
        CardModel = card;
        _shine.SetActive(card.Rarity == CCardRarity.SSR);
        return _view.SetGashaCardView(card, isNew, token);
    }

    public void Hide() => _linkAnim.Pose("Off");
    public void PlayInAnim() => _linkAnim.Play("In");

    public Task SynthesisItem(ItemModel item, CancellationToken token) => _view.SetGashaSynthesisItem(item, token);

    public void Synthesis(int afterCount, int plusCount)
    {
        _view.ShowGashaEvolution(true);
        _view.SetGashaEvolutionApplyingColorSetIndex(afterCount);
        _view.SetGashaEvolutionTextNum(plusCount);
        _view.ShowMaskBase(true);
    }
}
