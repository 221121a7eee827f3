/*
 * Gives each kind of number its digit set by name; the base classes do the drawing.
 */
namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleLevelViewBattleLevelNum() : PlainSpriteNumView("ClassEvent_BattleLevel_Num01");
public sealed class ClassEventBattleLevelViewEventNum01() : SeparatedSpriteNumView("Event_Num01");
public sealed class ClassEventBattleLevelViewEventNum02() : SeparatedSpriteNumView("Event_Num02");
