/*
 * Picks a random element from a list, or the type's default when the list is empty.
 */
namespace Pelso.Scene.Mission;

public static class MissionCommonExtention
{
    public static T? Random<T>(this IReadOnlyList<T> list) => list.Count == 0 ? default : list[Dice.Shared.Next(list.Count)];
}
