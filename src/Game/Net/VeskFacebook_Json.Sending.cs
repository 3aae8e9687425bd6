using System.Collections;
using System.Text.RegularExpressions;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class VeskFacebook_Json
{
    const int GameId = 1000000;

    readonly Queue<PacketItem> waiting = [];
    PacketItem? locking;
    long lastTime;

    /// <summary>A locking request is under way; others wait, or are dropped if they would lock too.</summary>
    public bool NetworkLocked => locking is not null;

    /// <summary>The machine's own server is always there; another one needs a network.</summary>
    public bool IsServerReachable => Network.IsAvailable || GlobalData.Str_Server_Ip is "" or "127.0.0.1" or "localhost";

    /// <summary>Which packets are written to the log in the clear: 0 all, a number only that one.</summary>
    public int checkPacket { get; set; } = -1;

    /// <summary>Asks with the header alone.</summary>
    public void SetJsonData(int packet, bool bLocking, OnServerReturn? onReturn = null) =>
        Send(new(packet) { Locks = bLocking, OnReturn = onReturn });

    /// <summary>Asks with a body of one's own.</summary>
    public void SetJsonData(int packet, ShortHeader record, bool bLocking, OnServerReturn? onReturn = null) =>
        Send(new(packet, record) { Locks = bLocking, OnReturn = onReturn });

    /// <summary>The one way out. The first try leaves before this returns.</summary>
    public void Send(PacketItem packet)
    {
        if (!NetworkLocked)
            Start(packet);
        else if (packet.Waits || !packet.Locks)
            waiting.Enqueue(packet);
        else
            packet.OnNoReply?.Invoke();
    }

    public override void Update()
    {
        while (!NetworkLocked && waiting.TryDequeue(out var next))
            Start(next);
    }

    void Start(PacketItem packet)
    {
        FillHeader(packet.Record);
        var text = Json.Write(packet.Record);
        if (packet.Locks)
            locking = packet;
        StartRoutine(SendData(packet, text));
    }

    void FillHeader(ShortHeader header)
    {
        // Two equal requests in one millisecond would look like one that is repeated.
        lastTime = Math.Max(ServerClock.UtcNowMilliseconds, lastTime + 1);
        header.comm = Support.getHeaderDeviceName();
        header.facebookid = GlobalData.facebookID;
        header.idfa = GlobalData.mIDFA;
        header.userIndex = GlobalData.userIndexID;
        header.gamever = GlobalData.ClientVersion;
        header.gameid = GameId;
        header.time = lastTime;
        if (header is GameJsonDataHeader full)
        {
            full.phoneNum = "-1";
            full.countrycode = Support.GetContryCode();
            full.coCode = GlobalData.AppContryCode;
        }
    }

    IEnumerator SendData(PacketItem packet, string text)
    {
        var call = new ServerCall(GlobalData.Str_Server_Ip, packet.Number, text);
        LogPacket(packet, $"FJON_SEND!  port = {ServerLink.Ports.Of(packet.Number)}  socket = {packet.Number} data = ", text);
        yield return call.Run();
        if (locking == packet)
            locking = null;
        if (call.IsAnswered)
            Receive(packet, call);
        else
            Fail(packet);
    }

    void Receive(PacketItem packet, ServerCall call)
    {
        try
        {
            var text = call.Read();
            LogPacket(packet, $"FJON_Get!  Socket={packet.Number} data Decrypt =", text);
            if (GetResult_Json(packet, text))
                packet.OnReturn?.Invoke(text);
        }
        catch (Exception exception)
        {
            Log.Error($"error on network:{packet.Number},{exception}");
            Hub.blockPanel.SetActive(false);
            // the login would wait for what can't come any more
            if (packet.OnNoReply is null && FaceBookID_Login_UI.Instance is not null)
                Popup(MessageBook.ConnectionLost);
            EndWithoutReply(packet);
        }
    }

    void Fail(PacketItem packet)
    {
        switch (packet.Number)
        {
            case 6006 or 6024:
                if (m_bResult_Rank)
                    Hub.BattleResult_grp?.ShowError(Hub.m_SourceTextData.GetSyncError());
                break;
            case 5009:
                Popups.ShowFailed();
                break;
            default:
                Hub.blockPanel.SetActive(false);
                Popup(MessageBook.ConnectionLost);
                break;
        }
        EndWithoutReply(packet);
    }

    void EndWithoutReply(PacketItem packet)
    {
        isGearUncertain |= ChangeGear.Contains(packet.Number);
        packet.OnNoReply?.Invoke();
    }

    void LogPacket(PacketItem packet, string start, string text)
    {
        if (checkPacket == 0 || checkPacket == packet.Number)
            Log.Info(start + Receipts().Replace(text, "$1\"\""));
    }

    /// <summary>Receipts and their signatures are worth money, and a password is nobody's business.</summary>
    [GeneratedRegex("""("(?:receiptdata|signdata|tid|password)":)"(?:[^"\\]|\\.)*["]""")]
    private static partial Regex Receipts();
}
