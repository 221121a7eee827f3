/*
 * Sorts presenters into two lists; a move adds to one list and removes from the other, where an
 * absent presenter is simply ignored.
 */
namespace Pelso.Scene;

public sealed class PresenterHolder
{
    public List<PresenterBase> ActivePresenterList { get; } = [];
    public List<PresenterBase> DeactivePresenterList { get; } = [];

    public void Activate(PresenterBase presenter)
    {
        ActivePresenterList.Add(presenter);
        DeactivePresenterList.Remove(presenter);
    }

    public void Deactivate(PresenterBase presenter)
    {
        ActivePresenterList.Remove(presenter);
        DeactivePresenterList.Add(presenter);
    }
}
