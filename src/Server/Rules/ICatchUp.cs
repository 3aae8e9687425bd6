namespace Ostrelle.Server;

/// <summary>A feature on which time works while the player is away: a day ends, a friend answers. It is asked before each request.</summary>
public interface ICatchUp
{
    void CatchUp(Account account);
}
