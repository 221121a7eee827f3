/*
 * Gives engine controls names in this namespace and adds no behaviour.
 */
using Pelso.Engine.Interface;

namespace OskorUI;

public class OskorToggle : Toggle;

public class OskorToggleGroup : ToggleGroup;

public class OskorSlider : Slider;

public class OskorScrollbar : Scrollbar;

public class OskorMask : Mask;
