using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.Scene.ResearchResult.ResearchResultDefine;
using static Pelso.Scene.ResearchResult.ResearchResultLevelRankInfo;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>The result of the practice run, which was reported before: all that the player has is shown as just won, and the guide explains it.</summary>
public sealed class ResearchResultModelProgressTutorial : ResearchResultModelProgress
{
    public ResearchResultTutorialTargets Targets { get; set; } = null!;

    public override Task TaskOpenFollowDialog() => Task.CompletedTask;

    public override async Task<bool> TaskChaostoneIntercept()
    {
        var hero = ProgressData.Hero.Chara;
        await new Guide().FilterOn().Clear().Wait(1).Black()
            .Hole(1, Targets.Chaostone).Enter(PositionA, Guide.Text(239, hero), Idol).Tap()
            .Say(240)
            .Hole(2, Targets.Status).Say(241).Say(242)
            .Hole(2, Targets.Red).Say(243)
            .Line(Guide.Text(244, hero)).Tap()
            .Say(245).Say(246, Joy).HoleOff(2)
            .Line(247, Fun).PressLit(Targets.Next).Do(SoundManager.PlaySeTap)
            .Exit().Help(23).Play(Token);
        return true;
    }

    public override async Task<ResultType> TaskUpdate()
    {
        await base.TaskUpdate();
        await new Guide().FilterOn().Do(ScreenTapManager.EnableTap)
            .Hole(1, Targets.AgentExp).Enter(PositionB, 139, Fun).Tap()
            .Say(140, Joy).Say(141, Fun).Say(142).HoleOff(1)
            .Say(143, Joy).Say(144, Fun).Say(145, Joy)
            .Motion(Dash).Exit().Play(Token);
        using var hold = ScreenTapManager.HoldTap();
        await APITutorialMain.Request(Token);
        await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.TitleTop, Token);
        return ResultType.Home;
    }

    protected override void SetDropCampaign(bool isOpen) => base.SetDropCampaign(false);

    protected override ResearchResultProgressData CreateProgressParameter()
    {
        var cast = new TutorialCast();
        var hero = cast.MainCard.CharaModel;
        var now = new ResearchResultLevelRankInfo(LevelOf(cast.MainCard), cast.SupportCards.ConvertAll(LevelOf),
            Info.Of(DomainModelManager.GetUserStatusModel().GetCurrentUserRankInfo()), Info.Of(hero.GetCurrentDearnessLevelInfo()),
            Info.Of(hero.ClassModel.GetCurrentDearnessLevelInfo()));
        var before = now with { UserRank = Start(now.UserRank), Dearness = Start(now.Dearness), DearnessClass = Start(now.DearnessClass) };
        var stone = DomainModelManager.GetAllChaostoneModelCollection().First(made => made.CardModel.CardId == cast.MainCard.CardId);
        return new(stone, new(before, now), null, cast.MainCard, cast.SupportCards);
    }

    static Info LevelOf(CardModel card) => Info.Of(card.GetCurrentLevelInfo());

    /// <summary>The same gauge, empty at its first level.</summary>
    static Info Start(Info now) => new(0, 1, 0, now.LevelRank > 1 ? now.LevelRankStartExp : now.LevelRankNextExp);
}
