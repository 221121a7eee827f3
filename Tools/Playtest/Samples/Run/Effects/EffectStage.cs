/*
 * Sets up what effects are played on: a backdrop with a district, a back layer and a front layer,
 * and the pictures and models they use. Open must be awaited before Play, and before building a
 * record that loads through the stage. Files go into one ResourceSet and both layers under one
 * root, whose token bounds the life of the stage.
 */
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.Scene.Research;

namespace Pelso.Playtest.Samples;

/// <summary>The two layers of effects over a district, without a run.</summary>
public sealed class EffectStage
{
    public const string Parts = "Application/Resource/UI/Scene/Research/Prefab/PrefabParts/";
    const string CardIcon = Specimens.Prefabs + "Icon/Icon_Card01.prefab";

    readonly ResourceSet _files = new();
    readonly SceneObject _root = new("EffectStage");

    public ResearchEffectView Front { get; private set; } = null!;
    public ResearchCharaEffectBackView Back { get; private set; } = null!;

    /// <summary>The main card, then four supports.</summary>
    public List<CardModel> Cards { get; } = [.. Enumerable.Range(0, 5).Select(static i => Specimens.Card(CCardRarity.SR, i * 3))];
    public CancellationToken Token => _root.Token;

    public async Task Open()
    {
        Token.Register(_files.Dispose);
        var scene = SceneManager.CurrentSceneType;
        // Looks in each Update frame whether the scene type is still the one of the opening; once
        // it differs the root is destroyed, and its token takes the loaded files along.
        Frames.Each(FramePhase.Update, () =>
        {
            if (SceneManager.CurrentSceneType != scene) _root.Destroy();
        }, Token);
        var district = await Load<Sprite>(DomainModelManager.GetAreaModel(CResearchArea.Education_Area)!.GetResearchAreaBgPath());
        var ground = Backdrop.Create();
        ground.GetComponent<Canvas>()!.Camera = CameraManager.GetCamera((Layer)(ground.Layer = (int)Layer._10_Back));
        ground.GetComponent<OskorImage>()!.Sprite = district;
        // Front is still null during these two calls, so both layers become children of the root;
        // what is placed later goes under Front.
        Back = await Place<ResearchCharaEffectBackView>(Parts + "Research_CharaEffectBack.prefab");
        Front = await Place<ResearchEffectView>(Parts + "Research_Effect.prefab");
        // Loaded ahead, because the callback set below creates icons from this path at once and
        // cannot await a load.
        await Load<Template>(CardIcon);
        await Live2dController.LoadModel(PelsoPathGetter.GetCostumeLive2DLoadPath(1001, 1), Token);
        await Live2dController.LoadModel(Cards[1].GetLive2DLoadPath(), Token);
        Front.InitializeRenderSpine(await Load<Rig>(Cards[0].GetSD01Path()));
        Front.SetCardIcon(parent => _files.Create<CardIcon01View>(CardIcon, parent));
        Front.SetDropItemTransform(Counter(80), Counter(160));
        Front.SetClassEventDropItemTransform(Counter(80), Counter(160), Counter(300));
        Front.SetTargetCheckBackground(district);
        Front.SetTargetCheckCharaData(await Load<Sprite>(Cards[0].GetSDIcon01Path()), Cards[0].CharaModel.CharaName);
        Front.SetTargetCheckVaroType(true);
        (Front.FuncTaskBonusZoneBack, Front.FuncTaskNextWait) = (Back.TaskDisplayBonusZone, () => Frames.Delay(3, Token));
        Back.SetAnyEffectTrigger(Front.TaskPlayEffectParameter);
        Back.SetPartBandColor(CResearchArea.Education_Area);
        Back.SetParameterValue(ResearchParameter.CreatePartCharaBackEffect(12));
        await Back.TaskUIController(ResearchDefinition.UIDisplayType.Normal, ResearchDefinition.PlayKey.In);
    }

    public async Task<T> Load<T>(string path) where T : class => (await _files.Load<T>(path, Token))!;

    public async Task<T> Place<T>(string path) where T : Component
    {
        await Load<Template>(path);
        return _files.Create<T>(path, Front?.Transform ?? _root.Transform);
    }

    /// <summary>
    /// Gives the same effect to both layers and is done when both are; record.Effect must be set.
    /// </summary>
    public Task Play(ResearchParameter record) => Task.WhenAll(Front.TaskPlayEffectParameter(record.Effect!), Back.TaskPlayEffect(record.Effect!));

    /// <summary>
    /// Makes an empty target for dropped items at height 320 under Front, so Front must have been
    /// placed.
    /// </summary>
    Transform Counter(float x)
    {
        var counter = new SceneObject("Counter", Front.Transform).Transform;
        counter.LocalPosition = new(x, 320, 0);
        return counter;
    }
}
