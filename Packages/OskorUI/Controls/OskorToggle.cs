/*
 * Names the engine's toggle and toggle group here, without added behaviour.
 */
using Pelso.Engine.Interface;

namespace OskorUI;

public class OskorToggle : Toggle;

public class OskorToggleGroup : ToggleGroup;
