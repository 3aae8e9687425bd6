using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The quests of single fishing spots.</summary>
public sealed partial class SpotAlbumQuestMgr : Component
{
    public int Count => 0;
}
