/*
 * Works out which of an episode's two options is taken when the player leaves it open, once for
 * automatic play and once for skipping. SetMainCard fixes the order of colours that Rank measures
 * against, so it must come before an episode is weighed. A SetEpData overload then takes over the
 * episode's marks and has Weigh compare the options, and TaskMoveAdv later reads the two results.
 * The methods that set the script numbers must run before SetEpData, because their Clear wipes the
 * marks and the reward lists.
 */
namespace Pelso.Scene.Research;

public sealed partial class ResearchProgressUserData
{
    /// <summary>Which option is taken when the player does not choose.</summary>
    public partial class DataAdv
    {
        EpChoiceType _autoChoiceType = EpChoiceType.Choice_1, _skipChoiceType = EpChoiceType.Choice_1;

        /// <summary>The main card's two colours, then the others.</summary>
        List<CAttributeType> _liked = [];

        public List<ChoiceRewardInfo>? ChoiceRewardInfoResearchEp { get; private set; }
        public List<ChoiceRewardInfo>? ChoiceRewardInfoSupportEp { get; private set; }
        public List<ChoiceRewardInfo>? ChoiceRewardInfoAreaEp { get; private set; }
        public List<ChoiceRewardInfo>? ChoiceRewardInfoCharaEp { get; private set; }

        /// <summary>
        /// Distinct keeps the first appearance, so a card of Blue and Green gives Blue, Green, Red,
        /// Yellow.
        /// </summary>
        public void SetMainCard(CardModel card) => _liked =
            [.. new[] { card.AttributeType1, card.AttributeType2, CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow,
                CAttributeType.Green }.Distinct()];

        public void SetEpData(AreaEpModel episode) => ChoiceRewardInfoAreaEp = Weigh(Mark(episode).ChoiceRewardInfo1, episode.ChoiceRewardInfo2);
        public void SetEpData(SupportEpModel episode) => ChoiceRewardInfoSupportEp = Weigh(Mark(episode).ChoiceRewardInfo1, episode.ChoiceRewardInfo2);
        public void SetEpData(CharaEpModel episode) => ChoiceRewardInfoCharaEp = Weigh(Mark(episode).ChoiceRewardInfo1, episode.ChoiceRewardInfo2);

        public void SetEpData(ResearchEpModel episode)
        {
            Mark(episode);
            // No options are weighed here, so both defaults go back to the first one; otherwise
            // the answers for the preceding episode would still stand.
            _skipChoiceType = _autoChoiceType = EpChoiceType.Choice_1;
        }

        TEp Mark<TEp>(TEp episode) where TEp : EpModelBase<TEp>
        {
            (IsFavorite, IsBookmark, IsEpAlready) = (episode.IsFavorite, episode.IsBookmark, episode.IsOpen);
            return episode;
        }

        List<ChoiceRewardInfo> Weigh(ChoiceRewardInfo first, ChoiceRewardInfo second)
        {
            var (one, two) = (Rank(first), Rank(second));
            var choiceTypeEmotion = Better(one.OrderTypeEmotion, two.OrderTypeEmotion);
            var choiceTypeChaoskill = Better(one.OrderTypeChaoskill, two.OrderTypeChaoskill);
            // Colour decides first, skill levels if neither option gives a colour, and the first
            // option if neither gives anything.
            _autoChoiceType = choiceTypeEmotion ?? choiceTypeChaoskill ?? EpChoiceType.Choice_1;
            // The skip setting is read now, not at the moment of skipping. Preferring skills falls
            // back on the automatic answer when neither option has one.
            _skipChoiceType = FuncGetSkipChoiceType() == ResearchAutoSkipData.SettingSkip.ChoiceType.Chaoskill
                ? choiceTypeChaoskill ?? _autoChoiceType : _autoChoiceType;
            return [first, second];

            // Null means that neither option has such a reward, which lets the next criterion
            // decide; a tie goes to the first. With the order Blue, Green, Red, Yellow, an option
            // with Red against one with Green is 3 against 2 and yields Choice_2.
            static EpChoiceType? Better(int one, int two) =>
                one == int.MaxValue && two == int.MaxValue ? null : two < one ? EpChoiceType.Choice_2 : EpChoiceType.Choice_1;
        }

        /// <summary>Colours count by how well they suit the main card, skills by the levels that they give.</summary>
        ChoiceRewardData Rank(ChoiceRewardInfo option) => new(
            option.RewardAttribute.Select(gain => _liked.IndexOf(gain.AttributeType) + 1).DefaultIfEmpty(int.MaxValue).Min(),
            option.RewardChaoskill is [] ? int.MaxValue : -option.RewardChaoskill.Sum(static skill => skill.ChaoskillLv));

        /// <summary>The smaller is liked better; an option without such a reward has the largest number.</summary>
        readonly record struct ChoiceRewardData(int OrderTypeEmotion, int OrderTypeChaoskill);
    }
}
