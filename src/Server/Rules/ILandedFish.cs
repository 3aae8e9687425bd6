namespace Ostrelle.Server;

/// <summary>A feature that counts the fish a player lands.</summary>
public interface ILandedFish
{
    void Count(Account account, Catch fish);
}
