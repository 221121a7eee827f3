namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A part that stands in no canvas, and has to follow the fade of the scene by itself.</summary>
public interface IStandardBattleIngameCanvasAlpha
{
    void SetCanvasGroup(CanvasGroup canvasGroup);
}
