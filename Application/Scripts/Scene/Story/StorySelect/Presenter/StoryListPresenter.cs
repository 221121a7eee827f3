/*
 * Adds to the common presenter what lists of stories need: marks are handled on leaving, and
 * ResetMove reaches the view.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>A list whose rows start stories and take marks.</summary>
public abstract class StoryListPresenter(Roles roles, StorySelectFacilitator facilitator, StoryListView view, string title, string ticker)
    : StorySelectPresenter(roles, facilitator, view, title, ticker)
{
    readonly StoryListView _listView = view;

    public override async Task Leave(CancellationToken cancellationToken)
    {
        // Awaited before the view leaves; if it throws, the view's Leave is not run.
        await Facilitator.UpdateFavorite(cancellationToken);
        await base.Leave(cancellationToken);
    }

    public override void ResetMove() => _listView.ResetMove();
}
