/*
 * Carries one episode at a time from its set-up to the return of the normal screen. A setter such
 * as SetChara clears the last episode's state and stores the script numbers and the card;
 * TaskMoveAdv then hides the screen, plays or skips the script, and shows the screen again.
 * Screen, player and settings are reached through delegates, which must be filled in before the
 * first episode. TaskShowScreen undoes what TaskHideScreen did, as far as the one-time switches
 * and the tutorial allow.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

public sealed partial class ResearchProgressUserData
{
    /// <summary>Plays the episodes of a run, or passes over them: it is told which one, hides the screen, and answers with the option taken.</summary>
    public partial class DataAdv : IResearchModelUIController, IResearchModelAdv, IResearchModelEffectController, IResearchModelParamValue
    {
        /// <summary>
        /// The first three and _isForceSkipDisable return to their defaults at the end of
        /// TaskShowScreen; _isLoopStart is reset by Clear instead.
        /// </summary>
        bool isUseFadeIn = true, isUseFadeOut = true, isPlayBGM = true, _isForceSkipDisable, _isLoopStart;

        /// <summary>The five numbers of the script.</summary>
        public int Param1 { get; protected set; }
        /// <summary>
        /// After the category in Param1, Set fills these four with the owner (a character or a
        /// district), the variation, the story and the step.
        /// </summary>
        public int Param2 { get; protected set; }
        public long Param3 { get; protected set; }
        public int Param4 { get; protected set; }
        public int Param5 { get; protected set; }

        /// <summary>
        /// The delegates marked null! are called without a test, so they must be assigned before
        /// they are needed.
        /// </summary>
        public Func<UIDisplayType, PlayKey, Task> FuncTaskUIController { get; set; } = null!;
        public Func<ResearchParameter, Task> FuncTaskPlayParameter { get; set; } = null!;
        public Func<DataAdv, Task<EpChoiceType>> FuncTaskAdvPlay { get; set; } = null!;
        public Action<ResearchParameter> SetParamValue { get; set; } = null!;
        public Action<bool> ActionLive2DHide { get; set; } = null!;
        public Func<long, ResearchAreaSupportCard?> FuncGetAreaSupportCard { get; set; } = null!;
        /// <summary>
        /// With the defaults from here on nothing is skipped and the option is left to the player.
        /// </summary>
        public Func<CEpCategory, bool> FuncIsSkipEpType { get; set; } = static _ => false;
        public Func<bool, bool> FuncIsSkipReadType { get; set; } = static _ => false;
        public Func<ResearchAutoSkipData.SettingSkip.ChoiceType> FuncGetSkipChoiceType { get; set; } = static () => default;
        public Func<bool> FuncGetAutoChoiceManual { get; set; } = static () => true;
        /// <summary>
        /// Gets IsAuto once the episode is over, so that a change made while it played is handed
        /// on.
        /// </summary>
        public Action<bool>? ActionSetAutoFromAdv { get; set; }

        /// <summary>Reports the reading with the option, the favourite and the bookmark, while the screen is still covered.</summary>
        public Func<EpChoiceType, bool, bool, Task>? FuncTaskReadEnd { get; set; }

        public CClassType ClassType { get; set; }
        public DataLog Log { get; set; } = null!;
        public bool IsFavorite { get; private set; }
        public bool IsBookmark { get; private set; }
        public bool IsAuto { get; set; }
        public bool IsSetStoryNum { get; private set; }
        public bool IsTutorial { get; protected set; }
        /// <summary>
        /// SetEpData takes it from the episode's IsOpen, and IsAdvTypeSkip passes it to the setting
        /// about read episodes. Clear does not reset it.
        /// </summary>
        public bool IsEpAlready { get; set; }
        public long EpCardId { get; protected set; }
        public CardModel? AdvCardModel { get; private set; }
        public int StoryNum { get; private set; }

        /// <summary>The option that the episode takes by itself; none leaves it to the player.</summary>
        public EpChoiceType AutoChoiseType { get; private set; } = EpChoiceType.None;

        /// <summary>
        /// The story is fixed at 1 and the number goes into the step: episode 3 gives Param4 = 1,
        /// Param5 = 3 and StoryNum = 3, whereas support episode 3 gives Param4 = 3, Param5 = 0 and
        /// StoryNum = 3.
        /// </summary>
        public void SetResearch(CChara chara, long variation, int step, CardModel card) => Set(CEpCategory.ResearchEp, (int)chara, variation, 1, card, step);
        public void SetChara(CChara chara, int story, CardModel card) => Set(CEpCategory.CharaEp, (int)chara, 1, story, card);
        public void SetSupport(CChara chara, long variation, int story, CardModel? card) => Set(CEpCategory.SupportEp, (int)chara, variation, story, card);
        /// <summary>
        /// A district has no card, so EpCardId becomes 0.
        /// </summary>
        public void SetPlace(CResearchArea area, int story) => Set(CEpCategory.AreaEp, (int)area, 1, story, null);
        public void SetFavoriteBookmark(bool isFavorite, bool isBookmark) => (IsFavorite, IsBookmark) = (isFavorite, isBookmark);
        /// <summary>
        /// Call it after the setter of the episode, whose Clear resets it. It has an effect only
        /// together with SetForceSkipDisable.
        /// </summary>
        public void SetLoopStart(bool isLoopStart) => _isLoopStart = isLoopStart;

        // These four hold for the next episode only.
        public void DontFadeIn() => isUseFadeIn = false;
        /// <summary>
        /// The cover is then not lifted after the episode, which leaves that to the caller.
        /// </summary>
        public void DontFadeOut() => isUseFadeOut = false;
        public void DontPlayBGM() => isPlayBGM = false;
        /// <summary>
        /// Puts the skip settings aside: the episode is played, unless SetLoopStart(true) has been
        /// called, which passes over it.
        /// </summary>
        public void SetForceSkipDisable() => _isForceSkipDisable = true;

        public bool IsAdvTypeSkip(CEpCategory category) => FuncIsSkipEpType(category) && FuncIsSkipReadType(IsEpAlready);

        /// <summary>Whether the last episode was passed over, so that the log has not got its lines yet.</summary>
        public bool WasSkipped { get; private set; }

        /// <summary>
        /// Hiding and showing run for a skipped episode too, so a waiting report still goes out and
        /// the one-time switches are reset.
        /// </summary>
        public async Task<EpChoiceType> TaskMoveAdv(CEpCategory category, CancellationToken token, bool isUiControl)
        {
            await TaskHideScreen(category, isUiControl, token);
            WasSkipped = _isForceSkipDisable ? _isLoopStart : IsAdvTypeSkip(category);
            // Has to be set before FuncTaskAdvPlay, which is given this object and can read it
            // there.
            AutoChoiseType = FuncGetAutoChoiceManual() ? EpChoiceType.None : _autoChoiceType;
            var choice = WasSkipped ? _skipChoiceType : await FuncTaskAdvPlay(this);
            await TaskShowScreen(choice, isUiControl, token);
            return choice;
        }

        /// <summary>Taps are free from here on.</summary>
        protected async Task TaskHideScreen(CEpCategory category, bool isUiControl, CancellationToken token)
        {
            token.ThrowIfCancellationRequested();
            ResearchCommon.StopBGM();
            ScreenTapManager.IsButtonOverride = false;
            if (isUseFadeIn)
            {
                // The colour is chosen before the cover comes in, and TaskShowScreen puts back the
                // class's colour after the fade out, so that it does not change during a fade.
                FadeResearchManager.SetColorByEpType(category);
                await FadeResearchManager.FadeIn(token);
            }
            if (isUiControl) await FuncTaskUIController(UIDisplayType.Adv, PlayKey.Out);
            await HeaderManager.Out(HeaderType.TypeC, token);
            ActionLive2DHide(true);
            ResearchCommon.SystemScreenTapEnable(false);
        }

        protected async Task TaskShowScreen(EpChoiceType choice, bool isUiControl, CancellationToken token)
        {
            ActionLive2DHide(false);
            ResearchCommon.SystemScreenTapEnable(true);
            // Awaited before the controls and the fade out, so the screen does not come back until
            // the report has been answered.
            if (FuncTaskReadEnd != null) await FuncTaskReadEnd(choice, IsFavorite, IsBookmark);
            ActionSetAutoFromAdv?.Invoke(IsAuto);
            // In the tutorial the header stays out after the episode.
            if (!IsTutorial) await HeaderManager.In(HeaderType.TypeC, token);
            if (isUiControl) await FuncTaskUIController(UIDisplayType.Normal, PlayKey.In);
            if (isUseFadeOut) await FadeResearchManager.FadeOut(token);
            ScreenTapManager.IsButtonOverride = true;
            FadeResearchManager.SetColorByClassType(ClassType);
            if (isPlayBGM) ResearchCommon.PlayBGM();
            (isUseFadeIn, isUseFadeOut, isPlayBGM, _isForceSkipDisable) = (true, true, true, false);
        }

        /// <summary>
        /// Leaves the one-time switches, IsEpAlready and the two default options as they are, so
        /// DontFadeIn and its like may be called before a setter as well as after it.
        /// </summary>
        protected void Clear()
        {
            (Param1, Param2, Param3, Param4, Param5, EpCardId, AdvCardModel, StoryNum, IsSetStoryNum) = (0, 0, 0, 0, 0, 0, null, 0, true);
            (IsFavorite, IsBookmark, _isLoopStart, FuncTaskReadEnd) = (false, false, false, null);
            ChoiceRewardInfoResearchEp = ChoiceRewardInfoSupportEp = ChoiceRewardInfoAreaEp = ChoiceRewardInfoCharaEp = null;
        }

        void Set(CEpCategory category, int owner, long variation, int story, CardModel? card, int step = 0)
        {
            Clear();
            (Param1, Param2, Param3, Param4, Param5) = ((int)category, owner, variation, story, step);
            (AdvCardModel, EpCardId, StoryNum) = (card, card?.CardId ?? 0, step > 0 ? step : story);
        }
    }
}
