/*
 * Sets the name Home_Num for the header's RP, BP, coin and diamond numbers.
 */
namespace Pelso.Scene.Header;

public sealed class HeaderViewSpriteNumHome() : SeparatedSpriteNumView("Home_Num");
