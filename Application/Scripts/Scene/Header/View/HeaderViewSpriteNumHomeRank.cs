/*
 * Sets the name Home_NumRank and leaves the rest to PlainSpriteNumView.
 */
namespace Pelso.Scene.Header;

public sealed class HeaderViewSpriteNumHomeRank() : PlainSpriteNumView("Home_NumRank");
