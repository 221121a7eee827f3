/*
 * Draws a number with the digit pictures named by Profile_Num01.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileTopViewSpriteNum() : PlainSpriteNumView("Profile_Num01");
