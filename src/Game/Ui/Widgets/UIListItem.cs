using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One of the few objects of a long list, and the data row that it shows at the moment.</summary>
public sealed class UIListItem(SceneObject target)
{
    public SceneObject Target => target;
    public int Index { get; internal set; } = -1;
}
