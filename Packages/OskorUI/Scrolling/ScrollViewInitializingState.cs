namespace OskorUI;

/// <summary>A scroll view takes elements only when its first layout is done; it gets there by a step a frame.</summary>
public enum ScrollViewInitializingState { Unknown, Ignition, RebuildingLayout, CompletedRebuildingLayout, Initializing, CompletedInitializing }
