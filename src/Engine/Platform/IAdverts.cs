namespace Ostrelle.Engine;

public enum AdvertEnd
{
    Completed,
    Skipped,
    Failed,
}

/// <summary>Short films that earn the player something. Answers come on a later frame.</summary>
public interface IAdverts
{
    /// <summary>A film is loaded and can be shown.</summary>
    bool IsReady { get; }

    void Load(Action<bool> loaded);
    void Show(Action<AdvertEnd> ended);
}

/// <summary>Shows the game's own window in place of a bought film. Without a window there is no film to load.</summary>
public sealed class HouseAdverts : IAdverts
{
    /// <summary>Draws the film and says how it ended.</summary>
    public Action<Action<AdvertEnd>>? Window { get; set; }

    public bool IsReady { get; private set; }

    public void Load(Action<bool> loaded) => Platform.Later(() =>
    {
        IsReady = Window != null;
        loaded(IsReady);
    });

    public void Show(Action<AdvertEnd> ended)
    {
        var window = IsReady ? Window : null;
        IsReady = false;
        if (window == null)
            Platform.Later(() => ended(AdvertEnd.Failed));
        else
            window(end => Platform.Later(() => ended(end)));
    }
}
