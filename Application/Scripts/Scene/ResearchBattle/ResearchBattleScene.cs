/*
 * Opens the scene and gathers everything it starts from in SceneArgs. One route reads the current
 * run and the player's saved auto and skip settings; the other, for developers, needs only a stone
 * and leaves the supports empty and the modes at 0. The arguments do not change after
 * construction, and the facilitator hands the same object to the progress model and the presenter,
 * which tell the routes apart by IsDebug or the stone itself.
 */
using System.ComponentModel;
using Pelso.Scene.Research;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The end of a run: the hero transforms, wins the last fight, and the closing episode is told.</summary>
public sealed class ResearchBattleScene : SceneBase<ResearchBattleScene>
{
    public override SceneType SceneType => SceneType.ResearchBattle;

    /// <summary>
    /// Without fitting arguments the scene counts as resumed and not looping; that constructor
    /// throws when there is no run.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new ResearchBattleFacilitator(sceneArgs as SceneArgs ?? new(true, false), sceneRoot);

    public static void ToNextScene(bool isResume, bool isLoop) => MoveTo(new(isResume, isLoop));

    /// <summary>For developers: the staging of a stone's card, without a run and without the server.</summary>
    public static void ToNextScene(ChaostoneModel chaostone) => MoveTo(new(chaostone));

    /// <summary>
    /// The arguments are built before this is called, so a missing run throws at the caller, while
    /// the move itself is not awaited.
    /// </summary>
    static void MoveTo(SceneArgs args) => SceneManager.MoveTo(SceneType.ResearchBattle, args).Forget("end of the run");

    public sealed class SceneArgs : SceneArgsBase
    {
        public SceneArgs(bool isResume, bool isLoop)
        {
            var run = DomainModelManager.GetResearchModel() ?? throw new InvalidOperationException("there is no run to end");
            var supports = run.GetResearchSupportCardModelCollection();
            (EdEpType, MainCard, AreaModel, IsResume, IsLoop) = (run.GetResearchEdEpType(), run.MainCardModel, run.AreaModel, isResume, isLoop);
            SupportCards = [.. supports.Select(static support => support.CardModel)];
            // The ending decides which of the card's two ending models gives the variation; any
            // other ending throws.
            AdvVariation = (int)(EdEpType switch
            {
                CResearchEdEpType.EdEp1 => MainCard.ResearchEdModel1!,
                CResearchEdEpType.EdEp2 => MainCard.ResearchEdModel2!,
                _ => throw new InvalidEnumArgumentException("researchModel.GetResearchEdEpType()", (int)EdEpType, typeof(CResearchEdEpType)),
            }).ResearchEpModel!.AdvVariationId;
            AutoSkipType = ModesOf(new ResearchAutoSkipData(MainCard, supports).Skip);
        }

        public SceneArgs(ChaostoneModel chaostone)
        {
            (CreateChaostoneModel, MainCard, AreaModel) = (chaostone, chaostone.CardModel, DomainModelManager.GetAreaModel(CResearchArea.Education_Area)!);
            // The stone's attribute stands in for the run here: its emotion row names the ending.
            // AdvVariation stays 0.
            EdEpType = (CResearchEdEpType)ServerDataManager.GetDQuarvelEmotion(chaostone.CardId, (long)chaostone.AttributeType)!.EdEpType;
        }

        public ChaostoneModel? CreateChaostoneModel { get; }
        public CardModel MainCard { get; }
        public List<CardModel> SupportCards { get; } = [];
        public AreaModel AreaModel { get; }
        public bool IsDebug => CreateChaostoneModel != null;
        public AutoSkipType AutoSkipType { get; }
        public CResearchEdEpType EdEpType { get; }
        public int AdvVariation { get; }
        public bool IsResume { get; }
        public bool IsLoop { get; }

        static AutoSkipType ModesOf(ResearchAutoSkipData.SettingSkip skip)
        {
            // Any saved value but 0 turns auto on, while skip below needs exactly 1.
            var modes = LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchActiveAuto, 0) != 0 ? AutoSkipType.Auto : 0;
            // Leaves at most Auto, so TaskResearchAdv plays the closing episode whether it has
            // been read or not.
            if (LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchActiveSkip, 0) != 1 || !skip.IsEpTypeResearch) return modes;
            // Auto and skip on for read episodes only gives 1 + 2 + 4 = 7. With neither reading
            // type chosen Skip stands alone, and no episode is passed over.
            return modes | AutoSkipType.Skip | (skip.IsReadTypeAlready ? AutoSkipType.Already : 0) | (skip.IsReadTypeUnread ? AutoSkipType.Unready : 0);
        }
    }
}
