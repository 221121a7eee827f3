using Pelso.ServerData;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>A hero drawn by lot, and their two lines; one who has a single line says it twice.</summary>
public sealed class TitleLoginBonusModelDLoginChara : ModelBase
{
    public TitleLoginBonusModelDLoginChara()
    {
        CharaId = ServerDataManager.GetRandomDLoginChara()!.CharaId;
        var lines = ServerDataManager.GetDLoginCharaList().Where(line => line.CharaId == CharaId).OrderBy(static line => line.TextGroupId).Take(2).ToList();
        (LoginCharaData01, LoginCharaData02) = (new(lines[0]), new(lines[^1]));
    }

    public long CharaId { get; }
    public LoginCharaData LoginCharaData01 { get; }
    public LoginCharaData LoginCharaData02 { get; }

    public sealed record LoginCharaData(DLoginChara DLoginChara)
    {
        public string CueName => DLoginChara.CueName;
        public string Motion => DLoginChara.Motion;

        /// <summary>The digits of the line's id.</summary>
        public string Text => DLoginChara.Text;
    }
}
