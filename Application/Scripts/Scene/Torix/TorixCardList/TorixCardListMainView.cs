/*
 * Adds nothing to the shared list view, but its own type is what the presenter looks it up by.
 */
namespace Pelso.Scene.Torix.TorixCardList;

public sealed class TorixCardListMainView : TorixListViewBase;
