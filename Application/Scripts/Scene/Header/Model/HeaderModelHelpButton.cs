/*
 * Remembers the type of the current scene, set at each scene change, and on a tap looks up its
 * group in HelpGroups. A scene with a group opens the help carousel, and one without opens
 * HelpDialog at its questions.
 */
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.Help;
using Pelso.ServerData;

namespace Pelso.Scene.Header;

/// <summary>Opens the pages that explain the current scene, or the common questions where it has none.</summary>
public sealed class HeaderModelHelpButton : ModelBase
{
    /// <summary>
    /// Scenes may share a group: StandardBattleLevel and StandardBattleDeck both open 2.
    /// </summary>
    static readonly Dictionary<SceneType, int> HelpGroups = new()
    {
        [SceneType.StorySelect] = 12, [SceneType.StoryBattle] = 1, [SceneType.StandardBattleLevel] = 2, [SceneType.StandardBattleDeck] = 2,
        [SceneType.ResearchDeck] = 7, [SceneType.TorixTop] = 24, [SceneType.TorixCardList] = 5, [SceneType.TorixResearchDeck] = 11,
        [SceneType.TorixChaostoneSell] = 6, [SceneType.DearnessTop] = 3, [SceneType.DearnessVipRoop] = 4, [SceneType.BeginnerMission] = 13,
        [SceneType.ClassEvent] = 25, [SceneType.EventBattleLevel] = 25,
    };

    /// <summary>
    /// Stands until the first scene change. It has no group, so a tap would open the questions.
    /// </summary>
    SceneType _currentSceneType = SceneType.TitleTop;

    public void SetSceneType(SceneType sceneType) => _currentSceneType = sceneType;

    public Task OpenHelpDialog(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        SoundManager.PlaySeTap();
        return HelpGroups.TryGetValue(_currentSceneType, out var group)
            ? CarouselDialog.OpenHelpCarouselDialog(group, false, cancellationToken)
            : HelpDialog.Open(HelpMajorType.Question, 0, 0, cancellationToken);
    }
}
