/*
 * Puts a given title into the text of an episode header.
 */
namespace Pelso.Scene.Dialog.CardDetail;

public sealed class EpisodeHeaderView : Component
{
    [Field] Text _headerTitle = null!;

    public void SetTitle(string title) => _headerTitle.Value = title;
}
