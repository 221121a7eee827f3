namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopCharacterView : GuideView;
