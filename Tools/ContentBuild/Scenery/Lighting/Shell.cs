namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>The five faces of a room.</summary>
/// <param name="Half">how far the side walls stand from the middle</param>
/// <param name="Light">none where light comes from all sides alike</param>
readonly record struct Shell(float Half, float Height, float Depth, Opening? Light);
