/*
 * Offers the living card through Instance and reports the back key as not handled.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The player's own card.</summary>
public sealed partial class PlyaerInfo_Panel2 : Component, IBackKey
{
    public static PlyaerInfo_Panel2? Instance => Living<PlyaerInfo_Panel2>.One;
    public bool CheckBackKey() => false;
}
