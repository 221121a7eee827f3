/*
 * A scene for tests that records the steps SceneManager takes it through. CreateFacilitator hands
 * out a facilitator that writes into the lists of its scene, so the record stays readable after
 * the facilitator is gone and grows over repeated visits. FailsAt picks the step that throws.
 */
using Pelso.Engine.Interface;
using Pelso.Scene;

namespace Pelso.Application.Tests.Shell;

/// <summary>A coloured screen that writes down its steps, and may fail in one of them.</summary>
sealed class TestScene(SceneType type) : IScene
{
    public SceneType SceneType => type;
    public List<string> Steps { get; } = [];
    /// <summary>
    /// The frame in which the latest FadeIn began, for measuring how long a move took to show the
    /// scene.
    /// </summary>
    public long FirstSeen { get; private set; }
    public string FailsAt { get; set; } = "";

    public ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot)
    {
        // Thrown before there is a facilitator, so this failure leaves no entry in Steps.
        if (FailsAt == "Create") throw new InvalidDataException("Create fails");
        return new Facilitator(this, sceneRoot);
    }

    sealed class Facilitator(TestScene scene, SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot)
    {
        public override Task Download(CancellationToken token) => Step(nameof(Download), base.Download(token));
        public override Task Load(CancellationToken token) => Step(nameof(Load), base.Load(token));

        public override Task Init(CancellationToken token)
        {
            // Hangs below the scene root, so it goes when the root is destroyed.
            var screen = new SceneObject("Screen", SceneRoot.Transform);
            screen.Add<Canvas>().Camera = CameraManager.GetCamera(Layer._60_Main);
            return Step(nameof(Init), base.Init(token));
        }

        public override Task FadeIn(CancellationToken token)
        {
            scene.FirstSeen = Clock.Frame;
            return Step(nameof(FadeIn), base.FadeIn(token));
        }

        public override Task Start(CancellationToken token) => Step(nameof(Start), base.Start(token));
        public override Task BeforeSceneChange(CancellationToken token) => Step(nameof(BeforeSceneChange), base.BeforeSceneChange(token));
        public override Task End(CancellationToken token) => Step(nameof(End), base.End(token));
        public override Task FadeOut(CancellationToken token) => Step(nameof(FadeOut), base.FadeOut(token));
        public override Task Unload(CancellationToken token) => Step(nameof(Unload), base.Unload(token));

        async Task Step(string name, Task work)
        {
            // The name is added before the work is awaited, so a step that fails is in the list
            // too.
            scene.Steps.Add(name);
            await work;
            if (scene.FailsAt == name) throw new InvalidDataException($"{name} fails");
        }
    }
}
