namespace Ostrelle.Game;

/// <summary>A screen that may take the back key.</summary>
public interface IBackKey
{
    /// <summary>True when the key was meant for this screen; it has acted on it then.</summary>
    bool CheckBackKey();
}
