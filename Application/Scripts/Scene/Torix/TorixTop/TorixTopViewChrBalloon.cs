/*
 * Gives the menu's balloon a type by which the presenter finds it.
 */
namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopViewChrBalloon : GuideBalloonView;
