/*
 * Draws the limit break dialog. UpdateBy shows the card as it stands, while the movie, maximum
 * level and aim setters preview the total that the picked steps would reach. After a limit break,
 * PlayEvolutionAnim lights the steps reached and plays the animation for that total.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardEvolution;

public sealed class CardEvolutionDialogMainView : CardGrowthViewBase
{
    [Field] Text _beforeMaxLevel = null!, _afterMaxLevel = null!;
    [Field] SceneObject _blankChaostoneMovie = null!, _chaostoneMovie = null!, _chaostoneMovieParent = null!;
    [Field] GrowthStepsView _steps = null!;
    [Field] Animator _evolutionAnim = null!;

    /// <summary>Leaves the stars as they are: a new one is lit by its animation.</summary>
    public void UpdateBy(CardModel card)
    {
        _beforeMaxLevel.Value = $"{card.CardLvMax}";
        // The blank stone depends on what the card has reached, but the movie on the previewed
        // total, so picking the first step already switches the movie on.
        _blankChaostoneMovie.SetActive(card.Evolution == 0);
        _chaostoneMovieParent.SetActive(card.Rarity == CCardRarity.SSR);
    }

    /// <summary>
    /// With no step to add, the list is emptied instead of showing an item of which 0 are needed.
    /// </summary>
    public Task SetCostItemNum(CardModel.EvolutionCostInfo cost, CancellationToken cancellationToken) =>
        SetItemCount(cost.AddEvolutionNum > 0 ? [ItemCost.OwnedOfNeeded(cost.ItemModel!, cost.ItemNum)] : [], cancellationToken);

    public void SetEvolutionNum(int reached) => _steps.SetSteps(reached);
    public void SetEvolutionMovie(int total) => _chaostoneMovie.SetActive(total > 0);
    public void SetAfterMaxLevel(int maxLevel) => _afterMaxLevel.Value = $"{maxLevel}";
    public void SetEvolutionSelectNum(int total) => _steps.SetAim(total);
    public void EnableEvolutionSelectNum(bool isEnable) => _steps.ShowAim(isEnable);

    /// <summary>
    /// Expects the total after the growth, not the steps just added: going from 1 to 3 passes 3 and
    /// plays Evolution_03. The animator needs an animation of that name for each total that is
    /// played.
    /// </summary>
    public Task PlayEvolutionAnim(int total, CancellationToken cancellationToken)
    {
        SetEvolutionNum(total);
        Cheer();
        return _evolutionAnim.Play($"Evolution_0{total}", cancellationToken);
    }
}
