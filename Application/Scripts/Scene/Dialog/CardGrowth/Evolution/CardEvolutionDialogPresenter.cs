/*
 * Runs the limit break round on top of CardGrowthPresenterBase. Start lights the steps already
 * reached and passes DoEvolution to the base, which calls it on the grow button and ShowCost on
 * each change of the count. DoEvolution sends the request, refreshes the view, then celebrates, or
 * plays the longer release when the card has just gained its stone movie. The base disables the
 * grow button for that whole time.
 */
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dialog.CardEvolution;

public sealed class CardEvolutionDialogPresenter(Roles roles, CardModel cardModel)
    : CardGrowthPresenterBase(roles, roles.View<CardEvolutionDialogMainView>(), cardModel)
{
    const int EvolutionVoice = 85;
    /// <summary>
    /// Upper limit in seconds on the wait for the growth sound in Release.
    /// </summary>
    const double LongestSound = 3;

    readonly CardEvolutionDialogModelItem _modelItem = roles.Model<CardEvolutionDialogModelItem>();
    readonly CardEvolutionDialogModelPrefab _modelPrefab = roles.Model<CardEvolutionDialogModelPrefab>();
    readonly CardEvolutionDialogMainView _mainView = roles.View<CardEvolutionDialogMainView>();

    protected override int Reached => Card.Evolution;
    protected override int Most => Card.EvolutionMax;

    public override Task Start(CancellationToken cancellationToken)
    {
        // UpdateBy does not touch the stars, so those reached earlier have to be lit here.
        _mainView.SetEvolutionNum(Reached);
        return InitializeMainView(DoEvolution);
    }

    protected override void ShowCard() => _mainView.UpdateBy(Card);

    protected override Task ShowCost(int count)
    {
        var cost = Card.GetEvolutionCost(count);
        var isEnough = _modelItem.IsEnoughItem(cost);
        Offer(count > 0 && isEnough);
        _mainView.SetTextShortage(!isEnough, false);
        _mainView.SetEvolutionMovie(Reached + count);
        _mainView.SetAfterMaxLevel(Card.GetCardLvMax(Reached + count));
        // The aim is a total, not a difference: 1 reached and 2 picked gives 3. With nothing
        // picked it is 0.
        _mainView.SetEvolutionSelectNum(count > 0 ? Reached + count : 0);
        return _mainView.SetCostItemNum(cost, Token);
    }

    async Task DoEvolution(int count)
    {
        // Read before the request, since the card is changed by then and a first movie could no
        // longer be told from an old one.
        var hadMovie = Card.HasChaostoneMovie;
        await APICardEvolution.Request(Card, count, Token);
        // UpdateMainView already sets the aim for the next round, so the aim is hidden until
        // Celebrate has shown the new star.
        _mainView.EnableEvolutionSelectNum(false);
        await UpdateMainView();
        if (Card.HasChaostoneMovie && !hadMovie) await Release();
        else
        {
            SoundManager.PlaySe01Common(GrownSound);
            await Celebrate();
            PlayVoice(EvolutionVoice);
        }
    }

    /// <summary>
    /// Runs after the request, so Reached is already the new total.
    /// </summary>
    async Task Celebrate()
    {
        await _mainView.PlayEvolutionAnim(Reached, Token);
        await Frames.Delay(Afterglow, Token);
        _mainView.EnableEvolutionSelectNum(true);
    }

    async Task Release()
    {
        // Keeps the dialog from being closed by this button while the sound and the animations
        // follow one another.
        _mainView.CloseButton.SetEnable(false);
        try
        {
            // A sound that cannot be played never reports its end.
            var heard = new TaskCompletionSource();
            var (cueSheet, cueName) = SePlayer.GetCommonCueSData(GrownSound);
            SoundManager.Play(SoundManager.PlayType.Se, $"SE/{cueSheet}", cueName, () => heard.TrySetResult(), null);
            // The first await yields whichever task ended first, and the second observes its
            // result. Without the second, a delay ended by cancellation would go unnoticed and the
            // sequence would carry on.
            await await Task.WhenAny(heard.Task, Frames.Delay(LongestSound, Token));
            await Celebrate();
            // Play returns as soon as the animation waits for the tap, so the close button is
            // enabled again while that view is still showing.
            await _modelPrefab.CreateReleaseAnimationView(_mainView.Transform).Play(Card, Token);
        }
        finally
        {
            // Skipped on cancellation, when the dialog may be going away; after other failures the
            // button still comes back.
            if (!Token.IsCancellationRequested) _mainView.CloseButton.SetEnable(true);
        }
    }
}
