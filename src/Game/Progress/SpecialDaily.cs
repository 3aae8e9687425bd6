using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The seven special days.</summary>
public sealed partial class SpecialDaily : Component, IBackKey
{
    public bool CheckBackKey() => false;
}
