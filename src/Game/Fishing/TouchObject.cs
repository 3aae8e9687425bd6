using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Takes the touches that <see cref="TouchManager"/> hands out.</summary>
public interface TouchObject
{
    void TouchBegin(Touch touch);
    void TouchMoved(Touch touch);
    void TouchEnded(Touch touch);
}
