/*
 * Shows the story viewer, reached by StoryViewerScene.ToNextScene with no further steps.
 */
using Pelso.Scene.Adv;

namespace Pelso.Playtest.Samples;

sealed class StoryViewerSample() : SceneSample<StoryViewerScene>(StoryViewerScene.ToNextScene);
