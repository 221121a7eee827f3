using Pelso.Scene.Dialog;

namespace Pelso.Scene.Story;

public static class BattleSkipQuestion
{
    /// <returns>whether the paragraph is to be read without its battle, which is offered from the second reading on</returns>
    public static async Task<bool> Ask(StoryMainParagraphModel paragraph, CancellationToken cancellationToken) => paragraph is { HasBattle: true, IsNew: false }
        && await NormalDialog.Ask(NormalDialog.Title(23), NormalDialog.Body(29),
            [BotButton.Gray(NormalDialog.Button(8)).Tapping, BotButton.Pink(NormalDialog.Button(9)).Tapping], cancellationToken) == 1;
}
