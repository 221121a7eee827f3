/*
 * Draws one honor with its plate, badges, new mark, colour and name, both in the list and in the
 * slots for the main and sub honor. It does not remember which honor it shows, so whoever fills it
 * must set each part anew, or marks of an earlier honor could remain.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListPanel : Component
{
    [Field] OskorImage _honorImage = null!;
    [Field] OskorButton _button = null!;
    [Field] SceneObject _setMainBadge = null!;
    [Field] SceneObject _setSubBadge = null!;
    [Field] SceneObject _newIcon = null!;
    [Field] SceneObject _none = null!;
    [Field] Text _lockedName = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    /// <summary>
    /// One for each panel, handed over with its image at every load.
    /// </summary>
    readonly LatestLoad _logo = new();

    public OskorButton HonorButton => _button;

    public void SetMainBadge(bool isShown) => _setMainBadge.SetActive(isShown);
    public void SetSubBadge(bool isShown) => _setSubBadge.SetActive(isShown);
    public void SetNewIcon(bool isShown) => _newIcon.SetActive(isShown);
    public void SetColorSetController(int index) => _colorSetController.applyingColorSetIndex = index;

    /// <summary>What is still to be earned has a name already.</summary>
    public void SetLockedName(string name) => _lockedName.Value = name;

    /// <param name="honor">none leaves the panel empty</param>
    public Task LoadHonorImage(HonorModel? honor, CancellationToken cancellationToken)
    {
        // Set before the load starts, so the empty look does not wait for a picture.
        _none.SetActive(honor == null);
        return HonorPlates.Show(_honorImage, _logo, honor, cancellationToken);
    }
}
