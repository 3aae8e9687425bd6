using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class VeskUI_Control
{
    public ReddotManager reddots = null!;
}

/// <summary>Says where something waits: red dots for a free draw or gear that can be upgraded, and the button of free bucks.</summary>
public sealed class ReddotManager : Component
{
    const float Pause = 0.5f;

    bool syncDone, m_bIsSetAlram;
    float checkTime;

    public SceneObject gotchaReddot = null!, gotchaReddotBattle = null!, invenRedDotLobby = null!, invenRedDotBattle = null!;

    /// <summary>When the next draw is free, on the game's clock.</summary>
    public long normalGotchaTime, specialGotchaTime;

    public static ReddotManager? Instance => Living<ReddotManager>.One;

    public override void Created()
    {
        foreach (var dot in (SceneObject[])[gotchaReddot, gotchaReddotBattle, invenRedDotLobby, invenRedDotBattle])
            dot.SetActive(false);
    }

    /// <summary>Asks the server for the free draws.</summary>
    public void Init()
    {
        syncDone = false;
        StartRoutine(Sync());
    }

    public void SetInvenRedDot()
    {
        var canUpgrade = Player.Instance.inventory.CheckCanUpgrade();
        invenRedDotLobby.SetActive(canUpgrade);
        invenRedDotBattle.SetActive(canUpgrade);
    }

    public void SetRedDot(long now)
    {
        var isFree = IsFree(now);
        gotchaReddot.SetActive(isFree);
        gotchaReddotBattle.SetActive(isFree);
        if (isFree)
            GotchaUI.Instance?.SetFreeBtn();
        syncDone = true;
    }

    /// <summary>The server is asked again once a draw should be free and no dot says so.</summary>
    public override void Update()
    {
        checkTime += GameTime.RealDelta;
        if (checkTime <= Pause)
            return;
        checkTime = 0;
        if (!syncDone)
            return;
        // spare copies come from draws, packs, mail and the shop
        SetInvenRedDot();
        Hub.ShowFreeBucks();
        if (GotchaUI.Instance is { IsActive: true } draw)
            draw.SetFreeBtn();
        else if (IsFree(ServerClock.UtcNowMilliseconds) && !gotchaReddot.ActiveSelf)
            Init();
    }

    bool IsFree(long now) => now >= normalGotchaTime || now >= specialGotchaTime;

    IEnumerator Sync()
    {
        yield return Wait.Until(static () => Server.get4008Complete);
        Server.Send(new(5016) { Apply = Apply });
    }

    void Apply(Reply reply)
    {
        if (!reply.HasData)
            return;
        normalGotchaTime = reply.Data.Long("t1000_time");
        specialGotchaTime = reply.Data.Long("t1001_time");
        Player.Instance.GotchaPoint = reply.Data.Int("token");
        SetRedDot(ServerClock.UtcNowMilliseconds);
        if (m_bIsSetAlram)
            return;
        m_bIsSetAlram = true;
        Hub.SetGotchaAlram();
    }
}
