/*
 * Loads the main scene while the bar shows how far it is, then hands over to the login.
 * LoadMainScene starts the load, waits for the scene and the login's component, loads the shop's
 * inventory and calls StartLogin. ShowProgress draws the bar, the float, the percentage and the
 * text from one number between 0 and 1.
 */
using System.Collections;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class Title
{
    const float ShortestLoading = 4;
    const float SceneShare = 0.8f;
    static readonly float[] TextSteps = [0.3f, 0.45f, 0.6f, 0.75f, 0.9f];

    /// <summary>
    /// No count of passed steps equals -1, so the first call of ShowProgress sets a text even at 0.
    /// </summary>
    int shownText = -1;

    public SceneObject progressBar { get; set; } = null!;
    public Sprite sprProgress { get; set; } = null!;

    /// <summary>The float that travels along the bar.</summary>
    public SceneObject sprProgressLight { get; set; } = null!;
    public Label labProgress { get; set; } = null!;
    public Label labPercent { get; set; } = null!;
    public Label labVersion { get; set; } = null!;

    /// <summary>The bar follows the scene, but no faster than four seconds unless a press hurries it; the last fifth belongs to the gear screen.</summary>
    IEnumerator LoadMainScene()
    {
        AssetBundleMgr.LoadSceneAsync("MainScene");
        var scene = AssetBundleMgr.SceneLoadAsync!;
        progressBar.SetActive(true);
        StartRoutine(Postcards.TakeMissing(most: 1)); // the lobby's; the others would make the start longer
        for (var time = 0f; time < ShortestLoading || !scene.IsDone; time += GameTime.RealDelta)
        {
            // A press lifts the shortest time, but the loop still waits for the scene.
            if (isHurried)
                time = ShortestLoading;
            // The slower of the two counts: after 2 seconds with the scene at 0.9 the bar stands
            // at 0.5 × 0.8 = 0.4.
            ShowProgress(Math.Min(time / ShortestLoading, scene.IsDone ? 1 : scene.Progress) * SceneShare);
            yield return Wait.EndOfFrame;
        }
        while (FaceBookID_Login_UI.Instance is null)
            yield return Wait.EndOfFrame;
        // Half of the inventory puts the bar at 0.8 + 0.2 × 0.5 = 0.9.
        yield return ShopInvenMgr.Instance!.LoadShopInven(share => ShowProgress(SceneShare + (1 - SceneShare) * share));
        ShowProgress(1);
        yield return Wait.EndOfFrame;
        progressBar.SetActive(false);
        FaceBookID_Login_UI.Instance.StartLogin();
    }

    void ShowProgress(float fill)
    {
        sprProgress.FillAmount = fill;
        var start = sprProgress.Object.LocalPosition.X - sprProgress.Width / 2;
        sprProgressLight.LocalPosition = new Vector3(start + fill * sprProgress.Width, sprProgressLight.LocalPosition.Y, 0);
        labPercent.Text = $"{(int)(fill * 100)}%";
        // At 0.5 two steps are passed, so LoadingStr_2 is shown; the text is fetched only when
        // this count changes.
        var text = TextSteps.Count(step => fill > step);
        if (text != shownText)
            ShowProgressText($"LoadingStr_{shownText = text}");
    }

    void ShowProgressText(string key) => labProgress.Text = GetStringByKey(key);
    void ShowVersion() => labVersion.Text = $"v {GlobalData.VersionIntToString(GlobalData.ClientVersion)}";
}
