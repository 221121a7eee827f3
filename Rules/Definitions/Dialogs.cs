/*
 * Names the sizes, buttons, sounds and headers from which dialogs and screens are put together.
 */
namespace Pelso.Definitions;

public enum DialogSize
{
    /// <summary>
    /// Sizes lie ten apart, and the variants of DialogEX follow it at 51 to 53.
    /// </summary>
    DialogS = 1, DialogM = 11, DialogL = 21, DialogW = 31, DialogEX = 41, DialogEX_NoTitle = 51, DialogEX_NoFold = 52,
    DialogEX_NoTitle_NoFold = 53, DialogPopUp = 101, DialogTop = 111,
}

public enum DialogButtonType { None = 0, Single = 1, Double = 2, Triple = 3 }

/// <summary>
/// 4 is unnamed here, so the server's Orange cannot be cast; the other three colours can.
/// </summary>
public enum DialogButtonColor { Pink = 1, Gray = 2, Mint = 3, Orange = 5 }

// The server's colours: its orange has another number than DialogButtonColor's.
public enum CDialogButtonColor { Pink = 1, Gray = 2, Mint = 3, Orange = 4 }

public enum DialogButtonSEType { None = -1, Tap = 1, Confirm = 2, Cancel = 3, TabClick = 4 }

public enum HeaderType
{
    None = 0, Home = 1, TypeA = 2, TypeB = 3, TypeC = 4, TypeD = 5, TypeE = 6, TypeF = 7, TypeG = 8, TypeH = 9,
}
