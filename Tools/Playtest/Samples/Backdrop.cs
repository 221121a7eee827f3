namespace Pelso.Playtest.Samples;

/// <summary>What a sample without a scene stands on. It goes when a scene comes.</summary>
public static class Backdrop
{
    static readonly string _counter = PelsoPathGetter.GetExchangeSampleBg02Path(1);

    /// <summary>With the counter in place of paper, as dialogs open over a screen.</summary>
    public static async Task<SceneObject> CreateRoom()
    {
        var ground = Create();
        ground.GetComponent<OskorImage>()!.Sprite = (await ResourceManager.LoadAll<Sprite>([_counter], ground.Token, ground.Token))[0];
        return ground;
    }

    public static SceneObject Create()
    {
        var ground = new SceneObject("Backdrop") { Layer = (int)Layer._60_Main };
        ground.Add<Canvas>().Camera = CameraManager.GetCamera(Layer._60_Main);
        ground.Add<OskorGraphicRaycaster>();
        var paper = ground.Add<OskorImage>();
        paper.RaycastTarget = false;
        paper.Sprite = Engine.Drawing.Look.FindSprite("ground");
        var scene = SceneManager.CurrentSceneType;
        Frames.Each(FramePhase.Update, () =>
        {
            if (SceneManager.CurrentSceneType != scene) ground.Destroy();
        }, ground.Token);
        return ground;
    }
}
