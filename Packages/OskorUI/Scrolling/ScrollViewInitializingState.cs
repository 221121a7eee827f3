namespace OskorUI;

/// <summary>A scroll view takes elements only when its first layout is done; it gets there by a step a frame.</summary>
public enum ScrollViewInitializingState { Unknown, Ignition, RebuildingLayout, CompletedRebuildingLayout, Initializing, CompletedInitializing }

static class ScrollViewInitializing
{
    public static ScrollViewInitializingState Next(this ScrollViewInitializingState state) => state switch
    {
        ScrollViewInitializingState.Unknown or ScrollViewInitializingState.CompletedInitializing => state,
        ScrollViewInitializingState.RebuildingLayout when Pelso.Engine.Interface.LayoutQueue.IsRebuilding => state,
        _ => state + 1,
    };
}
