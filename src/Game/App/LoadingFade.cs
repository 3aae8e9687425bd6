using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Darkens the screen before a scene change and lightens it when the new scenes stand. One panel serves one change.</summary>
public sealed class LoadingFade : Component
{
    bool m_bIsFromBattleMap;
    bool m_bIsToBattleMap;

    public Widget sprBg { get; set; } = null!;

    public static LoadingFade? Instance => Living<LoadingFade>.One;

    public void StartFadeOut(bool isFromBattleMap, bool isToBattleMap)
    {
        Hub.BlockCollider(true);
        // set here and not a frame later: the scene flow would take the loading for finished in between
        Hub.bLoadingFadeOn = true;
        GameMain.Instance!.LoadingEnd = false;
        m_bIsFromBattleMap = isFromBattleMap;
        m_bIsToBattleMap = isToBattleMap;
        sprBg.Alpha = 0;
        StartRoutine(FadeOut());
    }

    public void StartFadeIn() => StartRoutine(FadeIn());

    IEnumerator FadeOut()
    {
        var isLeavingLobby = !m_bIsFromBattleMap && m_bIsToBattleMap;
        if (isLeavingLobby)
        {
            Hub.VFX_FadeOutLine.SetActive(true);
            // their pages have just closed, and the menu behind would flash up
            if (Hub.m_bIsTournament || Hub.timeAttack_Manager.m_bisTimeAttackBattle)
                Hub.HideLobbyMenu();
            yield return Wait.Seconds(0.05f);
            SelectMapPanel.Instance?.StartBgCameraZoomIn();
            if (!Hub.m_bIsBattleQuest)
                Hub.HideUIAtFade();
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.NextFrame;
        Fade(0, 1, 0.3f);
        yield return Wait.Seconds(0.35f);
        if (isLeavingLobby && Hub.m_bIsBattleQuest)
            Hub.HideUIAtFade();
        GameMain.Instance!.ChangeSceneAfterFadeOut();
    }

    IEnumerator FadeIn()
    {
        yield return Wait.NextFrame;
        Hub.VFX_FadeOutLine.SetActive(false);
        Fade(1, 0, 0.25f);
        yield return Wait.Seconds(m_bIsToBattleMap ? 0.6f : 0.4f);
        Objects.DestroyNow(Object);
        Hub.BlockCollider(false);
        Hub.ReopenAfterLoading();
        Hub.bLoadingFadeOn = false;
    }

    void Fade(float from, float to, float seconds) =>
        Tweens.Value(Object, from, to, alpha => sprBg.Alpha = alpha, new(seconds, Ease: Eases.Linear));
}
