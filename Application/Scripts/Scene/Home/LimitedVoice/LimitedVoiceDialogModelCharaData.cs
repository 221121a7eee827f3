using Pelso.Engine.Drawing;
using Pelso.Live2D;
using Pelso.ServerData;
using static Pelso.Scene.Home.HomeTop.HomeTopDefinitions;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>The heroes who have a birthday line just now.</summary>
public sealed class LimitedVoiceDialogModelCharaData : ResourceModel
{
    const int ButtonNum = 2;

    public LimitedVoiceDialogModelCharaData()
    {
        var now = HomeTopCommon.LastRequestDate;
        var lines = ServerDataManager.GetDHomePeformanceList().Where(line =>
            IsCelebrated((SituationType)line.SituationId) &&
            HomeTopCommon.ReadDate(line.StartDate) <= now && now < HomeTopCommon.ReadDate(line.EndDate));
        Speakers = lines.GroupBy(static line => DomainModelManager.GetCharaModel(line.CharaId)).Where(static own => own.Key != null)
            .Select(static own => new Speaker(own.Key!, [.. own.Take(ButtonNum)])).InListedOrder(static speaker => speaker.Chara.CharaId);
        Resources.Add<Sprite>(Speakers.Select(static speaker => speaker.Chara.GetIconChrPath()));
    }

    public List<Speaker> Speakers { get; }

    public Sprite? IconOf(Speaker speaker) => Resources.Get<Sprite>(speaker.Chara.GetIconChrPath());

    public override Task Load(CancellationToken cancellationToken) =>
        Task.WhenAll(base.Load(cancellationToken), Live2dController.LoadHeightData(cancellationToken));

    /// <summary>No row can be dated for the player's own birthday.</summary>
    static bool IsCelebrated(SituationType situation) =>
        situation == SituationType.BirthdayVoiceNonPlayer || situation == SituationType.BirthdayVoicePlayer && HomeTopCommon.IsPlayerBirthday();

    public sealed record Speaker(CharaModel Chara, DHomePeformance[] Lines)
    {
        public string CostumePath => Chara.DefaultCostumeLive2DModel.GetLive2DLoadPath();
    }
}
