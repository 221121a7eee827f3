/*
 * Names in its constructor the assets that the run's end needs, each by type and path, and hands
 * them out once the base set has loaded them. A getter has to ask with the same type and path that
 * were added there, which is why both sides read the same properties of the effect and the battle.
 * What the staging and the transformation need goes through Need, which throws when it is absent,
 * while the log icons may come back as null.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Animation;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Everything that the transformation, the fight and the log show, loaded in one pass.</summary>
public sealed class ResearchBattleResourceHandler : ResourceSet
{
    const string RestLogoPath = "Application/Resource/Symbols/Logo/Rest/LogoRest01_0001.png";

    readonly ResearchBattleQuarvelEffect _effect;
    readonly ResearchBattleModel _battle;
    readonly List<CardModel> _cards;
    readonly string _areaLogoPath;

    /// <summary>
    /// The main card must have a battle model: the background, the enemy rigs and the film pictures
    /// all get their paths from it.
    /// </summary>
    public ResearchBattleResourceHandler(ResearchBattleScene.SceneArgs args, ResearchBattleQuarvelEffect effect)
    {
        (_effect, _battle, _areaLogoPath) = (effect, args.MainCard.ResearchBattleModel!, args.AreaModel.GetLogoArea01Path());
        // The main card goes first because GetStagingData takes the attribute from index 0.
        _cards = [args.MainCard, .. args.SupportCards];
        Add<Rig>([effect.OutcryRigPath, effect.CharaModel.GetSpineSd02Path(), BattleAttackBgEffect.BACKGROUND_EFFECT_PATH, .. _battle.GetEnemySDPathList()]);
        Add<Template>([_battle.GetBgPrefabPath(), effect.ParticlePath, effect.ChangePath, ModelPath]);
        Add<Timeline>([effect.TimelineStartPath, effect.TimelineEndPath]);
        Add<Clip>([effect.AnimationForwardPath, effect.AnimationBackwardPath]);
        Add<TextAsset>(effect.LensFlarePath);
        Add<Sprite>([effect.TorixLogoTexturePath, effect.EyeTexturePath, effect.ShadowTexturePath, effect.SuitTexturePath, effect.WorldTexturePath]);
        Add<Sprite>([effect.OpenWorldTexturePath, effect.NameTexturePath, effect.TeamLogoPath]);
        Add<Sprite>([EnemyPath("Waiting"), EnemyPath("Struck")]);
        Add<Sprite>([effect.BacklitTexturePath, effect.NamedTexturePath, RestLogoPath, _areaLogoPath]);
        // Two pictures per card for the log: a main card with five supports gives twelve paths,
        // the debug route with no supports gives two.
        Add<Sprite>(_cards.SelectMany(static card => new[] { card.GetCard01Path(), card.CharaModel.GetIconChrPath() }));
    }

    /// <param name="moment">of the film</param>
    string EnemyPath(string moment) => PelsoPathGetter.GetFilmEnemyTexturePath(_battle.Enemy.CharaId, moment);

    /// <summary>
    /// The effect's path carries no extension. Adding and creating both use this property, so the
    /// two paths cannot drift apart.
    /// </summary>
    string ModelPath => _effect.Live2DObjectPath + ".prefab";

    public BattleBackground GetBackgroundObject(Transform parent) => Create<BattleBackground>(_battle.GetBgPrefabPath(), parent);
    public SceneObject GetQuarvelEffectPartcleObject(Transform parent) => Create(_effect.ParticlePath, parent);
    public SceneObject GetQuarvelEffectChangeObject(Transform parent) => Create(_effect.ChangePath, parent);
    public SceneObject GetQuarvelEffectLive2DObject(Transform parent) => Create(ModelPath, parent);

    /// <summary>
    /// The enemy rigs keep the order of the path list. The presenter gives the first one to the
    /// main view, so the list must not be empty.
    /// </summary>
    public ResearchBattleTorixSpineData GetStagingData() => new(Need<Rig>(_effect.CharaModel.GetSpineSd02Path()),
        Need<Rig>(BattleAttackBgEffect.BACKGROUND_EFFECT_PATH), _battle.GetEnemySDPathList().ConvertAll(Need<Rig>),
        PelsoBattleAttackStagingUitlity.GetAttackStagingData(_effect.CharaModel.Chara), _cards[0].AttributeType1);

    /// <summary>
    /// The arguments go by position, and ten of them are sprites, so two swapped ones would still
    /// compile; keep them in the order of the record. The three Get methods are passed uncalled,
    /// and their objects are created when a view supplies a parent.
    /// </summary>
    public ResearchBattleQuarvelEffectData GetEffectData() => new(_effect, GetQuarvelEffectPartcleObject, GetQuarvelEffectLive2DObject,
        GetQuarvelEffectChangeObject, Need<Timeline>(_effect.TimelineStartPath), Need<Timeline>(_effect.TimelineEndPath),
        Need<Clip>(_effect.AnimationForwardPath), Need<Clip>(_effect.AnimationBackwardPath), Need<TextAsset>(_effect.LensFlarePath),
        Need<Sprite>(_effect.TorixLogoTexturePath), Need<Sprite>(_effect.EyeTexturePath), Need<Sprite>(_effect.ShadowTexturePath),
        Need<Sprite>(_effect.SuitTexturePath), Need<Sprite>(_effect.WorldTexturePath), Need<Sprite>(_effect.OpenWorldTexturePath),
        Need<Sprite>(_effect.NameTexturePath), Need<Sprite>(_effect.TeamLogoPath), Need<Sprite>(_effect.BacklitTexturePath),
        Need<Sprite>(_effect.NamedTexturePath), Need<Rig>(_effect.OutcryRigPath));

    /// <summary>At the end of the film waits whom the fight is against.</summary>
    public Dictionary<string, Sprite> GetFilmCast() => new()
    {
        ["waiting"] = Need<Sprite>(EnemyPath("Waiting")), ["struck"] = Need<Sprite>(EnemyPath("Struck")),
    };

    public Sprite? GetLogRestIcon() => Get<Sprite>(RestLogoPath);
    public Sprite? GetLogAreaIcon() => Get<Sprite>(_areaLogoPath);
    public Sprite? GetLogCardIcon(long cardId) => FindCard(cardId) is { } card ? Get<Sprite>(card.GetCard01Path()) : null;
    public Sprite? GetLogChrIcon(long cardId) => FindCard(cardId) is { } card ? Get<Sprite>(card.CharaModel.GetIconChrPath()) : null;

    /// <summary>
    /// Finds only the run's own cards. For another id it gives null, which the two icon getters
    /// pass on to the log.
    /// </summary>
    CardModel? FindCard(long cardId) => _cards.Find(card => card.CardId == cardId);

    /// <summary>
    /// Stops with the path in the message, so a missing asset shows up during Initalize and not
    /// later in a view.
    /// </summary>
    T Need<T>(string path) where T : class => Get<T>(path) ?? throw new FileNotFoundException($"{path} is missing");
}
