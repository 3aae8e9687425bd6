/*
 * Takes a duel from the choice of an opponent to its outcome. GoRivalBattle or GoFriendBattle
 * remembers the opponent and sets IsFriendBattle, which later picks the packets for start, log and
 * result. StartRivalBattle asks for the duel, and OnReceiveBattleStart fills rivalBattleData and
 * begins Run. Every landed or lost fish sends a log, until SendResult hands the run in or
 * SendRetry starts it over. The two View requests fetch an outcome without a duel; in both cases
 * the board reads the battleResult infos, so these are set beforehand.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;
using Person = Ostrelle.Protocol.Result_3002.Result_3002_Data;

namespace Ostrelle.Game;

// The duel: who meets whom, what the server hears of each fish, and how it ended. Among friends no points are fought for.
public sealed partial class RivalManager
{
    /// <summary>
    /// The result number of an undecided duel; Settle turns it into null, so no board opens.
    /// </summary>
    const int Unanswered = 3;

    /// <summary>
    /// Kept from the choice of the opponent until StartRivalBattle puts it into the request.
    /// </summary>
    int battle_requestUserIndex;
    Result_7405.Result_7405_Data rivalBattleData = new();
    AudioSource audio = null!;

    public bool m_bIsRivalBattle;
    public bool IsFriendBattle;

    /// <summary>Energy for a duel, and until when a friend's invitation holds; 0 for ever.</summary>
    public int battleUseEnergy = RunRules.DuelEnergy;
    public long friendBattleEndTime;

    public FishRun Run { get; } = new();
    public int currentBattleRetryCount { get; private set; }

    /// <summary>Both sides as the board of the end shows them.</summary>
    public BattleUserInfo battleResultMyInfo { get; private set; } = new();
    public BattleUserInfo battleResultOtherInfo { get; private set; } = new();

    /// <summary>
    /// Read from the fight screen, so a fish can be booked only while RivalBattleUI lives; without
    /// it this throws.
    /// </summary>
    static int Time => RivalBattleUI.Instance!.GetBattleTime();

    /// <summary>Writes minutes and seconds; tells how long that is.</summary>
    public static int TimeStr(int milliseconds, Span<char> text)
    {
        // Minutes are not padded and the rest of a second is dropped: 125,900 ms gives 2 minutes
        // and 125 % 60 = 5 seconds, so "2:05". If the span is too short, TryWrite fails and the
        // length is 0.
        text.TryWrite($"{milliseconds / 60_000}:{milliseconds / 1000 % 60:D2}", out var length);
        return length;
    }

    public static string TimeText(int milliseconds)
    {
        // Twelve characters are enough: the largest int gives "35791:23", which takes eight.
        Span<char> text = stackalloc char[12];
        return text[..TimeStr(milliseconds, text)].ToString();
    }

    public override void Created() => audio = Object.Add<AudioSource>();

    public void PlaySound(SoundNum soundNum)
    {
        // Read for every sound, so a changed setting counts from the next one on.
        audio.Volume = SettingData.Instance.soundVolume;
        // Clips are found by the enum member's name, so renaming a SoundNum member means renaming
        // its clip.
        audio.PlayOnce(AudioClips.Get(soundNum.ToString()));
    }

    // ---- choosing an opponent

    public void GoRivalBattle(RivalRankData other)
    {
        (IsFriendBattle, battle_requestUserIndex, battleResultOtherInfo) = (false, other.uIndex, Info(other));
        RivalPopup.Instance?.popupRoot.SetActive(false);
        Hub.GoRivalBattle();
    }

    public void GoFriendBattle(Person friend)
    {
        (IsFriendBattle, battle_requestUserIndex, battleResultOtherInfo) = (true, friend.fuserIndex, Info(friend));
        // Only an invitation received from the friend has an end; any other kind gets 0.
        friendBattleEndTime = FriendID.KindOf(friend, ServerClock.UtcNowMilliseconds) == RivalBattleKind.ReceiveBattle ? friend.otherDelTime : 0;
        Friend_Panel.Instance?.mainWindow.SetActive(false);
        Hub.GoRivalBattle();
    }

    /// <summary>
    /// A null row keeps the info from before, so a caller needn't check whether it found one.
    /// </summary>
    public void SetBattleResultUserInfo(RivalRankData? own) => battleResultMyInfo = own is null ? battleResultMyInfo : Info(own);
    public void SetFriendBattleResultUserInfo(Person? own) => battleResultMyInfo = own is null ? battleResultMyInfo : Info(own);

    static BattleUserInfo Info(RivalRankData row) => new()
    {
        ranking = row.ranking, uIndex = row.uIndex, nickName = row.nickName, userLv = row.userLv, so_userid = row.so_userid,
        profileURL = row.profileURL, score = row.score,
    };

    /// <summary>
    /// Ranking and score aren't filled from a friend's row and keep their defaults.
    /// </summary>
    static BattleUserInfo Info(Person row) => new()
    {
        uIndex = row.fuserIndex, nickName = row.username, userLv = row.userLv, so_userid = row.so_userid, profileURL = row.profileURL,
    };

    // ---- the duel

    public void StartRivalBattle() => Server.Ask(this, IsFriendBattle ? 7412 : 7405,
        IsFriendBattle ? new Json_7412 { bUserIndex = battle_requestUserIndex } : new Json_7405 { bUserIndex = battle_requestUserIndex },
        OnReceiveBattleStart, static reply => Hub.RivalBattleEnterDone(reply?.Code ?? -1));

    void OnReceiveBattleStart(Reply reply)
    {
        if (IsFriendBattle)
            Friend_Panel.Instance?.CloseFriendPanel();
        // Both kinds of duel are read as Result_7405, whichever packet was asked.
        rivalBattleData = reply.Read<Result_7405>().data;
        Player.energy = rivalBattleData.myEnergy;
        // Places, and the opponent's score, are taken from the infos kept earlier, so the versus
        // screen shows the same places as the board at the end.
        rivalBattleData.my_user_info.ranking = battleResultMyInfo.ranking;
        (rivalBattleData.b_user_info.ranking, rivalBattleData.b_user_info.score) = (battleResultOtherInfo.ranking, battleResultOtherInfo.score);
        // Tells the fight screen to compare with the opponent's actual run instead of showing an
        // old best.
        rivalBattleData.b_user_info.bExistLog = rivalBattleData.other_battle == 1;
        currentBattleRetryCount = 0;
        // Filled before the hub hears that entering is done, so fish and grade can be read from
        // then on.
        Run.Begin(rivalBattleData.fishList);
        Hub.ChangeSelectMapToBattleMap_030();
        Hub.RivalBattleEnterDone(reply.Code);
    }

    public BattleUserInfo GetBattleUserInfo(bool bMyInfo) => bMyInfo ? rivalBattleData.my_user_info : rivalBattleData.b_user_info;
    public int GetRivalBattleFishID() => Run.Fish;
    public int GetRivalBattleFishGrade() => Run.Grade;

    public void CatchRivalBattleFish()
    {
        // The landing is booked first, because the log sent below takes its time from Run.
        Run.Land(Time);
        Server.RivalBattle_Fish_Catch(0, 0, 0, 0, 0, 0);
        SendRivalBattleLog();
    }

    public void FailRivalBattleFish()
    {
        // Only the log's time changes; the count and the last time, which are handed in as the
        // result, aren't touched here.
        Run.currentBattleLogTime = Time;
        SendRivalBattleLog();
    }

    void SendRivalBattleLog()
    {
        // The fight's figures are copied from the server's current log; the duel's index and the
        // time are added from here.
        var log = Server.BattleLogJson;
        var record = new Json_7406
        {
            battleIndex = rivalBattleData.battleIndex, fishid = log.fishid, fishgrade = log.fishgrade, fishwe = log.fishwe, bSuccess = log.bSuccess,
            battleTime = Run.currentBattleLogTime, reeling = log.reeling, powerUPFlag = log.powerUPFlag, comboCount = log.comboCount,
        };
        Server.Send(new(IsFriendBattle ? 7413 : 7406, record) { Locks = true, Waits = true });
    }

    /// <param name="done">Gets the outcome, if there is one to show.</param>
    public void SendResult(Action<RivalBattleResultData?> done) =>
        Server.Send(new(IsFriendBattle ? 7415 : 7408, GetResultPacket())
        {
            Locks = true,
            Waits = true,
            Apply = reply => done(reply.IsOk ? Settle(reply.Read<Result_7408>().data) : null),
            OnNoReply = () => done(null),
        });

    /// <summary>
    /// One record serves both result packets, 7408 and 7415.
    /// </summary>
    Json_7408 GetResultPacket() => new()
    {
        battleIndex = rivalBattleData.battleIndex, bUserIndex = rivalBattleData.b_user_info.uIndex,
        fishCount = Run.Landed, battleTime = Run.currentBattleLastTime,
    };

    /// <summary>
    /// Books energy, and league progress outside friends' duels, even when the duel is undecided
    /// and null comes back. The player's count and time are overwritten from Run, so the board
    /// shows the run just handed in.
    /// </summary>
    RivalBattleResultData? Settle(RivalBattleResultData data)
    {
        if (!IsFriendBattle)
            Player.SetProgress(data.myLv, data.uExp, data.nExp, data.tExp);
        Player.SetEnergy(data.myEnergy, data.myEnergyTime);
        (data.myCount, data.myTime) = (Run.Landed, Run.currentBattleLastTime);
        return data.result == Unanswered ? null : data;
    }

    /// <summary>The same fish once more.</summary>
    public void SendRetry(Action<bool> done) => Server.Send(new(7407, new Json_7407 { battleIndex = rivalBattleData.battleIndex })
    {
        Locks = true,
        Waits = true,
        Apply = reply =>
        {
            if (reply.IsOk)
            {
                // The balance is taken from the reply as it is; no price is subtracted here.
                Player.bucks = Player.tempBucks = reply.Data.Int("bucks");
                // Only a paid retry counts, and this count is what keeps ShowResult from offering
                // another.
                currentBattleRetryCount++;
                Run.Restart();
            }
            else
                Popups.ShowFailed();
            // Comes after Restart, because the screen goes back to fishing with this same run.
            // Without a reply, done gets false and the run stays as it was.
            done(reply.IsOk);
        },
        OnNoReply = () => done(false),
    });

    // ---- the outcome of a finished duel, seen later

    /// <param name="seen">Gets the outcome when the board has closed.</param>
    public void SendRequestFinalResult(RivalRankData other, long battleIndex, Action<int> seen)
    {
        (IsFriendBattle, battleResultOtherInfo) = (false, Info(other));
        // The kind of duel and the opponent are set before asking, as the board reads them once
        // the reply opens it.
        View(7409, new Json_7409 { battleIndex = battleIndex, bUserIndex = other.uIndex }, seen);
    }

    /// <inheritdoc cref="SendRequestFinalResult"/>
    public void SendViewFriendBattleResult(Person friend, Action<int> seen)
    {
        (IsFriendBattle, battleResultOtherInfo) = (true, Info(friend));
        View(7414, new Json_7414 { battleIndex = friend.withBIndex, bUserIndex = friend.fuserIndex, type = 1 }, seen);
    }

    static void View(int packet, GameJsonDataHeader record, Action<int> seen) => Server.Send(new(packet, record)
    {
        Locks = true,
        Apply = reply => OnReceiveFinalResult(reply, seen),
    });

    /// <summary>
    /// Opens the board without Settle, so counts and times are those of the reply, and neither
    /// energy nor progress is booked. If the reply is a failure, seen isn't called, and a popup
    /// tells of it for codes 0 and 2.
    /// </summary>
    static void OnReceiveFinalResult(Reply reply, Action<int> seen)
    {
        if (reply.IsOk)
            RivalBattlFinalResult.Open(reply.Read<Result_7408>().data, seen);
        else if (reply.Code is 0 or 2)
            Popups.ShowFailed();
    }
}
