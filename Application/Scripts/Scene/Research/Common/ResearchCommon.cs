/*
 * Gathers stateless helpers for a run: button subscriptions, digit pictures, sound, Live2D models,
 * card lookup and the start of steps that nobody awaits. A Live2D model takes two calls in order:
 * TaskLoadLive2D loads it by its path, then SetLive2DData puts it on a character and may start a
 * pose and a voice line.
 */
using Pelso.Engine.Animation;
using Pelso.Live2D;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Small steps that models and views of a run share.</summary>
public static class ResearchCommon
{
    /// <summary>
    /// SetLive2DData adds this to the caller's instance id, so 0 is passed on as 10 and 3 as 13.
    /// </summary>
    const int FirstInstance = 10;

    public static void SetClickObservableSubscribe(OskorButton button, CommandAction command, Action<CommandAction> action, SceneObject owner) =>
        SetClickObservableSubscribe(button, () => action(command), owner);

    /// <summary>
    /// The subscription lasts until the owner's token is cancelled. A null action is allowed and
    /// makes the click do nothing.
    /// </summary>
    public static void SetClickObservableSubscribe(OskorButton button, Action? action, SceneObject owner) =>
        button.OnClickAsObservable().Subscribe(_ => action?.Invoke()).RegisterTo(owner.Token);

    /// <summary>
    /// Starting from 1f keeps the division from being one of integers: 25 of 100 gives about 0.25.
    /// The result is not clamped, so 150 of 100 gives about 1.5, and max has to be other than 0.
    /// </summary>
    public static float GetNormalizedValue(int current, int max) => 1f / max * current;

    /// <param name="images">the ones place first</param>
    public static void SetSpriteNumOther(OskorImage[] images, int value, string spriteName)
    {
        // Widened to long first, because Math.Abs throws on int.MinValue. The sign is dropped
        // here.
        var rest = Math.Abs((long)value);
        for (var place = 0; place < images.Length; place++, rest /= 10)
        {
            // With 305 and four images, places 0 to 2 get 05, 00 and 03, while place 3 gets 00 and
            // is hidden because nothing is left. Place 0 stays visible so that a value of 0 still
            // shows a digit.
            images[place].ChangeSprite($"{spriteName}{rest % 10:D2}");
            images[place].Object.SetActive(place == 0 || rest > 0);
        }
    }

    /// <summary>
    /// Zero takes the minus key, as only 1 and above count as plus.
    /// </summary>
    public static TKey CreateModerationTextPlayKey<TKey>(int value, TKey plus, TKey minus) => value >= 1 ? plus : minus;

    public static void PlayCommonSE(PlayCommonSE sound) => PlaySE((int)sound);
    public static void PlaySE(int number) => SoundManager.PlaySe01Common(number);
    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0022");
    public static void StopBGM() => SoundManager.Stop(SoundManager.PlayType.BGM);
    public static void StopVoice() => SoundManager.Stop(SoundManager.PlayType.Voice);

    /// <param name="isBlocking">true takes one block of the tap gate, false gives one back</param>
    public static void SystemScreenTapEnable(bool isBlocking)
    {
        if (isBlocking) ScreenTapManager.DisableTap();
        else ScreenTapManager.EnableTap();
    }

    public static Task TaskLoadLive2D(ResearchLive2dParameter parameter, CancellationToken token) => Live2dController.LoadModel(parameter.Live2DPath, token);

    public static void SetLive2DData(Live2dChr chr, ResearchLive2dParameter parameter, int instanceId)
    {
        chr.ChangeModel(parameter.Live2DPath, instanceId + FirstInstance, true, false);
        chr.Live2dView();
        // A pose needs both motion and face. The voice line needs the pose as well as a cue name,
        // so a cue without a pose stays silent.
        var hasPose = !string.IsNullOrEmpty(parameter.Motion) && !string.IsNullOrEmpty(parameter.Face);
        if (hasPose) chr.SetAnim(parameter.Motion, parameter.Face);
        chr.PlayBeginAnim();
        if (!hasPose || string.IsNullOrEmpty(parameter.CueName)) return;
        parameter.PlayActionSerif();
        StopVoice();
        SoundManager.PlayVoiceFromCueName(parameter.CueName, parameter.ActionVoiceEndCallback);
    }

    public static void Live2DHide(Live2dChr chr, bool isHidden)
    {
        if (isHidden) chr.Live2dHide();
        else chr.Live2dView();
    }

    public static (CChara Chara, CardModel Card) GetCharaToCardId(CharaEpModel episode, ResearchModel run) => ((CChara)episode.CharaGroupId, run.MainCardModel);

    /// <summary>
    /// The card is null when neither the main card nor a support shows the character. Cards puts
    /// the main card first, so it wins over a support of the same character.
    /// </summary>
    public static (CChara Chara, CardModel? Card) GetCharaToCardId(CChara chara, ResearchModel run) =>
        (chara, Cards(run).FirstOrDefault(card => card.CharaModel.Chara == chara));

    /// <summary>The main card, then the supports in the order of the deck.</summary>
    public static IEnumerable<CardModel> Cards(ResearchModel run) =>
        [run.MainCardModel, .. run.GetResearchSupportCardModelCollection().Select(static support => support.CardModel).OfType<CardModel>()];

    /// <summary>
    /// Any part other than 1 counts as the late one.
    /// </summary>
    public static string GetPartString(byte part) => StringCategory.UIResearch.Text(part == 1 ? "EarlyPart" : "LatePart");

    public static void SetAnimationPlaySpeed(Animator animator, bool isDouble) => animator.Speed = isDouble ? (float)DOUBLE_SPEED : 1;

    /// <summary>Lets a step of the run go on by itself. The run cannot go on without it, so its failure is told and leads to the title.</summary>
    public static void Launch(this Task step) => Watch(step).Forget("run");

    /// <summary>
    /// A cancelled step is not reported as a failure: the filter lets the cancellation pass on to
    /// Forget.
    /// </summary>
    static async Task Watch(Task step)
    {
        try { await step; }
        catch (Exception fault) when (fault is not OperationCanceledException) { await BootManager.ReportFailure(fault, canStay: false); }
    }
}
