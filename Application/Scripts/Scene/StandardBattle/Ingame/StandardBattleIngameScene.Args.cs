/*
 * Defines what a caller hands to the battle scene, with one class for each kind of battle. All
 * share the deck, the link skills and the stones. Battles of the list can be built from an earlier
 * one to be fought again, and their Fight method asks the server for the result and stores it.
 * That has to finish before the scene opens, as the scene only stages a result. Story battles also
 * carry where to go after a win.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Story.StoryAdv;
using Pelso.SystemManager.HttpRequest.StandardBattle;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameScene
{
    public abstract class SceneArgs : SceneArgsBase
    {
        /// <summary>
        /// Here it serves as a label, for example in the facilitator's error text; the model is
        /// chosen by the class of the arguments.
        /// </summary>
        public enum ArgType { StandardBattle, StoryBattle, StandardBattleMulti, ClassEvent }

        public abstract ArgType Type { get; }
        public BattleDeckModel BattleDeckModel { get; set; } = null!;
        public BattleLinkSkillModelCollection BattleLinkSkillModels { get; set; } = [];

        /// <summary>All four slots, the blank ones too.</summary>
        public List<BattleDeckChaostone> BattleDeckChaostone { get; set; } = [];

        /// <summary>0 or 1: where the figures of the result are filmed. A replay takes the other place, as the old scene still stands while it loads.</summary>
        public int RenderSpineNumPlus { get; set; }
    }

    /// <summary>A battle of the list, which can be fought again.</summary>
    public abstract class SceneArgsListedBattle : SceneArgs
    {
        protected SceneArgsListedBattle(SceneArgsListedBattle? source)
        {
            // Without a source this is a first fight, and the caller fills in the properties.
            if (source == null) return;
            (StandardBattleModel, BattleDeckModel) = (source.StandardBattleModel, source.BattleDeckModel);
            (BattleDeckChaostone, BattleLinkSkillModels) = (source.BattleDeckChaostone, source.BattleLinkSkillModels);
            // Swaps the place on each replay: 0 becomes 1, then 0 again. The result is not taken
            // over, so Fight must run anew.
            RenderSpineNumPlus = source.RenderSpineNumPlus == 0 ? 1 : 0;
        }

        public StandardBattleModel StandardBattleModel { get; set; } = null!;

        /// <summary>
        /// Columns count from 1, so No(1) reads index 0 and No(4) index 3. Fight asks for all four,
        /// and a list with fewer entries throws; this is why blank slots must stay in it.
        /// </summary>
        protected long No(int col) => BattleDeckChaostone[col - 1].ChaostoneNo;
    }

    /// <param name="source">the battle that is fought again</param>
    public sealed class SceneArgsStandardBattle(SceneArgsListedBattle? source = null) : SceneArgsListedBattle(source)
    {
        public override ArgType Type => ArgType.StandardBattle;
        /// <summary>
        /// Null until Fight has completed.
        /// </summary>
        public APIStandardBattleStartSingle.Result StandardBattleResult { get; set; } = null!;

        /// <summary>Fills in the result.</summary>
        public async Task Fight(string deckName, CancellationToken token) => StandardBattleResult = await APIStandardBattleStartSingle.Request(
            StandardBattleModel, BattleDeckModel.DeckNo, deckName, No(1), No(2), No(3), No(4), BattleLinkSkillModels, token);
    }

    /// <param name="source">the battle that is fought again</param>
    public sealed class SceneArgsStandardBattleMulti(SceneArgsListedBattle? source = null) : SceneArgsListedBattle(source)
    {
        public override ArgType Type => ArgType.StandardBattleMulti;
        /// <summary>
        /// Null until Fight has completed; it holds the result of the whole series asked for by
        /// count.
        /// </summary>
        public APIStandardBattleStartMulti.Result StandardBattleMultiResult { get; set; } = null!;

        /// <summary>Fills in the result.</summary>
        public async Task Fight(int count, string deckName, CancellationToken token) => StandardBattleMultiResult = await APIStandardBattleStartMulti.Request(
            StandardBattleModel, count, BattleDeckModel.DeckNo, deckName, No(1), No(2), No(3), No(4), BattleLinkSkillModels, token);
    }

    public sealed class SceneArgsClassEvent : SceneArgs
    {
        public override ArgType Type => ArgType.ClassEvent;
        /// <summary>
        /// This and the two below are required, so a class event cannot be built without its
        /// result.
        /// </summary>
        public required ClassEventModel ClassEventModel { get; init; }
        public required EventBattleModel EventBattleModel { get; init; }
        public required EventBattleResult EventBattleResult { get; init; }
        public int BattleLevel { get; init; }

        /// <summary>Before this battle.</summary>
        public int CurrentTotalDamage { get; init; }

        /// <summary>Before this battle.</summary>
        public bool IsCurrentBonusOccurred { get; init; }
    }

    public sealed class SceneArgsStoryBattle : SceneArgs, IStoryBattleArgs
    {
        public enum NextSceneType { StorySelect, Adv }

        public override ArgType Type => ArgType.StoryBattle;
        public StoryMainBattleModel StoryMainBattleModel { get; set; } = null!;
        public APIStoryBattleStart.Result StoryBattleResult { get; set; } = null!;

        /// <summary>For the scene that follows a win.</summary>
        public ISceneArgs? NextSceneArgs { get; private set; }

        /// <summary>
        /// StorySelect unless set otherwise, being the first member of the enum.
        /// </summary>
        public NextSceneType Next { get; private set; }
        /// <summary>
        /// Copied into the story scene's arguments when a win leads there.
        /// </summary>
        public int AdvResumeCommandIndex { get; set; }

        /// <summary>
        /// This and the next method set arguments and target together, so that the two match.
        /// </summary>
        public void SetNextStorySelect(ISceneArgs? args) => (NextSceneArgs, Next) = (args, NextSceneType.StorySelect);
        public void SetNextStoryAdv(ISceneArgs? args) => (NextSceneArgs, Next) = (args, NextSceneType.Adv);
        /// <summary>
        /// Replaces the arguments but keeps Next: after SetNextStoryAdv the target is still Adv,
        /// and arguments of another type then lead to the story selection.
        /// </summary>
        public void Set(ISceneArgs? args) => NextSceneArgs = args;
    }
}
