/*
 * Keeps the members and their marks in two SQLite tables, through commands that the constructor
 * prepares once and each method fills anew. Add and Find lead from a name to an id, and the calls
 * about a single member take that id as their key; Board goes the other way, from a mark to its
 * members. Since the commands are shared by all calls, the readers are closed before a method
 * returns.
 */
using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Ostrelle.Server;

/// <summary>Who has an account with the games service, and the marks that the service keeps for them: achievements and high scores.</summary>
public sealed class Members
{
    const int IdSize = 16;

    readonly SqliteCommand add, find, exists, remove, raise, count, marks, board;

    public Members(AccountStore store)
    {
        // The tables come first because the statements below name them. NOCASE lets Anna and anna
        // clash in Add and match in Find, for ASCII letters only. The cascade works only on a
        // connection that enforces foreign keys.
        store.Run("""
            CREATE TABLE IF NOT EXISTS members(
                id TEXT PRIMARY KEY,
                name TEXT NOT NULL UNIQUE COLLATE NOCASE,
                salt BLOB NOT NULL,
                hash BLOB NOT NULL);
            CREATE TABLE IF NOT EXISTS marks(
                member TEXT NOT NULL REFERENCES members ON DELETE CASCADE,
                name TEXT NOT NULL,
                value INTEGER NOT NULL,
                PRIMARY KEY(member, name)) WITHOUT ROWID;
            """);
        // A name that is taken makes this insert no row instead of throwing, and Add reads the row
        // count to tell.
        add = store.Prepare("INSERT OR IGNORE INTO members VALUES($0, $1, $2, $3)", 4);
        find = store.Prepare("SELECT id, salt, hash FROM members WHERE name = $0", 1);
        exists = store.Prepare("SELECT 1 FROM members WHERE id = $0", 1);
        remove = store.Prepare("DELETE FROM members WHERE id = $0", 1);
        // A first report inserts the value as it is. If 50 is stored and 30 comes in, this one
        // keeps 50 and the next one makes it 80.
        raise = store.Prepare("INSERT INTO marks VALUES($0, $1, $2) ON CONFLICT DO UPDATE SET value = max(value, excluded.value)", 3);
        count = store.Prepare("INSERT INTO marks VALUES($0, $1, $2) ON CONFLICT DO UPDATE SET value = value + excluded.value", 3);
        marks = store.Prepare("SELECT name, value FROM marks WHERE member = $0", 1);
        board = store.Prepare("SELECT member, value FROM marks WHERE name = $0", 1);
    }

    /// <summary>
    /// Looks at the length alone: 16 bytes in hex are 32 characters. Whether a member has the id is
    /// for Exists to tell.
    /// </summary>
    public static bool IsId([NotNullWhen(true)] string? id) => id is { Length: 2 * IdSize };

    /// <summary>The id of the new member, which nobody can guess; none when the name is taken.</summary>
    public string? Add(string name, Password password)
    {
        var id = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(IdSize));
        return AccountStore.Fill(add, id, name, password.Salt, password.Hash).ExecuteNonQuery() > 0 ? id : null;
    }

    public (string Id, Password Password)? Find(string name)
    {
        using var row = AccountStore.Fill(find, name).ExecuteReader();
        return row.Read() ? (row.GetString(0), new((byte[])row[1], (byte[])row[2])) : null;
    }

    public bool Exists(string id) => AccountStore.Fill(exists, id).ExecuteScalar() != null;

    public void Remove(string id) => AccountStore.Fill(remove, id).ExecuteNonQuery();

    /// <summary>Adds to the mark, or keeps the highest that was ever reported.</summary>
    public void Mark(string id, string name, long value, bool adds) => AccountStore.Fill(adds ? count : raise, id, name, value).ExecuteNonQuery();

    public IReadOnlyList<(string Name, long Value)> MarksOf(string id) => Read(marks, id);

    /// <summary>Everybody who has that mark, by id.</summary>
    public IReadOnlyList<(string Id, long Value)> Board(string name) => Read(board, name);

    static List<(string, long)> Read(SqliteCommand command, string key)
    {
        var rows = new List<(string, long)>();
        using var reader = AccountStore.Fill(command, key).ExecuteReader();
        while (reader.Read())
            rows.Add((reader.GetString(0), reader.GetInt64(1)));
        return rows;
    }
}
