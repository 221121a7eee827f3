/*
 * Ties the generic action button to the deck editor's own actions.
 */
namespace Pelso.CommonComponent.ResearchDeckEdit;

public class ResearchDeckEditButton : ActionButton<ResearchDeckEditDefines.ButtonAction>;
