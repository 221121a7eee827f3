namespace Pelso.Server.Books;

/// <summary>The route by which a reward comes, as the log and the present box tell it.</summary>
/// <param name="OptionId">the gacha's id, the string id of a counter's or bonus's name, the login day, the event's points</param>
public readonly record struct Source(CAllItemGetRouteType Route, long OptionId = 0, string Message = "")
{
    public static implicit operator Source(CAllItemGetRouteType route) => new(route);
}
