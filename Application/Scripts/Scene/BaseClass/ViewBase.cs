namespace Pelso.Scene;

/// <summary>Displays and animates; knows no rules.</summary>
public abstract class ViewBase : Component;
