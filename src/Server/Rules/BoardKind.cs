namespace Ostrelle.Server;

/// <summary>The two tabs of the boards that compare catches.</summary>
public enum BoardKind
{
    Friends = 1,
    Rivals = 2,
}
