/*
 * Starts the deck editor on its view, sends the back button to the heroes' menu and passes the
 * saving of decks on to the control model.
 */
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckPresenterMain(Roles roles) : PresenterBase(roles)
{
    const int HelpGroup = 11;

    readonly TorixResearchDeckModelControl _modelControl = roles.Model<TorixResearchDeckModelControl>();
    readonly TorixResearchDeckView _view = roles.View<TorixResearchDeckView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(TorixTopScene.ToNextScene);
        // The entry animation stands behind this await, so the view comes in only after the decks
        // have loaded.
        await _modelControl.Initialize(_view.DeckEditView, Roles.Model<TorixResearchDeckModelResourceHandler>().ResourceHandlerEdit, Token);
        _view.Play(PelsoAnimatorUtility.CommonAnimation.In);
    }

    public override Task Start(CancellationToken cancellationToken) => FirstVisitHelp.Show(CSubTutorialType.TorixResearchDeck, HelpGroup, cancellationToken);
    public Task TaskAPIDeckUpdate(CancellationToken cancellationToken) => _modelControl.TaskApiDeckUpdate(cancellationToken);
}
