/*
 * Draws the download's progress as digits and a gauge through ProgressDigits, from 0 at Init over
 * the reported values to 1 at OnEnd.
 */
namespace Pelso.Scene.Title.TitleDownload;

/// <summary>How much of the download is done. It stays when all is.</summary>
public sealed class TitleDownloadViewDownloadProgress : ViewBase
{
    [Field] TitleDownloadViewSpriteNum _progressNumInt = null!;
    [Field] TitleDownloadViewSpriteNum _progressNumDec1 = null!;
    [Field] TitleDownloadViewSpriteNum _progressNumDec2 = null!;
    [Field] OskorImage _progressGuege = null!;

    float _prevProgressValue = -1;

    public void Init() => Display(0);

    public void SetDownloadProgressValue(float value)
    {
        // Keeps the display from running backwards: after 0.4 a report of 0.3 is dropped. The
        // start value of -1 lets a first report of 0 pass.
        if (value <= _prevProgressValue) return;
        _prevProgressValue = value;
        Display(value);
    }

    public void OnEnd() => Display(1);

    void Display(float value) => ProgressDigits.Show(value, _progressNumInt, _progressNumDec1, _progressNumDec2, _progressGuege);
}

public sealed class TitleDownloadViewSpriteNum() : PlainSpriteNumView("TitleDownload_Num01");
