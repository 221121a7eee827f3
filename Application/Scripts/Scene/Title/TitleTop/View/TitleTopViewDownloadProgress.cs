/*
 * Shows a download's progress, a fraction from 0 to 1, as three groups of digits and a gauge. Init
 * starts at zero and shows the object, SetDownloadProgressValue moves it on, and OnEnd fills it
 * and hides it.
 */
namespace Pelso.Scene.Title.TitleTop;

/// <summary>How much of a download is done, in percent with two decimals. It never goes back.</summary>
public sealed class TitleTopViewDownloadProgress : ViewBase
{
    [Field] TitleTopViewSpriteNum _progressNumInt = null!;
    [Field] TitleTopViewSpriteNum _progressNumDec1 = null!;
    [Field] TitleTopViewSpriteNum _progressNumDec2 = null!;
    [Field] OskorImage _progressGuege = null!;

    float _prevDownloadProgressValue;

    public void Init()
    {
        _prevDownloadProgressValue = 0;
        Display(0);
        Object.SetActive(true);
    }

    public void SetDownloadProgressValue(float value)
    {
        // After 0.5, a report of 0.4 or another 0.5 changes nothing.
        if (value <= _prevDownloadProgressValue) return;
        _prevDownloadProgressValue = value;
        Display(value);
    }

    public void OnEnd()
    {
        // With the mark at 1, a late report of up to 1 is dropped until Init sets it back to 0.
        _prevDownloadProgressValue = 1;
        Display(1);
        Object.SetActive(false);
    }

    void Display(float value) => ProgressDigits.Show(value, _progressNumInt, _progressNumDec1, _progressNumDec2, _progressGuege);
}

public sealed class TitleTopViewSpriteNum() : PlainSpriteNumView("TitleDownload_Num01");
