/*
 * Gives the lobby its picture of the player: notices, counts for the red dots, league and time
 * attack places, energy and money. Most answers are put together from the account and from
 * services such as League and HotTime, and change nothing. Three calls do change the account:
 * PayAdvert pays a buck after a pause, Attend gives the day's stamp and mails its reward, and
 * EndLesson marks a lesson as done, which ends what other packets allow for free during it.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>What the game asks to know where the player stands: energy, maps, lessons, stamps, red dots.</summary>
public sealed class LobbyPackets(
    GameTables tables, Rewards rewards, TimeAttackPackets timeAttack, League league, HotTime hotTime, Pictures pictures, GameClock clock) : IPackets
{
    /// <summary>Tells the client that there are no new stamps; the stamps themselves come along.</summary>
    const int NothingNew = 2;
    const int AdvertBucks = 1;
    static readonly TimeSpan AdvertPause = TimeSpan.FromHours(1);

    /// <summary>How often hooked fish rage, from a fish id up: ordinary, rare and boss fish.</summary>
    public static readonly List<Result_2070.FishRageData> Rages =
    [
        new() { fGrade = 0, crazyTime = 9, crazyRandomTime = 6, crazy2Ratio = 10, crazy3Ratio = 3 },
        new() { fGrade = 500, crazyTime = 9, crazyRandomTime = 6, crazy2Ratio = 15, crazy3Ratio = 5 },
        new() { fGrade = 700, crazyTime = 15, crazyRandomTime = 6, crazy2Ratio = 5, crazy3Ratio = 0 },
    ];

    public void Register(PacketTable packets)
    {
        // Answered without an account, so it tells the terms of the advert and not whether this
        // player may have it now; PayAdvert checks that.
        packets.Open<ShortHeader>(2020, _ => new Result_2020 { data = { adStatus = 1, freeBucks = AdvertBucks, adTime = (int)AdvertPause.TotalSeconds } });
        packets.Change(2030, PayAdvert);
        packets.Ask(2040, Notices);
        packets.Ask(2070, Status);
        packets.Ask(2090, _ => new Result_Code());
        packets.Ask(4000, Balance);
        packets.Change(4012, Attend);
        // Lessons are sent in the order of the array, so the first entry is the one that EndLesson
        // knows as number 1.
        packets.Ask(4013, account => new Result_4013 { data = { helpList = [.. account.Lessons.Select(done => done ? 1 : 0)] } });
        packets.Change<Json_4014>(4014, EndLesson);
    }

    /// <summary>
    /// The list is empty for newcomers, and also without pictures, as a notice consists of one.
    /// </summary>
    Result_2040 Notices(Account account) => new()
    {
        data = { notice = pictures.AreThere && !account.IsNewcomer(clock) ? [Notice(2, "notice_gold_fish")] : [] },
    };

    /// <summary>Its button only closes it.</summary>
    Result_2040.NoticeData Notice(int number, string picture) => new()
    {
        nIndex = number, bodyURL = pictures.Url(picture), stTime = clock.ThisWeek, endTime = clock.NextWeek,
    };

    Result_2070 Status(Account account)
    {
        // Taken once, so that the league and the time attack end at the same moment in the answer
        // even if the day turns meanwhile.
        var nextDay = clock.NextDay;
        return new()
        {
            data =
            {
                mailCount = account.Mail.Count(mail => mail.CanBeTaken(clock.Now)),
                fInviteCount = account.Friends.Asking.Count, fMessageCount = account.Friends.Gifts.Count,
                rivalGroup = league.GroupOf(account), rivalRank = league.Group(account).PlaceOf(account), rivalPoint = account.League.Points,
                rivalResult = account.LastLeague.IsNews ? 1 : 0, rivalTimes = clock.Today,
                spot_fish = [.. Road.Maps.Select(map => account.SpeciesCaughtOn(map).Count())],
                // The lobby asks again as soon as a period has ended, also when nobody takes part.
                rivalEndTime = nextDay, timeAttackEndTime = nextDay, timeAttackRank = timeAttack.Place(account),
                end_hot_time = hotTime.End, hot_time_energy = HotTime.CastCost, original_energy = Energy.CastCosts(account)[1],
                rareCrazy2Ratio = 5, fish_List = Rages,
            },
        };
    }

    /// <summary>
    /// The clock's time goes along with the time of the next energy point, so the client can count
    /// down without relying on its own clock.
    /// </summary>
    Result_4000 Balance(Account account) => new()
    {
        data =
        {
            energy = account.Energy, energytime = Energy.NextPoint(account), curTime = clock.Now, e_charge_time = Energy.SecondsForOne,
            gold = account.Coins, gem = account.Bucks, ring = account.GotchaPoints,
            energy_list = [.. hotTime.CastCosts(account).Select(cost => new Result_4000.EnergyCostData { code = cost.Key, minusEnergy = cost.Value })],
        },
    };

    Result_2030 PayAdvert(Account account)
    {
        // Asks whether an hour ago is at or after the last payment: paid at 12:00, the next is due
        // from 13:00 on.
        Rule.Require(clock.In(-AdvertPause) >= account.LastAdvert, "the last advert was paid a moment ago");
        account.LastAdvert = clock.Now;
        account.Bucks += AdvertBucks;
        return new() { data = { bucks = account.Bucks } };
    }

    Result_4012 Attend(Account account)
    {
        var stamps = account.Attendance;
        // A day already stamped changes nothing and sends no mail. As the comparison is not for
        // equality, a clock set back gives no second stamp either.
        if (stamps.Day >= clock.Today)
            return new() { ret = NothingNew, data = { conCount = stamps.Stamps } };

        stamps.Day = clock.Today;
        // Goes round the table and starts over after its end. With 28 rewards, 0 becomes 1, 27
        // becomes 28, and 28 becomes 1 again.
        stamps.Stamps = stamps.Stamps % tables.Attendance.Count + 1;
        // Stamps count from 1 and rows from 0.
        var reward = tables.Attendance[stamps.Stamps - 1];
        // The title is found by counting on from BeforeFirstDay, so the titles of the days must
        // follow it without a gap, one for each row of the table.
        rewards.Send(account, MailTitle.BeforeFirstDay + stamps.Stamps, reward.rewardItemType, reward.rewardItemAmount);
        return new() { data = { newMail = 1, conCount = stamps.Stamps } };
    }

    static Result_Code EndLesson(Account account, Json_4014 request)
    {
        // The client counts lessons from 1, so the array's length is itself a valid number.
        Rule.Require(request.helpNum >= 1 && request.helpNum <= account.Lessons.Length, "there is no such lesson");
        // This can't be taken back here, and sending it again changes nothing. From now on the
        // draw lesson's box and the free repair or upgrade of that lesson are refused.
        account.Lessons[request.helpNum - 1] = true;
        return new();
    }
}
