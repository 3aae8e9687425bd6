using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Packaged templates by folder and name, and scenes on top of the loaded ones.</summary>
public static class AssetBundleMgr
{
    /// <summary>The last scene load that was started.</summary>
    public static Operation? SceneLoadAsync { get; private set; }

    /// <summary>A fresh copy. A missing template is an error of the program, not of the player.</summary>
    public static SceneObject LoadABPrefab(string bundleName, string path, SceneObject? parent = null) =>
        Packaged.Copy(bundleName + path, parent) ?? throw new InvalidOperationException($"no template is called '{bundleName}{path}'");

    public static Request<SceneObject> LoadResourceAsync(string bundleName, string path, SceneObject? parent = null) =>
        Packaged.CopyAsync(bundleName + path, parent);

    public static void LoadScene(string SceneName) => Scenes.LoadOnTop(SceneName);
    public static void LoadSceneAsync(string SceneName) => SceneLoadAsync = Scenes.LoadOnTopAsync(SceneName);
}
