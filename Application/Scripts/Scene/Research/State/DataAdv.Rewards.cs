/*
 * Takes an episode through playing and reporting, and turns the server's answer into effects on
 * the screen. TaskPlayEpisode sets up the script and the ranking of options, lets TaskMoveAdv play
 * or skip it, reports the reading through TaskPlayChoiceReward, which stages the rewards with
 * TaskPlayResearchReward, and then brings the log up to date. TaskPlayResearchEpisode takes
 * another path: its report goes out through FuncTaskReadEnd while the screen is covered, and the
 * result is returned to the caller without being staged.
 */
using System.Text;
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

public sealed partial class ResearchProgressUserData
{
    /// <summary>An episode from its preparation to its rewards and its lines in the log.</summary>
    public partial class DataAdv
    {
        /// <summary>Plays the one that is given, if any.</summary>
        /// <param name="isAnnounced">a support episode begins with its card's picture</param>
        public async Task TaskPlayEpisode(ResearchProgressUserData run, AreaEpModel? area, CharaEpModel? chara, SupportEpModel? support,
            CancellationToken token, bool isAnnounced = true)
        {
            // Give one episode at a time: support is looked for first here, but area first in
            // TaskPlayChoiceReward. With none, the method returns without a report or a log entry.
            if (support != null)
            {
                var (speaker, card) = ResearchCommon.GetCharaToCardId((CChara)support.CharaId, run.ResearchModel);
                SetSupport(speaker, support.AdvVariationId, support.Num, card);
                SetEpData(support);
                // SetSupport has just filled EpCardId, which picks the picture; it has to be shown
                // before TaskMoveAdv covers the screen.
                if (isAnnounced) await FuncTaskPlayParameter(CreateAreaSupportEpisode(run.Sprites.GetSupportCardSupportEp(EpCardId)));
            }
            else if (area != null)
            {
                SetPlace(run.ResearchModel.AreaModel.Area, area.Num);
                SetEpData(area);
            }
            else if (chara != null)
            {
                var (speaker, card) = ResearchCommon.GetCharaToCardId(chara, run.ResearchModel);
                SetChara(speaker, chara.Num, card);
                SetEpData(chara);
            }
            else return;
            // The setters have stored the category in Param1, so the three branches can share this
            // call.
            var choice = await TaskMoveAdv((CEpCategory)Param1, token, true);
            await TaskPlayChoiceReward(run, choice, area, chara, support, token);
            // An episode that was passed over has no lines yet, and WasSkipped makes the log build
            // them from the script.
            await Log.TaskSetLog(token, WasSkipped);
        }

        /// <summary>One of the three episodes of the main card, which is reported before the screen comes back.</summary>
        public async Task<APIReadResearchEp.Result> TaskPlayResearchEpisode(ResearchProgressUserData run, ResearchEpModel episode, bool isUiControl,
            CancellationToken token, bool isLoopStart = false)
        {
            // Filled by the callback below, which TaskShowScreen awaits before TaskMoveAdv ends,
            // so it is set by the time it is returned.
            APIReadResearchEp.Result result = null!;
            SetResearch((CChara)episode.CharaId, episode.AdvVariationId, episode.Num, run.ResearchModel.MainCardModel);
            SetEpData(episode);
            // This flag and the callback after it must be set later than SetResearch, whose Clear
            // resets them both.
            SetLoopStart(isLoopStart);
            FuncTaskReadEnd = async (choice, isFavorite, isBookmark) =>
                result = await APIReadResearchEp.Request(episode.ResearchEpId, Reported(choice), isFavorite, isBookmark, token);
            await TaskMoveAdv(CEpCategory.ResearchEp, token, isUiControl);
            return result;
        }

        /// <summary>Reports the reading of the episode that is given, and stages what it has brought.</summary>
        public async Task TaskPlayChoiceReward(ResearchProgressUserData run, EpChoiceType choice, AreaEpModel? area, CharaEpModel? chara,
            SupportEpModel? support, CancellationToken token)
        {
            choice = Reported(choice);
            IReadEpResult result = area != null ? await APIReadAreaEp.Request(area.ResearchAreaEpId, choice, IsFavorite, IsBookmark, token)
                : chara != null ? await APIReadCharaEp.Request(chara.CharaEpId, choice, IsFavorite, IsBookmark, token)
                : await APIReadSupportEp.Request(support!.SupportEpId, choice, IsFavorite, IsBookmark, token);
            await TaskPlayResearchReward(run, result, token);
        }

        /// <summary>
        /// The order on screen is skills, then hearts, then the records in the list side by side,
        /// then the text box, the mood and at last the energy value.
        /// </summary>
        public async Task TaskPlayResearchReward(ResearchProgressUserData run, IReadEpResult result, CancellationToken token)
        {
            token.ThrowIfCancellationRequested();
            var (together, text) = (new List<ResearchParameter>(), new StringBuilder());
            // The energy is refreshed first, since the heal record is built from it.
            run.Enegy.SetEnegyFromStatus();
            var heal = result.RewardEnergy > 0 ? CreateEnegyHealHoliday(run.Enegy, (short)result.RewardEnergy) : null;
            if (heal != null) together.Add(heal);
            var (isMoodChanged, moods) = run.Mental.SetMentalFromStatusAndGetEffectData();
            // A rise joins the common effects, while isMoodChanged decides separately about the
            // mood display near the end.
            if (moods.After > moods.Before) together.Add(CreateMentalEffect(moods));
            if (result.RewardChaoskillModelCollection.Count > 0)
            {
                var skills = CreateGetChaoskillRight();
                skills.Effect!.GetSkill!.SetGetResearchChaoskill(result.RewardChaoskillModelCollection, run.Sprites.GetChaoSkillIconFrame);
                await FuncTaskPlayParameter(skills);
            }
            // A missing or empty list does not match, here or for the bonds below, so it brings
            // neither an effect nor a text.
            if (result.RewardAttributeValueList is [_, ..] gains)
            {
                await FuncTaskPlayParameter(CreateHeartEffect(gains.Select(static gain => gain.AttributeType)));
                together.Add(CreateAttributeAmount(gains, run.ResearchModel.AttributeValueSet));
                gains.ForEach(gain => Log.GetWindowTextAttribute(text, gain.AttributeType, gain.Value));
            }
            if (result is APIReadSupportEp.Result { BondResult: [_, ..] bonds })
            {
                together.Add(CreateBondChange(bonds));
                Log.GetWindowTextBondUp(text);
            }
            // ConvertAll starts the records without waiting in between, and WhenAll completes at
            // once when there are none.
            await Task.WhenAll(together.ConvertAll(record => FuncTaskPlayParameter(record)));
            // The texts were added with a line break after each, so the last break is cut here.
            if (text.Length > 0) await FuncTaskPlayParameter(CreateTextBox(text.ToString().TrimEnd(), false));
            if (isMoodChanged) await FuncTaskPlayParameter(CreateMentalUi(moods));
            if (heal != null) SetParamValue(heal);
        }

        /// <summary>The rings of these cards, running from one bond to the other.</summary>
        public ResearchParameter CreateBondChange(List<(ResearchSupportCardModel Card, int Before, int After)> bonds)
        {
            // A card must be found for each bond, as the result is used without a test. ConvertAll
            // keeps the order, so Zip pairs each card with its own bond.
            var cards = bonds.ConvertAll(bond => FuncGetAreaSupportCard(bond.Card.CardId)!);
            foreach (var (card, bond) in cards.Zip(bonds)) card.SetSupporEpBondEffectValue(bond.After, bond.Before);
            return CreateChrBondExp(cards);
        }

        /// <summary>The run waits for the report also of an episode that has no choice.</summary>
        static EpChoiceType Reported(EpChoiceType choice) => choice == EpChoiceType.None ? EpChoiceType.Choice_1 : choice;
    }
}
