/*
 * Gathers the icon, the Live2D hero and the balloon of the birthday bonus for its presenter, which
 * does the work on them.
 */
using Pelso.Live2D;

namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusBirthdayView : ViewBase
{
    [Field] TitleLoginBonusBirthdayIconView _iconView = null!;
    [Field] Live2dChr _live2dChr = null!;
    [Field] TitleLoginBonusBirthdayBalloonView _balloonView = null!;

    public TitleLoginBonusBirthdayIconView BirthdayIconView => _iconView;
    public Live2dChr Live2d => _live2dChr;
    public TitleLoginBonusBirthdayBalloonView BalloonView => _balloonView;
}
