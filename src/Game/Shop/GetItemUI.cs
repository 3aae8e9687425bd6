using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Shows an item that was received.</summary>
public sealed partial class GetItemUI : Component, IBackKey
{
    public static GetItemUI? Instance => Living<GetItemUI>.One;
    public bool CheckBackKey() => false;
}
