/*
 * Slides as its base class does and has no controls of its own.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopLeftBottomMainView : HomeTopMainViewBase;
