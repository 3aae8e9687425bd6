using static Ostrelle.Protocol.LessonRules;

namespace Ostrelle.Game;

// What a quick item does, told before it is spent.
public sealed partial class TutorialMgr
{
    public QuickItemInfo_Grp quickItemInfoGrp { get; set; } = null!;

    /// <summary>False when another lesson plays: then the item is used without a word.</summary>
    public bool QuickItemInfo(bool bPowerUp)
    {
        if (IsPlayingTutorial)
            return false;
        Play(bPowerUp ? PowerItem : FeverItem);
        RestRound(true);
        quickItemInfoGrp.Show(bPowerUp);
        return true;
    }

    /// <summary>It comes again at the next use, unless the player has had enough of it. False when it isn't open.</summary>
    public bool CloseQuickItemInfo()
    {
        if (!quickItemInfoGrp.root.Close())
            return false;
        if (quickItemInfoGrp.NoMore.Value)
            End();
        else
            CloseTutorial();
        return true;
    }

    public void UseQuickItem()
    {
        var isPower = m_iTutorialIndex == PowerItem;
        CloseQuickItemInfo();
        if (isPower)
            Hub.StartTempPower();
        else
            Hub.StartQuickSetTheHook();
    }
}
