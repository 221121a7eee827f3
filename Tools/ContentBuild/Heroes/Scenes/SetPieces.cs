namespace Pelso.ContentBuild.Heroes;

/// <summary>The things that a scene can show besides people, by the words of scenes.tsv. All are measured in a figure's units.</summary>
static class SetPieces
{
    static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All =
        new[] { StreetPieces.All, WaterPieces.All, RailwayPieces.All, GardenPieces.All, CatPieces.All, BirdPieces.All, DogPieces.All, RoomPieces.All,
            ParlourPieces.All, TablePieces.All, StoryPieces.All, DoorPieces.All, ComicPieces.All, LightPieces.All, GleamPieces.All, MirrorPieces.All,
                CrossingPieces.All }
            .SelectMany(group => group).ToDictionary();

    /// <summary>Whether it darkens what lies below it.</summary>
    public static bool IsShadow(string what) => LightPieces.All.ContainsKey(what);

    public static bool IsAnimal(string what) => what is "cat" or "dog" or "bird" or "songbird" or "frog" or "crab";

    public static bool Knows(string what) => All.ContainsKey(what);

    public static void Draw(SKCanvas c, SceneLayer layer) => All[layer.What](c, layer);
}
