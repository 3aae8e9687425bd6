using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Every packet the server knows, with the record it carries and the method that answers it.</summary>
public sealed class PacketTable
{
    /// <summary>Clients before this version mean something else by a few numbers.</summary>
    const int NewMeanings = 100;

    readonly Dictionary<int, Packet> packets = [], older = [];

    public Packet? Find(int number) => packets.GetValueOrDefault(number);

    /// <summary>What an older client means by a number that has got another meaning since.</summary>
    public Packet? FindOlder(int number, int clientVersion) => clientVersion is > 0 and < NewMeanings ? older.GetValueOrDefault(number) : null;

    public IReadOnlyCollection<int> Numbers => packets.Keys;

    /// <summary>A question that anybody may ask, also before the login.</summary>
    public void Open<TRequest>(int number, Func<TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        packets.Add(number, new(typeof(TRequest), PacketKind.Open, (_, request) => answer((TRequest)request)));

    /// <summary>The same in two steps. What the first one changes is stored before the second begins.</summary>
    public void Open<TRequest>(int number, Action<TRequest> first, Func<TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        packets.Add(number, new(typeof(TRequest), PacketKind.Open, (_, request) => answer((TRequest)request))
        {
            First = new(typeof(TRequest), PacketKind.Open, (_, request) =>
            {
                first((TRequest)request);
                return new Result_Code();
            }),
        });

    /// <summary>The same for an answer that takes long. What it reads and writes it leaves to the <see cref="TransactionQueue"/>.</summary>
    public void OpenSlow<TRequest>(int number, Func<TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        packets.Add(number, new(typeof(TRequest), PacketKind.Slow, (_, request) => answer((TRequest)request)));

    /// <summary>A question about the player's own state. What the answer does to the account is not kept.</summary>
    public void Ask<TRequest>(int number, Func<Account, TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        packets.Add(number, new(typeof(TRequest), PacketKind.Ask, (account, request) => answer(account!, (TRequest)request)));

    public void Ask(int number, Func<Account, Result_JsonBase> answer) => Ask<ShortHeader>(number, (account, _) => answer(account));

    /// <summary>A request that changes the player's state: kept when it is granted, and answered again, not done again, when it is repeated.</summary>
    public void Change<TRequest>(int number, Func<Account, TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        packets.Add(number, Changing(answer));

    /// <summary>The same in two steps. The first one is stored before the second begins.</summary>
    public void Change<TRequest>(int number, Func<Account, TRequest, Result_JsonBase> first, Func<Account, TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        packets.Add(number, Changing(answer) with { First = Changing(first) });

    /// <summary>The same from an older client.</summary>
    public void ChangeOlder<TRequest>(int number, Func<Account, TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        older.Add(number, Changing(answer));

    public void Change(int number, Func<Account, Result_JsonBase> answer) => Change<ShortHeader>(number, (account, _) => answer(account));

    static Packet Changing<TRequest>(Func<Account, TRequest, Result_JsonBase> answer) where TRequest : ShortHeader =>
        new(typeof(TRequest), PacketKind.Change, (account, request) => answer(account!, (TRequest)request));
}
