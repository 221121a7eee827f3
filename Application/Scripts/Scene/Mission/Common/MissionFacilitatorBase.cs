/*
 * Gives the mission screens their shared header and start-up: Init stops any voice, starts the
 * mission music and offers the header refills before the base set-up runs.
 */
using Pelso.Scene.Header;

namespace Pelso.Scene.Mission;

public abstract class MissionFacilitatorBase(SceneObject sceneRoot, string titleKey, string[] tickerKeys, params ModelBase[] models)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIMission, titleKey, tickerKeys, models)
{
    public const string PrefabFolderPath = "Application/Resource/UI/Scene/Mission/Prefab/";

    public override HeaderType HeaderType => HeaderType.TypeA;

    /// <summary>
    /// A missing user status fails the pattern and counts as not guided.
    /// </summary>
    protected static bool IsGuided => DomainModelManager.GetUserStatusModel() is { IsMainTutorialEnd: true } status
        && !status.IsEnd(CSubTutorialType.BeginnerMission);

    public override Task Init(CancellationToken cancellationToken)
    {
        MissionCommon.StopVoice();
        MissionCommon.PlayBGM();
        HeaderRefills.Offer(Roles.Token);
        return base.Init(cancellationToken);
    }
}
