namespace Pelso.Rules;

/// <summary>What a boost of an event's battle costs.</summary>
public static class BossTickets
{
    /// <summary>A battle that takes no ticket is free only as it is: each further strength costs one.</summary>
    public static int Of(int once, int boost) => once > 0 ? once * boost : boost - 1;
}
