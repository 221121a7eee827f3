/*
 * Keeps both marks in one immutable value, so they are replaced together.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed record FavAndBookMarkData(bool IsFavorite, bool IsBookMark);
