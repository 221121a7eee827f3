using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainStoryView : StorySelectPageView
{
    [Field] OskorImage _mainImage = null!;
    [Field] OskorText _chapterText = null!;
    [Field] StoryList _list = null!;

    public static string NumberOf(StoryMainChapterModel chapter) => $"第{chapter.Part}部 {chapter.Chapter}章";

    public override async Task Move(CancellationToken cancellationToken)
    {
        await base.Move(cancellationToken);
        if (!DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.BeginnerMission)) TutorialProcess().Play(Token).Forget("guide of the chapter");
    }

    protected override void Wire() => _list.Init(Facilitator, () => Data.MainChapterModel!.StoryMainParagraphModelCollection.Select(StoryEntry.Of));

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        var chapter = Data.MainChapterModel!;
        StoryMusic.PlayMainStory();
        _chapterText.Value = NumberOf(chapter);
        _list.Open(chapter);
        _mainImage.Sprite = await Facilitator.LoadPicture(PelsoPathGetter.GetPanelStory01_02Path(chapter.Part, chapter.Chapter), cancellationToken);
    }

    static Guide TutorialProcess() => new Guide().FilterOn().Clear().Wait(1)
        .Enter(LinkPosition.PositionB, 249, entering: Fun).Tap().Say(250, Fun).Say(251, Joy)
        .Motion(Dash).Wait(1).Then(static token => APITutorialSub.Request(CSubTutorialType.BeginnerMission, token))
        .Leave().FilterOff();
}
