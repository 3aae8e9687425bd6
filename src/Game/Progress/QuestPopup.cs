namespace Ostrelle.Game;

/// <summary>Announces a quest when its map opens.</summary>
public static partial class QuestPopup
{
    public static void ResetShowQuest() { }
}
