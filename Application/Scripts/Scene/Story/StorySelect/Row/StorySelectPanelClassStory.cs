/*
 * Shows a class story exactly as StoryRowPanel does.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectPanelClassStory : StoryRowPanel;
