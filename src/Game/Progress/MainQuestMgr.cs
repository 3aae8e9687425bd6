using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The road of main quests.</summary>
public sealed partial class MainQuestMgr : Component
{
    public int lastQuestID = 1000;
    public bool IsMapOpen(int map) => map == 0;
    public void StartQuest(int questID) { }
}
