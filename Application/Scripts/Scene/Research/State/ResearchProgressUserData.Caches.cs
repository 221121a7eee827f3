/*
 * Keeps the sprites, figures and character display records that the screen uses, so that they can
 * be looked up by card, skill, place or colour. ResearchResourceHandler registers each file
 * together with a callback from a Create method here; when the file has come, the callback puts it
 * into a dictionary, and the Get methods read it from there. Create and Get only meet if they use
 * the same kind and the same key. The display records are instead built from the run by
 * Initialize, which has to come before GetParameter and GetLoadTask.
 */
using Pelso.Engine.Rigs;

namespace Pelso.Scene.Research;

/// <summary>What was loaded before the first turn, by kind and key. Each Create gives what stores the asset once it has come.</summary>
public sealed partial class ResearchProgressUserData
{
    public sealed class DataSprite
    {
        /// <summary>
        /// The kind is part of the key because ids of different kinds may be equal: card 5 and
        /// skill 5 must not share a sprite.
        /// </summary>
        readonly Dictionary<(Kind Kind, long Key), Sprite> _sprites = [];

        enum Kind
        {
            Place, Card01, ChrIcon, MainArea, RequestSection, PlaceIcon, RestEpIcon, AreaEpIcon, Area02Logo, Area03Logo, ChaostoneIcon, MainSdIcon,
            SupportSdIcon, SupportEp, PartSkillIcon, PartSkillFrame, ChaoskillIcon, ChaoskillFrame,
        }

        public Sprite? AreaSprite => Get(Kind.MainArea);

        public Action<Sprite> CreatePlace(CResearchPlace place) => Create(Kind.Place, (long)place);
        public Action<Sprite> CreateCard01(long cardId) => Create(Kind.Card01, cardId);
        public Action<Sprite> CreateChrIcon(long cardId) => Create(Kind.ChrIcon, cardId);
        public Action<Sprite> CreateMainArea() => Create(Kind.MainArea);
        public Action<Sprite> CreateRequestSection(ResearchRequestRewardType type) => Create(Kind.RequestSection, (long)type);
        public Action<Sprite> CreatePlaceIcon(CAttributeType type) => Create(Kind.PlaceIcon, (long)type);
        public Action<Sprite> CreateRestEpIcon() => Create(Kind.RestEpIcon);
        public Action<Sprite> CreateAreaEpIcon() => Create(Kind.AreaEpIcon);
        /// <summary>
        /// This one is stored under Area02Logo, so it is read back with GetArea02Logo.
        /// </summary>
        public Action<Sprite> CreateAreaResearchBtn() => Create(Kind.Area02Logo);
        public Action<Sprite> CreateAreaLogo3(CResearchArea area) => Create(Kind.Area03Logo, (long)area);
        public Action<Sprite> CreateChaostoneIcon() => Create(Kind.ChaostoneIcon);
        public Action<Sprite> CreateMainSdIcon() => Create(Kind.MainSdIcon);
        public Action<Sprite> CreateSupportSdIcon(long cardId) => Create(Kind.SupportSdIcon, cardId);
        public Action<Sprite> CreateSupportEp(long cardId) => Create(Kind.SupportEp, cardId);
        public Action<Sprite> CreatePartSkillIcon(long skillId) => Create(Kind.PartSkillIcon, skillId);
        public Action<Sprite> CreatePartSkillFrame(long skillId) => Create(Kind.PartSkillFrame, skillId);
        public Action<Sprite> CreateChaoskillIcon(long skillId) => Create(Kind.ChaoskillIcon, skillId);
        public Action<Sprite> CreateChaoskillFrame(long skillId) => Create(Kind.ChaoskillFrame, skillId);

        public Sprite? GetPlace(CResearchPlace place) => Get(Kind.Place, (long)place);
        public Sprite? GetCard01(long cardId) => Get(Kind.Card01, cardId);
        public Sprite? GetChrIcon(long cardId) => Get(Kind.ChrIcon, cardId);
        public Sprite? GetRequestSection(ResearchRequestRewardType type) => Get(Kind.RequestSection, (long)type);
        public Sprite? GetPlaceIcon(CAttributeType type) => Get(Kind.PlaceIcon, (long)type);
        public Sprite? GetRestEpIcon() => Get(Kind.RestEpIcon);
        public Sprite? GetAreaEpIcon() => Get(Kind.AreaEpIcon);
        public Sprite? GetArea02Logo() => Get(Kind.Area02Logo);
        public Sprite? GetArea03Logo(CResearchArea area) => Get(Kind.Area03Logo, (long)area);
        public Sprite? GetChaostoneIcon() => Get(Kind.ChaostoneIcon);
        public Sprite? GetMainCardSdIcon() => Get(Kind.MainSdIcon);
        public Sprite? GetSupportCardSdIcon(long cardId) => Get(Kind.SupportSdIcon, cardId);
        public Sprite? GetSupportCardSupportEp(long cardId) => Get(Kind.SupportEp, cardId);
        /// <summary>
        /// Icon and frame are two separate files, so either can be null while the other is there.
        /// </summary>
        public (Sprite? Icon, Sprite? Frame) GetPartSkillIconFrame(long skillId) => (Get(Kind.PartSkillIcon, skillId), Get(Kind.PartSkillFrame, skillId));
        public (Sprite? Icon, Sprite? Frame) GetChaoSkillIconFrame(long skillId) => (Get(Kind.ChaoskillIcon, skillId), Get(Kind.ChaoskillFrame, skillId));

        /// <summary>
        /// The key is fixed now, but the sprite is stored only when the callback runs. TryAdd keeps
        /// the first sprite for a key and ignores later ones, so registering the same key twice
        /// does not throw. Kinds that exist once per run use key 0.
        /// </summary>
        Action<Sprite> Create(Kind kind, long key = 0) => sprite => _sprites.TryAdd((kind, key), sprite);
        /// <summary>
        /// Gives null for a sprite that has not been stored, so callers must be ready for a missing
        /// picture.
        /// </summary>
        Sprite? Get(Kind kind, long key = 0) => _sprites.GetValueOrDefault((kind, key));
    }

    public sealed class DataSkeletonDataAsset
    {
        readonly Dictionary<long, Rig> _cardSkeletonDataAssets = [];

        public Action<Rig> CreateSkeletonDataAsset(long cardId) => figure => _cardSkeletonDataAssets.TryAdd(cardId, figure);
        /// <summary>
        /// Unlike the sprites, a missing figure throws KeyNotFoundException, so the card must have
        /// been registered and loaded before.
        /// </summary>
        public Rig GetSkeletonDataAsset(long cardId) => _cardSkeletonDataAssets[cardId];
    }

    /// <summary>One display record for each card of the deck, the main card's first.</summary>
    public class DataLive2D
    {
        public List<ResearchLive2dParameter> Live2DParameters { get; } = [];

        /// <summary>Shows a balloon, the main character's or a supporter's.</summary>
        public Action<(string Name, string Text), bool>? ActionPlaySerif { get; set; }

        public void Initialize(ResearchModel run)
        {
            // The main flag goes by character id, not by card. Each call appends to the list, so a
            // second call for the same run would double the records.
            foreach (var card in ResearchCommon.Cards(run)) Add(card, card.CharaModel.CharaId == run.MainCardModel.CharaModel.CharaId);
        }

        public void Add(CardModel card, bool isMain)
        {
            var parameter = new ResearchLive2dParameter(card, isMain);
            // The record gets the method below and not the current handler, so ActionPlaySerif may
            // be set or replaced after the cards were added. While it is null, a balloon request
            // does nothing.
            parameter.SetSerifAction(ActioPlaySerif);
            Live2DParameters.Add(parameter);
        }

        /// <summary>
        /// Takes the first record of that character and throws if the deck has none.
        /// </summary>
        public ResearchLive2dParameter GetParameter(CChara chara) => Live2DParameters.First(parameter => parameter.CharaType == chara);

        /// <summary>
        /// The query is lazy: loading starts when the result is enumerated, and enumerating it
        /// again would start the loads again. TaskLoadLive2D goes through it once.
        /// </summary>
        public IEnumerable<Task> GetLoadTask(CancellationToken token) => Live2DParameters.Select(parameter => ResearchCommon.TaskLoadLive2D(parameter, token));

        void ActioPlaySerif(string name, string text, bool isMain) => ActionPlaySerif?.Invoke((name, text), isMain);
    }
}
