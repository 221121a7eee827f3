namespace Pelso.ContentBuild.StoryArt;

/// <summary>Those whose face shows many years: a woman, or a man by what he grows on it.</summary>
enum Elder { None, Woman, Curls, Beard, Walrus }
