/*
 * Names the event system and raycaster here, without added behaviour.
 */
using Pelso.Engine.Events;

namespace OskorUI;

public sealed class OskorEventSystem : EventSystem;

public sealed class OskorGraphicRaycaster : GraphicRaycaster;
