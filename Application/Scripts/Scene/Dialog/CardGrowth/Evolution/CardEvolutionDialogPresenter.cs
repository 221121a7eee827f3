using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dialog.CardEvolution;

public sealed class CardEvolutionDialogPresenter(Roles roles, CardModel cardModel)
    : CardGrowthPresenterBase(roles, roles.View<CardEvolutionDialogMainView>(), cardModel)
{
    const int EvolutionVoice = 85;
    const double LongestSound = 3;

    readonly CardEvolutionDialogMainView _mainView = roles.View<CardEvolutionDialogMainView>();

    protected override int Reached => Card.Evolution;
    protected override int Most => Card.EvolutionMax;

    protected override void ShowCard() => _mainView.UpdateBy(Card);

    protected override Task ShowCost(int count)
    {
        var cost = Card.GetEvolutionCost(count);
        var item = ItemCost.OwnedOfNeeded(cost.ItemModel!, cost.ItemNum);
        Offer(count > 0 && !item.IsShort);
        _mainView.SetTextShortage(item.IsShort, false);
        _mainView.SetAim(Card, Reached + count);
        return _mainView.Items.Show(count > 0 ? [item] : [], Token);
    }

    protected override async Task Grow(int count)
    {
        var hadMovie = Card.HasChaostoneMovie;
        await APICardEvolution.Request(Card, count, Token);
        if (Card.HasChaostoneMovie && !hadMovie)
        {
            await Release();
            return;
        }
        SoundManager.PlaySe01Common(GrownSound);
        await Celebrate();
        PlayVoice(EvolutionVoice);
    }

    async Task Celebrate()
    {
        await _mainView.PlayEvolutionAnim(Reached, Token);
        await Frames.Delay(Afterglow, Token);
    }

    async Task Release()
    {
        _mainView.CloseButton.SetEnable(false);
        try
        {
            // A sound that cannot be played never reports its end.
            var heard = new TaskCompletionSource();
            var (cueSheet, cueName) = SePlayer.GetCommonCueSData(GrownSound);
            SoundManager.Play(SoundManager.PlayType.Se, $"SE/{cueSheet}", cueName, () => heard.TrySetResult(), null);
            await await Task.WhenAny(heard.Task, Frames.Delay(LongestSound, Token));
            await Celebrate();
            await Roles.Model<CardEvolutionDialogModelPrefab>().CreateReleaseAnimationView(_mainView.Transform).Play(Card, Token);
        }
        finally
        {
            if (!Token.IsCancellationRequested) _mainView.CloseButton.SetEnable(true);
        }
    }
}
