using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardEvolution;

public sealed class CardEvolutionDialogMainView : CardGrowthViewBase
{
    [Field] Text _beforeMaxLevel = null!, _afterMaxLevel = null!;
    [Field] SceneObject _blankChaostoneMovie = null!, _chaostoneMovie = null!, _chaostoneMovieParent = null!;
    [Field] GrowthStepsView _steps = null!;
    [Field] Animator _evolutionAnim = null!;

    public void UpdateBy(CardModel card)
    {
        _beforeMaxLevel.Value = $"{card.CardLvMax}";
        _blankChaostoneMovie.SetActive(card.Evolution == 0);
        _chaostoneMovieParent.SetActive(card.Rarity == CCardRarity.SSR);
    }

    public void SetAim(CardModel card, int total)
    {
        _afterMaxLevel.Value = $"{card.GetCardLvMax(total)}";
        _chaostoneMovie.SetActive(total > 0);
        _steps.SetSteps(card.Evolution, total);
    }

    public Task PlayEvolutionAnim(int total, CancellationToken cancellationToken)
    {
        _steps.SetSteps(total);
        Cheer();
        return _evolutionAnim.Play($"Evolution_0{total}", cancellationToken);
    }
}
