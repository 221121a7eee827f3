/*
 * Runs the default scene steps with no models or presenters of its own.
 */
namespace Pelso.Scene.Boot;

sealed class EmptySceneFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot);
