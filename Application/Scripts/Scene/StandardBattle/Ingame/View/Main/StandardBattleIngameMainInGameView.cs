namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What lies over the battle while it is staged.</summary>
public sealed class StandardBattleIngameMainInGameView : Component
{
    [Field] StandardBattleIngameMainInGameChaostone _chaostone = null!;
    [Field] StandardBattleIngameMainLinkSkillView _linkSkill = null!;
    [Field] StandardBattleIngameMainInGameFinishButton _finishButton = null!;

    public StandardBattleIngameMainInGameChaostone Chaostone => _chaostone;
    public StandardBattleIngameMainInGameFinishButton FinishButton => _finishButton;

    public void SetLinkSkillData(StandardBattleIngameLinkSkill links) => _linkSkill.SetLinkSkillData(links);

    public async Task TaskPlayLinkSkill(CancellationToken token)
    {
        if (!_linkSkill.IsLinkSkillExist) return;
        await _linkSkill.TaskPlayPanels(() => _chaostone.TaskPlayLinkGain(token), token);
        _chaostone.SetEffectBattleSkill();
    }

    public void StangingSkip(bool isFinish)
    {
        _linkSkill.Hide();
        _finishButton.Hide();
        _chaostone.StangingSkip(isFinish);
    }
}
