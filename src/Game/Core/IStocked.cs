namespace Ostrelle.Game;

/// <summary>Something of which there are many alike.</summary>
public interface IStocked
{
    int Id { get; }
    int Quantity { get; set; }
}
