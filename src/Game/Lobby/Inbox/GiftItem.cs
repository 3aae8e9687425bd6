/*
 * Fills a row with one friend's gift and sends that gift's index to the server when the button is
 * pressed. The press disables the button, so a gift isn't asked for twice, and Show enables it
 * again whenever the row is filled.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A gift from a friend. What is in it shows when it is taken.</summary>
public sealed class GiftItem : Component
{
    long pIndex;

    public ProfileImageLoader Sender { get; set; } = null!;
    public Label SenderName { get; set; } = null!;
    public Label Expires { get; set; } = null!;
    public Button Receive { get; set; } = null!;

    public void Show(Result_3005.Result_3005_Data gift)
    {
        pIndex = gift.pIndex;
        Sender.SetProfileWithUrl(gift.socialID2, gift.profileURL);
        SenderName.Text = gift.sender;
        Expires.Text = GlobalData.getReminTime(gift.endTime);
        Receive.TakesInput = true;
    }

    public void OnClickReceive(SceneObject button)
    {
        Receive.TakesInput = false;
        Server.Friend_GetGift(pIndex);
    }
}
