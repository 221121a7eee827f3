namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The screen, its reward icons, and whatever pictures the bonus on show needs.</summary>
public sealed class TitleLoginBonusModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath, LimitedIcon01PrefabPath, LimitedIcon02PrefabPath)
{
    const string FolderPath = "Application/Resource/UI/Scene/LoginBonus/Prefab/";
    const string MainPrefabPath = FolderPath + "LoginBonus.prefab";
    const string LimitedIcon01PrefabPath = FolderPath + "PrefabParts/Main/LoginBonus_Icon_Limit_01.prefab";
    const string LimitedIcon02PrefabPath = FolderPath + "PrefabParts/Main/LoginBonus_Icon_Limit_02.prefab";

    /// <summary>With the number of its day.</summary>
    public TitleLoginBonusIconView CreateIcon01(Transform parent) => Resources.Create<TitleLoginBonusIconView>(LimitedIcon01PrefabPath, parent);

    /// <summary>For a bonus of one day.</summary>
    public TitleLoginBonusIconView CreateIcon02(Transform parent) => Resources.Create<TitleLoginBonusIconView>(LimitedIcon02PrefabPath, parent);

    public async Task<T> Load<T>(string path, CancellationToken token) where T : class =>
        await Resources.Load<T>(path, token) ?? throw new FileNotFoundException(path);
}
