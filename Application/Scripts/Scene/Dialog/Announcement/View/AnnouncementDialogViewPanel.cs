/*
 * Shows one announcement as a row with genre, title, start time, pin and colours. SetModel fills
 * all of these from the model, while the new mark is set apart through SetActiveNew.
 */
using System.Globalization;
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogViewPanel : ViewBase
{
    [Field] OskorButton _buttonPannel = null!;
    [Field] Text _textGenre = null!;
    [Field] Text _textTitle = null!;
    [Field] Text _textDateTime = null!;
    [Field] OskorColorSetController _colorSetEmphasis = null!;
    [Field] OskorColorSetController _colorSetGenre = null!;
    [Field] SceneObject _imageNew = null!;
    [Field] SceneObject _imagePin = null!;

    public Observable<Unit> OnClickPannel => _buttonPannel.OnClickAsObservable();

    /// <summary>
    /// Not touched by SetModel, so whoever fills the row must call this too.
    /// </summary>
    public void SetActiveNew(bool isNew) => _imageNew.SetActive(isNew);

    public void SetModel(AnnouncementModel model)
    {
        SetCategory(AnnouncementCommon.Convert2Category(model.AnnouncementCategory));
        SetEmphasis(AnnouncementCommon.Convert2Emphasis(model.AnnouncementCategory));
        SetActivePin(model.IsPinned);
        _textGenre.Value = AnnouncementCommon.GetStringPanelCategory(model.AnnouncementCategory);
        _textTitle.Value = model.AnnouncementTitle;
        // The start is shown in the player's zone: 15:00 UTC reads 00:00 of the next day nine
        // hours ahead. The invariant culture keeps the separators as written.
        _textDateTime.Value = TimeZoneInfo.ConvertTime(model.StartDate, Clock.Calendar.LocalTimeZone)
            .ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The enum's number is itself the colour set index, so the order of the sets must follow the
    /// enum.
    /// </summary>
    void SetCategory(AnnouncementDeginitions.PanelCategory category) => _colorSetGenre.applyingColorSetIndex = (int)category;
    void SetEmphasis(AnnouncementDeginitions.PanelEmphasisType emphasis) => _colorSetEmphasis.applyingColorSetIndex = (int)emphasis;
    void SetActivePin(bool isPinned) => _imagePin.SetActive(isPinned);
}
