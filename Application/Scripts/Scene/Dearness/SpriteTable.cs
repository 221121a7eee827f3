/*
 * Maps ids to picture paths and adds those pictures to a ResourceSet that stays the caller's: the
 * caller loads it before asking for a picture and disposes of it. An unknown id gives null.
 */
namespace Pelso.Scene.Dearness;

/// <summary>Pictures that are loaded with their screen and asked for by a number.</summary>
public sealed class SpriteTable
{
    readonly ResourceSet _resources;
    readonly Dictionary<long, string> _paths;

    /// <summary>
    /// An id that comes twice makes ToDictionary throw.
    /// </summary>
    public SpriteTable(ResourceSet resources, IEnumerable<(long Id, string Path)> paths)
    {
        (_resources, _paths) = (resources, paths.ToDictionary());
        resources.Add<Sprite>(_paths.Values);
    }

    public Sprite? this[long id] => _paths.TryGetValue(id, out var path) ? _resources.Get<Sprite>(path) : null;

    public static SpriteTable OfHeroes(ResourceSet resources, Func<CharaModel, string> pathOf) =>
        new(resources, DomainModelManager.GetAllCharaModelCollection().Select(hero => (hero.CharaId, pathOf(hero))));

    public static SpriteTable OfTeams(ResourceSet resources, Func<ClassModel, string> pathOf) =>
        new(resources, DomainModelManager.GetAllClassModelCollection().Select(team => (team.ClassId, pathOf(team))));
}
