/*
 * Adds the hero's picture and short name to an affinity gauge; the picture's texture is handed
 * over separately.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainLeftDearness : StandardBattleIngameMainGaugeBase
{
    [Field] OskorRawImage _rawImageSpine = null!;
    [Field] Text _textName = null!;

    public void SetRenderTexture(RenderTexture texture) => _rawImageSpine.RenderTexture = texture;

    protected override void SetInitData(StandardBattleIngameResult.ResultGaugeData data)
    {
        base.SetInitData(data);
        // Fill passes the data as its base type, so the cast throws for a gauge that carries no
        // hero.
        _textName.Value = ((StandardBattleIngameResult.ResultDearnessGaugeData)data).CharaModel.CharaShortName;
    }
}
