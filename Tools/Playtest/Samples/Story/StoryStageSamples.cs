/*
 * Puts story scripts on a stage and stops them at a moment worth showing. ScriptSample.Open builds
 * a StoryStage, gives its Adv a card and rewards, and plays the script named by the subclass; Pose
 * then turns lines, answers or taps menu buttons until the wanted picture stands. StoryCrowdSample
 * opens a stage of its own with a scenario built in code, and StoryAdvSample goes through
 * StoryWalk instead of a stage. Poses read the stage that Open leaves behind, so Open must have
 * finished first.
 */
using Pelso.Scene.Adv;
using Pelso.Scene.Adv.Command;
using Pelso.Scene.Story.StoryAdv;
using Pelso.ServerData;

namespace Pelso.Playtest.Samples;

sealed class StoryViewerSample() : SceneSample<StoryViewerScene>(StoryViewerScene.ToNextScene);

/// <summary>A script on a stage of its own.</summary>
abstract class ScriptSample(string script, bool isResearch = false) : Sample
{
    /// <summary>
    /// Null until Open has run, in spite of its type; only Open sets it, and subclasses just read
    /// it.
    /// </summary>
    protected StoryStage Stage { get; private set; } = null!;

    public override async Task Open(Walk walk)
    {
        // Card and rewards are handed to Adv before Play, because the script begins there. Both
        // collections must hold at least one entry, or the index 0 throws.
        Stage = await StoryStage.Open(walk, isResearch);
        Stage.Adv.SetCardModel(DomainModelManager.GetAllCardModelCollection()[0]);
        var episode = DomainModelManager.GetResearchEpModelColection(1)[0];
        Stage.Adv.SetResearchEpRewardInfo([episode.ChoiceRewardInfo1, episode.ChoiceRewardInfo2]);
        await Stage.Play(script);
    }
}

sealed class StoryTitleSample() : ScriptSample("AdvS01_0001_0001_0002")
{
    public override Task Pose(Walk walk) => walk.Wait(1.6);
}

sealed class StoryMenuSample() : ScriptSample("AdvS01_0001_0000_0003")
{
    public override async Task Pose(Walk walk)
    {
        await Stage.Turn(3);
        await walk.Tap("menuBtn");
        await walk.Tap("menuBtnFavorite");
        await walk.Wait(.9);
    }
}

sealed class StoryLogSample() : ScriptSample("AdvS01_0001_0001_0002")
{
    /// <summary>
    /// Turns lines until the script asks, since Answer(1) needs an open question, then three more
    /// so that the log opened from the menu has lines on both sides of the answer.
    /// </summary>
    public override async Task Pose(Walk walk)
    {
        while (!Stage.IsAsking) await Stage.Turn();
        Stage.Answer(1);
        await Stage.Turn(3);
        await walk.Tap("menuBtn");
        await walk.Tap("menuBtnLog");
        await walk.Wait(.5);
    }
}

sealed class StoryEndSample() : ScriptSample("AdvS01_0001_0000_0004")
{
    /// <summary>
    /// Turns 20 times before SkipEndCommand, so the script must be far enough along by then for the
    /// end to be skipped.
    /// </summary>
    public override async Task Pose(Walk walk)
    {
        await Stage.Turn(20);
        Stage.View.SkipEndCommand();
        await walk.Wait(1);
    }
}

/// <summary>As full as a stage gets: five heroes, each filmed by a camera of their own, under an effect.</summary>
sealed class StoryCrowdSample : Sample
{
    /// <summary>
    /// Paired by index through Zip, so the third hero, ソラト, stands at the third spot, center. Zip
    /// stops at the shorter array: a sixth hero without a sixth spot would be listed as a character
    /// but get no Live2DCharacter command.
    /// </summary>
    static readonly string[] Heroes = ["トウヤ", "シオン", "ソラト", "レッカ", "ユエ"], Spots = ["farLeft", "right", "center", "farRight", "left"];

    /// <summary>What some of them do, and their face.</summary>
    static readonly (string Hero, string Pose)[] Doings = [("レッカ", "16_1"), ("ソラト", "12_1")];

    StoryStage _stage = null!;

    public override async Task Open(Walk walk)
    {
        _stage = await StoryStage.Open(walk);
        // The callback ignores its argument and builds the data by hand. Labels used by the
        // commands must also be in the character, layer and texture lists above them. Characters
        // are placed before Live2DAnim poses two of them, and the spoken line comes last.
        await _stage.Play("AdvS01_0001_0001_0001", static _ => new()
        {
            storyCharaDataList = [.. Heroes.Select(static hero => new AdvCharaData(label: hero))],
            storyLayerDataList = [.. Spots.Select(static spot => new AdvLayerData(label: spot))],
            storyTextureDataList = [new(label: "落としもの課_day"), new(label: "dust")],
            storyScenarioData = new("",
            [
                new(command: "*StartLabel"), new(command: "Bg", arg1: "落としもの課_day", arg6: "0"), new(command: "Effect", arg1: "dust", arg4: "On"),
                .. Heroes.Zip(Spots, static (hero, spot) => new AdvScenarioData(command: "Live2DCharacter", arg1: hero, arg3: spot)),
                .. Doings.Select(static who => new AdvScenarioData(command: "Live2DAnim", arg1: who.Hero, arg3: who.Pose)),
                new(command: "Ui"), new(arg1: "ユエ", arg6: "FFFFFF", arg7: "36", text: "……五番は、わたくしです。"),
            ]),
        });
    }

    public override Task Pose(Walk walk) => _stage.Rest();
}

sealed class StoryChatSample() : ScriptSample("Rehearsal_Phone")
{
    public override async Task Pose(Walk walk)
    {
        // Touches on until the current command is the stamp, with .6 between touches for the chat
        // to move. The loop has no limit of its own, so the script must contain such a command.
        while (Stage.View.CurrentCommand is not AdvCommandSnsStamp)
        {
            Stage.View.TouchNextCommand();
            await walk.Wait(.6);
        }
    }
}

sealed class EpisodeStartSample() : ScriptSample("AdvR01_0001_0001_01_01", true)
{
    public override Task Pose(Walk walk) => walk.Wait(1.6);
}

sealed class EpisodeChoiceSample() : ScriptSample("AdvR01_0001_0001_01_01", true)
{
    /// <summary>
    /// Stops at the first question and leaves it unanswered, so that the choices stay in view.
    /// </summary>
    public override async Task Pose(Walk walk)
    {
        while (!Stage.IsAsking) await Stage.Turn();
        await walk.Wait(.5);
    }
}

sealed class EpisodeMenuSample() : ScriptSample("AdvR01_0001_0001_01_01", true)
{
    public override async Task Pose(Walk walk)
    {
        await Stage.Turn();
        await walk.Tap("menuBtn");
        await walk.Wait(.5);
    }
}

sealed class StoryAdvSample() : SceneSample<StoryAdvScene>(static () => StoryWalk.Read("AdvS01_0001_0001_0001"))
{
    public override Task Pose(Walk walk) => walk.Lines(4);
}

/// <summary>The longest line that a script may have, in one of the special windows.</summary>
abstract class WindowSample(WindowTextType type, string longest) : ScriptSample("AdvS02_0001_0001_0001")
{
    /// <summary>What the one who shouts does and who stands furthest from him, and their faces.</summary>
    const int Cheer = 4, Startle = 3, Shout = 16, Surprise = 6;

    /// <summary>
    /// Three turns bring the script to where ゴウ and ソラト can be looked up. The window is then
    /// changed and filled directly, past the script, so the text is the sample's own.
    /// </summary>
    public override async Task Pose(Walk walk)
    {
        await Stage.Turn(3);
        Stage.View.TextBox.ChangeWindow((int)type);
        Stage.View.TextBox.SetText(longest);
        // A shout moves two figures: ゴウ gets his motion and face here but starts below with the
        // shared call, while ソラト is set and started here. For Machine only ゴウ is started, with the
        // motion he already has.
        if (type == WindowTextType.Shout)
        {
            Figure("ゴウ").SetAnim(Cheer, Shout);
            Figure("ソラト").SetAnim(Startle, Surprise);
            Figure("ソラト").PlayBeginAnimEnd();
        }
        Figure("ゴウ").PlayBeginAnimEnd();
        await walk.Wait(.75);
    }

    /// <summary>
    /// The name must belong to a Live2D figure in the view: another kind of item fails the cast,
    /// and a missing one passes it as null and fails at the caller's next call.
    /// </summary>
    AdvLive2dChr Figure(string name) => (AdvLive2dChr)Stage.View.GetItemBase(name)!;
}

/// <summary>
/// Two lines with readings over some words, so the window is tried for height as well as width.
/// </summary>
sealed class StoryShoutSample() : WindowSample(WindowTextType.Shout,
    "おーい、そこの<r=とけいとう>時計塔</r>！ 何をだまって光ってる、聞こえてるか！\n腹がへったなら、まず座れ！ 言いたいことは、<r=みそしる>味噌汁</r>のあとだ！");

sealed class StoryMachineSample() : WindowSample(WindowTextType.Machine,
    "ねえ、見て。あの<r=とけいとう>時計塔</r>のうえで、ずっと光っているもの、何？\nだれかの「さみしい」が、<r=けっしょう>結晶</r>になりかけてる。そうなんだよね。");
