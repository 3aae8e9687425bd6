/*
 * Lists the mails that can be taken now and hands over the reward of one mail. Both steps put the
 * same question to the mail with the current game time, so what is listed is also what may be
 * taken. A mail is marked as taken before its reward is given.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The mailbox and its rewards.</summary>
public sealed class MailPackets(Rewards rewards, Gacha gacha, GameClock clock) : IPackets
{
    public void Register(PacketTable packets)
    {
        packets.Ask(4010, List);
        packets.Change<Json_4011>(4025, Take);
    }

    Result_4010 List(Account account)
    {
        var list = new Result_4010();
        foreach (var mail in account.Mail.Where(mail => mail.CanBeTaken(clock.Now)))
            list.AddList(mail.Index, mail.Title, mail.Reward, mail.Amount, mail.Expires);
        return list;
    }

    Result_JsonBase Take(Account account, Json_4011 request)
    {
        var mail = Rule.Find(account.Mail.Find(mail => mail.Index == request.mailIndex), "there is no such mail");
        Rule.Require(!mail.Taken, "the mail was taken already", Json_4011.TakenAlready);
        Rule.Require(mail.CanBeTaken(clock.Now), "the mail has expired", Json_4011.Expired);
        mail.Taken = true;
        if (PrizeIds.IsTicket(mail.Reward))
        {
            // An amount of 3 means three draws. ToList makes them here, once, before the reply is
            // put together.
            var prizes = Enumerable.Range(0, mail.Amount).Select(_ => gacha.DrawGear(account, isSpecial: mail.Reward != PrizeIds.NormalTicket)).ToList();
            return Gacha.Describe(account, prizes);
        }
        var gear = rewards.Give(account, mail.Reward, mail.Amount);
        // A reward that yields no gear is answered with row 0.
        return new Result_4011 { data = { rIndex = gear?.Row ?? 0 } };
    }
}
