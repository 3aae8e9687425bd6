using System.Diagnostics.CodeAnalysis;
using Ostrelle.Files;

namespace Ostrelle.Server;

/// <summary>
/// The games service of this machine: players with a password, whose progress lies beside the profiles and can be played from each.
/// Several servers may use it at once; the database lets them write one after the other. It is opened when somebody needs it, so a
/// guest neither waits for it nor suffers from its troubles. Only <see cref="TransactionQueue"/>'s thread uses it, and never waits for
/// its opening: that request is begun again afterwards.
/// </summary>
public sealed class GamesService(DataFolder folder, Action<string> logError) : IDisposable
{
    /// <summary>How the login names somebody who has signed in.</summary>
    public const int LoginType = 2;

    /// <summary>Above the guests of every profile, below the simulated players.</summary>
    const int FirstIndex = 500_001;

    const int LongestOpening = 10_000, Pause = 30;

    readonly AccountFile file = new(folder, logError, FirstIndex);
    Task<(AccountStore Accounts, Members Members)>? opening;

    public AccountStore Accounts => Opened.Accounts;
    public Members Members => Opened.Members;

    (AccountStore Accounts, Members Members) Opened => opening is { IsCompletedSuccessfully: true } ? opening.Result : throw new NotOpenException();

    /// <summary>Somebody needs it for the first time.</summary>
    public sealed class NotOpenException : Exception;

    /// <summary>For all who need it. After a failure the next one tries again.</summary>
    public Task Open()
    {
        lock (folder)
            return opening is null or { IsFaulted: true } ? opening = Task.Run(OpenFiles) : opening;
    }

    public static bool Holds(int index) => index >= FirstIndex;

    public bool Knows([NotNullWhen(true)] string? id) => Members.IsId(id) && Members.Exists(id);

    /// <summary>Waits until the player's progress can be reached, and tells what has become of it.</summary>
    public SavedProgress Find(string id)
    {
        Open().GetAwaiter().GetResult();
        return Knows(id) || file.Progress == SavedProgress.Lost ? file.Progress : SavedProgress.Missing;
    }

    /// <summary>A guest's progress is about to go on here. That must be stored before <see cref="TakeOver"/>, or nobody could tell whose it is.</summary>
    public static void Announce(Account guest, string id) => (guest.MovesTo, guest.Link) = (id, Guid.NewGuid());

    /// <summary>
    /// The guest's progress goes on here. The service stores it first; should the guest's side never be stored,
    /// <see cref="SettleTakeOver"/> decides who has it.
    /// </summary>
    public Account TakeOver(Account guest, string id)
    {
        var player = guest.MovedTo(id);
        if (!Accounts.IsNicknameFree(player.Nickname))
            (player.Nickname, player.NicknameIsTemporary) = (Nicknames.Free(Accounts), true);
        Accounts.Add(player);
        (guest.MovesTo, guest.HasMoved) = (null, true);
        return player;
    }

    /// <summary>
    /// Settles who has a guest's progress, and tells whether it has gone on here. The guest's own server may never have stored that: it was
    /// stopped in the middle of the link. While nobody has played with such a copy, the guest keeps the progress and the copy goes.
    /// </summary>
    public bool SettleTakeOver(Account guest) => guest.HasMoved || guest.MovesTo is { } id && Accounts.InTransaction(() =>
    {
        if (Accounts.FindByDevice(id) is not { } copy || copy.Link != guest.Link)
            return false;
        if (!copy.IsPlayed)
            Accounts.Delete(copy);
        return copy.IsPlayed;
    });

    /// <summary>Two that start together must not both mend a damaged file.</summary>
    async Task<(AccountStore, Members)> OpenFiles()
    {
        for (var waited = 0; waited < LongestOpening; waited += Pause)
        {
            using var turn = FolderLock.TryTake(folder, "opening.lock");
            if (turn == null)
            {
                await Task.Delay(Pause);
                continue;
            }
            var accounts = file.Open();
            return (accounts, new(accounts));
        }
        throw new IOException($"Another program holds '{folder.Path}'.");
    }

    public void Dispose()
    {
        if (opening is { IsCompletedSuccessfully: true })
            file.Dispose();
    }
}
