using System.Collections;
using System.Text;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Scene flow: knows whether the player is at the title, in the lobby or on the water, and changes from one to the other
/// behind the loading fade.
/// </summary>
public sealed class GameMain : Component
{
    public enum SceneNum { Logo, Title, MapSelect, Battle }

    const string NICKNAME_NAME = "NICKNAME";
    const string NON_SOCIALID = "-1";

    SceneNum mNextScene;
    SceneObject? loadingObject;
    Operation? asyncRes;
    bool bLoading;
    bool bResUnload;
    bool m_bReleaseBattleScene;

    public static GameMain? Instance => Living<GameMain>.One;

    public SceneNum CurrentScene { get; private set; }
    public bool Changed { get; private set; }

    /// <summary>The fishing map that is loaded or about to be loaded; while one is unloaded it still names that one.</summary>
    public int SelectMap { get; set; } = 101;

    /// <summary>No scene change is under way. Buttons and the back key are deaf until it is set.</summary>
    public bool LoadingEnd { get; set; } = true;
    public bool EnterBucksShop { get; set; }
    public bool IsChagneBattleMap { get; set; }

    /// <summary>The nickname that was typed and is on its way to the server.</summary>
    public string NewNickName { get; set; } = "";
    public bool IsTempNickName { get; set; }

    /// <summary>The nickname kept on this device, "-1" when there is none.</summary>
    public static string NICKNAME
    {
        get
        {
            var stored = Platform.Preferences.GetText(NICKNAME_NAME, NON_SOCIALID);
            var bytes = new byte[stored.Length];
            return stored != NON_SOCIALID && Convert.TryFromBase64String(stored, bytes, out var length)
                ? Encoding.UTF8.GetString(bytes, 0, length)
                : NON_SOCIALID;
        }
        set => Platform.Preferences.SetText(NICKNAME_NAME, Convert.ToBase64String(Encoding.UTF8.GetBytes(value)));
    }

    public override void Created()
    {
        Scenes.LoadOnTop("logo");
        AssetBundleMgr.LoadScene("TitleScene");
    }

    /// <summary>Asked again during a change, it does nothing: one panel, one load.</summary>
    public void ChangeScene(SceneNum nextScene)
    {
        if (loadingObject.Alive() is not null || Changed || bResUnload || bLoading)
            return;
        mNextScene = nextScene;
        if (CurrentScene == SceneNum.Logo)
        {
            ChangeSceneAfterFadeOut();
            return;
        }
        loadingObject = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/UI/", "LoadingPanel");
        loadingObject.Name = "LoadingScreen";
        LoadingFade.Instance!.StartFadeOut(CurrentScene == SceneNum.Battle, nextScene == SceneNum.Battle);
    }

    /// <summary>The screen is dark: from now on the new scene counts as the current one.</summary>
    public void ChangeSceneAfterFadeOut()
    {
        m_bReleaseBattleScene = CurrentScene == SceneNum.Battle;
        if (CurrentScene > SceneNum.Logo)
            Hub.init();
        Changed = true;
        CurrentScene = mNextScene;
    }

    public override void Update()
    {
        if (!LoadingEnd && !Hub.bLoadingFadeOn)
            LoadingEnd = true;
        if (bResUnload && asyncRes is { IsDone: true })
        {
            bLoading = true;
            bResUnload = false;
            LoadScene();
        }
        if (Changed)
        {
            asyncRes = Packaged.ReleaseUnused();
            bResUnload = true;
            Changed = false;
        }
    }

    public void LoadScene()
    {
        bLoading = CurrentScene is SceneNum.MapSelect or SceneNum.Battle;
        switch (CurrentScene)
        {
            case SceneNum.Battle:
                StartRoutine(LoadingBattleMapScene());
                break;
            case SceneNum.MapSelect:
                StartRoutine(LoadingMapSelect());
                break;
            case SceneNum.Title:
                Scenes.LoadAlone("Title_New");
                break;
        }
    }

    IEnumerator LoadingMapSelect()
    {
        yield return Wait.EndOfFrame;
        if (m_bReleaseBattleScene)
            yield return UnLoadBattleScene();
        AssetBundleMgr.LoadSceneAsync("SceneMapSelect_New");
        yield return AssetBundleMgr.SceneLoadAsync;
        if (!m_bReleaseBattleScene)
            foreach (var title in (string[])["logo", "Title_New", "TitleScene"])
                Scenes.Unload(title);
        yield return Wait.EndOfFrame;
        m_bReleaseBattleScene = false;
        FinishLoading();
    }

    IEnumerator LoadingBattleMapScene()
    {
        if (IsChagneBattleMap)
        {
            yield return UnLoadBattleScene();
            SelectMap = Hub.selectMapControl.currStage;
            IsChagneBattleMap = false;
        }
        yield return Wait.EndOfFrame;
        if (Hub.selectMapControl_old.Alive() is { } lobby)
        {
            lobby.EndUI();
            yield return Wait.EndOfFrame;
        }
        QuestPopup.ResetShowQuest();
        AssetBundleMgr.LoadSceneAsync($"Scene_Map_{SelectMap}");
        yield return AssetBundleMgr.SceneLoadAsync;
        AssetBundleMgr.LoadSceneAsync("SceneBattle");
        yield return AssetBundleMgr.SceneLoadAsync;
        FinishLoading();
    }

    IEnumerator UnLoadBattleScene()
    {
        Scenes.Unload($"Scene_Map_{SelectMap}");
        yield return Wait.EndOfFrame;
        Scenes.Unload("SceneBattle");
        yield return Wait.EndOfFrame;
    }

    void FinishLoading()
    {
        SpareMemory.Collect();
        bLoading = false;
        if (Hub.bLoadingFadeOn)
            LoadingFade.Instance?.StartFadeIn();
    }
}
