/*
 * Slides together with the panels, using nothing but its base class.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopShadeView : HomeTopMainViewBase;
