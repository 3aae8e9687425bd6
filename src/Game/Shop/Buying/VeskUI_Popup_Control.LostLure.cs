using Ostrelle.Protocol;

namespace Ostrelle.Game;

// A lure that a fish took along.
public sealed partial class VeskUI_Popup_Control
{
    /// <summary>Known from the end of the fight until the rod is ready again.</summary>
    public LureData? LostLure;

    public long LostLureIndex => LostLure?.longIndex ?? 0;

    /// <summary>Offers to bring it back.</summary>
    public void OfferLostLure()
    {
        if (LostLure is not { } lure)
            return;
        ShowBucksSyncPopup($"{Words(MessageBook.LureIsGone)}\n{Hub.m_SourceTextData.Get_Purchase()}", MessageBook.Find(MessageBook.LureIsGone).Picture,
            GearRules.BucksForLostLure(lure.bucks), () => Server.RecoverLure(lure));
    }
}
