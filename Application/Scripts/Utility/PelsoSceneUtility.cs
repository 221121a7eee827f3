namespace Pelso.Utility;

public static class PelsoSceneUtility
{
    /// <summary>Scene types are numbered by tens within their group.</summary>
    public static SceneGroupType GetSceneGroupType(SceneType sceneType) => PelsoEnumUtility.ConvertTo<SceneGroupType>((int)sceneType / 10);
}
