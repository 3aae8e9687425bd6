using System.Text.Json;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Ostrelle.Server;

/// <summary>
/// The accounts and the last replies given to them, in one database file. A committed transaction is in the
/// operating system's hands, so it survives the sudden end of this process; a power cut can cost the last
/// moments, never the file. Only <see cref="TransactionQueue"/>'s thread uses it.
/// </summary>
public sealed class AccountStore : IDisposable
{
    /// <summary>A client repeats a request within a second. A day covers any machine that slept in between.</summary>
    static readonly TimeSpan ReplyLife = TimeSpan.FromDays(1);

    readonly SqliteConnection database;
    readonly SqliteCommand begin, commit, rollback, beginPart, endPart, rollbackPart, load, findDevice, findNickname, add, save, delete, findReply, keepReply;

    /// <param name="firstIndex">Of the accounts that are made here.</param>
    public AccountStore(string file, int firstIndex = 1)
    {
        database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            database.Open();
            // Copying the log back into the file waits for the disk, so it happens rarely.
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 10000; PRAGMA foreign_keys = ON;");
            Run("""
                CREATE TABLE IF NOT EXISTS accounts(
                    id INTEGER PRIMARY KEY AUTOINCREMENT,
                    device TEXT NOT NULL UNIQUE,
                    nickname TEXT NOT NULL UNIQUE COLLATE NOCASE,
                    document BLOB NOT NULL);
                CREATE TABLE IF NOT EXISTS replies(
                    account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
                    request BLOB NOT NULL,
                    reply BLOB NOT NULL,
                    given INTEGER NOT NULL,
                    PRIMARY KEY(account, request)) WITHOUT ROWID;
                """);
            Run("INSERT INTO sqlite_sequence SELECT 'accounts', $0 WHERE NOT EXISTS(SELECT 1 FROM sqlite_sequence WHERE name = 'accounts')", firstIndex - 1);
            begin = Prepare("BEGIN IMMEDIATE");
            commit = Prepare("COMMIT");
            rollback = Prepare("ROLLBACK");
            beginPart = Prepare("SAVEPOINT part");
            endPart = Prepare("RELEASE part");
            rollbackPart = Prepare("ROLLBACK TO part");
            load = Prepare("SELECT document FROM accounts WHERE id = $0", 1);
            findDevice = Prepare("SELECT document FROM accounts WHERE device = $0", 1);
            findNickname = Prepare("SELECT id FROM accounts WHERE nickname = $0", 1);
            add = Prepare("INSERT INTO accounts(device, nickname, document) VALUES($0, $1, $2) RETURNING id", 3);
            save = Prepare("UPDATE accounts SET device = $1, nickname = $2, document = $3 WHERE id = $0", 4);
            delete = Prepare("DELETE FROM accounts WHERE id = $0", 1);
            findReply = Prepare("SELECT reply FROM replies WHERE account = $0 AND request = $1", 2);
            keepReply = Prepare("INSERT OR REPLACE INTO replies VALUES($0, $1, $2, $3)", 4);
            Run("DELETE FROM replies WHERE given < $0", DateTimeOffset.UtcNow.Subtract(ReplyLife).ToUnixTimeSeconds());
        }
        catch
        {
            database.Dispose(); // Windows moves no open file, and a damaged one has to make room
            throw;
        }
    }

    /// <summary>A full disk ends a transaction by itself.</summary>
    bool IsInTransaction => raw.sqlite3_get_autocommit(database.Handle) == 0;

    /// <summary>Keeps what the work stored, or nothing of it when it throws.</summary>
    public T InTransaction<T>(Func<T> work)
    {
        begin.ExecuteNonQuery();
        try
        {
            var result = work();
            commit.ExecuteNonQuery();
            return result;
        }
        catch
        {
            if (IsInTransaction)
                rollback.ExecuteNonQuery();
            throw;
        }
    }

    /// <summary>The same for a part of a transaction: when the work throws, the rest of the transaction stands.</summary>
    public T InPart<T>(Func<T> work)
    {
        beginPart.ExecuteNonQuery();
        try
        {
            var result = work();
            endPart.ExecuteNonQuery();
            return result;
        }
        catch
        {
            if (IsInTransaction)
            {
                rollbackPart.ExecuteNonQuery();
                endPart.ExecuteNonQuery();
            }
            throw;
        }
    }

    /// <summary>Reads everything once.</summary>
    /// <exception cref="InvalidDataException">A part of the file is damaged.</exception>
    public void Check()
    {
        using var check = Prepare("PRAGMA quick_check(1)");
        if (check.ExecuteScalar() is not "ok")
            throw new InvalidDataException("the database is damaged");
        ReadAll();
        // the reader lets these pass
        using var hole = Prepare("SELECT 1 FROM accounts, json_tree(CAST(document AS TEXT)) WHERE type = 'null' AND typeof(key) = 'integer'");
        if (hole.ExecuteScalar() != null)
            throw new InvalidDataException("a list in an account has a hole");
    }

    /// <summary>Who is alone here is known by this id from now on: the id was lost, not the player.</summary>
    public void Recognize(string device)
    {
        if (FindByDevice(device) != null || ReadAll() is not [var only])
            return;
        only.Device = device;
        Save(only);
    }

    /// <summary>Writes all of it into an empty file.</summary>
    public void CopyTo(string file) => Run("VACUUM INTO $0", file);

    public Account? Load(int index) => Read(Fill(load, index));

    public Account? FindByDevice(string device) => Read(Fill(findDevice, device));

    public bool IsNicknameFree(string nickname) => Fill(findNickname, nickname).ExecuteScalar() is null;

    /// <summary>Stores a new account and gives it its index.</summary>
    public void Add(Account account)
    {
        account.Index = Convert.ToInt32(Fill(add, account.Device, account.Nickname, Document(account)).ExecuteScalar());
        Save(account);
    }

    public void Save(Account account) =>
        Fill(save, account.Index, account.Device, account.Nickname, Document(account)).ExecuteNonQuery();

    public void Delete(Account account) => Fill(delete, account.Index).ExecuteNonQuery();

    public byte[]? FindReply(Account account, byte[] request) => Fill(findReply, account.Index, request).ExecuteScalar() as byte[];

    public void KeepReply(Account account, byte[] request, byte[] reply) =>
        Fill(keepReply, account.Index, request, reply, DateTimeOffset.UtcNow.ToUnixTimeSeconds()).ExecuteNonQuery();

    public void Dispose() => database.Dispose();

    List<Account> ReadAll()
    {
        var accounts = new List<Account>();
        using var all = Prepare("SELECT document FROM accounts");
        using var documents = all.ExecuteReader();
        while (documents.Read())
            accounts.Add(Read((byte[])documents[0]));
        return accounts;
    }

    static byte[] Document(Account account) => JsonSerializer.SerializeToUtf8Bytes(account, AccountJson.Default.Account);

    static Account? Read(SqliteCommand command) => command.ExecuteScalar() is byte[] document ? Read(document) : null;

    static Account Read(byte[] document) =>
        JsonSerializer.Deserialize(document, AccountJson.Default.Account) ?? throw new InvalidDataException("an account is empty");

    internal SqliteCommand Prepare(string text, int parameters = 0)
    {
        var command = database.CreateCommand();
        command.CommandText = text;
        for (var i = 0; i < parameters; i++)
            command.Parameters.Add(new SqliteParameter { ParameterName = $"${i}" });
        return command;
    }

    internal static SqliteCommand Fill(SqliteCommand command, params ReadOnlySpan<object> values)
    {
        for (var i = 0; i < values.Length; i++)
            command.Parameters[i].Value = values[i];
        return command;
    }

    internal void Run(string text, params ReadOnlySpan<object> values)
    {
        using var command = Prepare(text, values.Length);
        Fill(command, values).ExecuteNonQuery();
    }
}
