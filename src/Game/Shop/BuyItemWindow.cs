using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The quick purchase of an item.</summary>
public sealed partial class BuyItemWindow : Component, IBackKey
{
    public static BuyItemWindow? Instance => Living<BuyItemWindow>.One;
    public bool IsActive => false;
    public bool CheckBackKey() => false;
}
