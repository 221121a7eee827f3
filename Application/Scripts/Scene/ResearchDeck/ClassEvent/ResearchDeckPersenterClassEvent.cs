namespace Pelso.Scene.ResearchDeck.ClassEvent;

/// <summary>During an event the deck page marks the bonus cards and shows what they come to.</summary>
public sealed class ResearchDeckPersenterClassEvent(Roles roles) : ResearchDeckPresenter(roles)
{
    readonly ResearchDeckModelDeckSelectClassEvent _modelDeck = roles.Model<ResearchDeckModelDeckSelectClassEvent>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        MainView.DeckPage.SetClassEventId(_modelDeck.ClassEventId);
        var panel = MainView.DeckPage.GetResearchDeckClassEventView();
        panel.Object.SetActive(true);
        panel.SetButtonAction(_modelDeck.ButtonAcion);
        _modelDeck.ActionSetClassEventData = panel.SetEffectValueData;
        return base.Prepare(cancellationToken);
    }
}
