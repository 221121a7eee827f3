namespace Pelso.ContentBuild.Atlases;

/// <summary>A small picture on an atlas.</summary>
/// <param name="Inputs">what it depends on beside the painters</param>
/// <param name="Like">the picture that this one looks the same as, so that it is painted only once</param>
sealed record AtlasSprite(string Name, int Width, int Height, Action<SKCanvas> Paint, string Inputs = "", string? Like = null);
