using System.Text.Json.Serialization;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>A player's friends, and what passes between them.</summary>
public sealed class FriendBook
{
    public List<Friend> Friends { get; set; } = [];
    /// <summary>Who asks for the player's friendship.</summary>
    public List<int> Asking { get; set; } = [];
    /// <summary>Whom the player has asked, and when.</summary>
    public Dictionary<int, long> Asked { get; set; } = [];
    public List<FriendGift> Gifts { get; set; } = [];
    /// <summary>How many strangers have been suggested; the next ones follow after them.</summary>
    public int Suggested { get; set; }

    public int GiftsTakenToday { get; set; }
    public int GiftsSentToday { get; set; }

    [JsonIgnore]
    public IEnumerable<SimulatedPlayer> Players => Friends.Select(friend => SimulatedPlayer.Find(friend.Index)!);

    public bool IsFriend(int index) => Friends.Exists(friend => friend.Index == index);

    public bool IsFull => Friends.Count >= PeopleRules.MostFriends;
}
