/*
 * Ties each draw to its store index, so that a member cast to int is the number GotchaDraw looks a
 * price up by.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The draws, by their numbers in the store.</summary>
public enum GOTCHA_TYPE
{
    NONE = 0,
    NORMAL10 = StoreIndex.TenDraws,
    PRESENTPOINT = StoreIndex.FriendPointDraw,
    NORMAL = StoreIndex.NormalDraw,
    SPECIAL = StoreIndex.SpecialDraw,
    SPECIAL5 = StoreIndex.FiveSpecialDraws,
    NORMALRING = StoreIndex.NormalDrawForShells,
    SPECIALRING = StoreIndex.SpecialDrawForShells,
}
