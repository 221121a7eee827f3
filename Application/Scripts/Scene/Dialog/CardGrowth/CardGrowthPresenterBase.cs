namespace Pelso.Scene.Dialog;

/// <summary>The round that every growth makes: the player picks steps, sees their cost, confirms, and may pick again.</summary>
public abstract class CardGrowthPresenterBase(Roles roles, CardGrowthViewBase view, CardModel cardModel) : PresenterBase(roles)
{
    protected const int GrownSound = 44;
    /// <summary>Seconds for which a training or a limit break is left to be admired.</summary>
    protected const double Afterglow = 2;

    bool _isGrowing;

    protected CardModel Card => cardModel;
    protected abstract int Reached { get; }
    protected abstract int Most { get; }

    int DefaultCount => Reached < Most ? 1 : 0;

    /// <param name="grow">what the button does with the steps that are picked; it calls <see cref="UpdateMainView"/> when the card has changed</param>
    protected Task InitializeMainView(Func<int, Task> grow)
    {
        InitializePicker(view.SelectValueView);
        view.SelectValueView.OnClickButton = count => ShowCost(count).Forget("cost");
        Bind(view.GrowButton.OnClickAsObservable(), () => GrowOnce(grow), DialogButtonSEType.Confirm);
        return Task.WhenAll(view.Initialize(cardModel, Token), UpdateMainView());
    }

    protected virtual void InitializePicker(SelectValueView picker) => picker.Initialize(Reached, Reached + DefaultCount, Most, Token);

    protected abstract void ShowCard();

    /// <summary>Shows what so many steps would bring and take, and tells the button by <see cref="Offer"/>.</summary>
    protected abstract Task ShowCost(int count);

    protected void Offer(bool canGrow) => view.GrowButton.Interactable = canGrow && !_isGrowing;

    /// <summary>Shows the card as it is now, with one step picked if there is one left.</summary>
    protected Task UpdateMainView()
    {
        ShowCard();
        view.SelectValueView.Count = DefaultCount;
        view.SelectValueView.UpdateSelectValueView(Reached, Reached + DefaultCount, Most);
        return ShowCost(DefaultCount);
    }

    protected void PlayVoice(int number) => SoundManager.PlayVoice01Type01((int)cardModel.CharaModel.Chara, number, null);

    async Task GrowOnce(Func<int, Task> grow)
    {
        _isGrowing = true;
        Offer(false);
        try { await grow(view.SelectValueView.Count); }
        finally
        {
            _isGrowing = false;
            if (!Token.IsCancellationRequested) await ShowCost(view.SelectValueView.Count);
        }
    }
}
