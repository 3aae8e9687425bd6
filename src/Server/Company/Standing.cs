namespace Ostrelle.Server;

/// <summary>Somebody's result in a contest.</summary>
public sealed record Standing(int Index, string Name, string Country, int Level, int Avatar, int Score, int Time)
{
    /// <summary>The avatar's number, as the packets carry it.</summary>
    public string Picture => Avatar.ToString();

    public static Standing Of(SimulatedPlayer player, int score, int time = 0) =>
        new(player.Index, player.Name, player.Country, player.Level, player.Avatar, score, time);

    public static Standing Of(Account account, int score, int time = 0) =>
        new(account.Index, account.Nickname, "", account.Level, account.Avatar, score, time);
}
