/*
 * Shows the chapter in Data.MainChapterModel with its number, title, reading progress and
 * paragraphs. Once the page has moved in, it also starts a guide for players who have not finished
 * the BeginnerMission tutorial.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainStoryView : StoryListView
{
    /// <summary>
    /// Part 1, chapter 3 reads "第1部 3章".
    /// </summary>
    const string ChapterTextFormat = "第{0}部 {1}章";

    [Field] OskorImage _mainImage = null!;
    [Field] OskorText _chapterText = null!, _chapterTitleText = null!;
    [Field] StoryReadProgress _progress = null!;
    [Field] StorySelectChapterSptiteNum02View _chapterSpriteNum = null!;

    public override async Task Move(CancellationToken cancellationToken)
    {
        await base.Move(cancellationToken);
        // Comes after the base move, so the guide does not start while the page is still coming
        // in. Move does not wait for the guide to end.
        if (!DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.BeginnerMission)) ButtonFlow.Start(() => TutorialProcess().Play(Token));
    }

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        var chapter = Data.MainChapterModel!;
        StoryMusic.PlayMainStory();
        _chapterSpriteNum.SetValue(chapter.Chapter);
        _chapterText.Value = string.Format(ChapterTextFormat, chapter.Part, chapter.Chapter);
        _chapterTitleText.Value = chapter.ChapterName;
        _progress.Show(chapter);
        List.Open(chapter);
        _mainImage.Sprite = await Facilitator.LoadPicture(PelsoPathGetter.GetPanelStory01_02Path(chapter.Part, chapter.Chapter), cancellationToken);
    }

    protected override IEnumerable<IStoryRow> Stories() => Data.MainChapterModel!.StoryMainParagraphModelCollection.Select(StoryEntry.Of);

    /// <summary>
    /// Only builds the steps; Play runs them. The request comes after the last words, so a guide
    /// broken off before it has not reported the tutorial to the server.
    /// </summary>
    static Guide TutorialProcess() => new Guide().FilterOn().Clear().Wait(1)
        .Enter(LinkPosition.PositionB, 249, entering: Fun).Tap().Say(250, Fun).Say(251, Joy)
        .Motion(Dash).Wait(1).Then(static token => APITutorialSub.Request(CSubTutorialType.BeginnerMission, token))
        .Leave().FilterOff();
}
