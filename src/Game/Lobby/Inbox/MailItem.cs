/*
 * Shows one mail in a row and claims its reward. Show keeps the mail, derives the title from its
 * message type, the icon and gear name from its reward, and the time left from its expiry, then
 * enables the button. A press sends the kept mail's index and reward to the server, so what is
 * claimed is what the row was last filled with.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A mail with its reward.</summary>
public sealed class MailItem : Component
{
    Result_4010.Result_4010_Data mail = new();

    public Label labTitle { get; set; } = null!;

    /// <summary>Name and stars of gear.</summary>
    public Label labSub { get; set; } = null!;
    public Label labExpire { get; set; } = null!;
    public RewardIconMgr rewardMgr { get; set; } = null!;
    public Button Receive { get; set; } = null!;

    public void Show(Result_4010.Result_4010_Data row)
    {
        mail = row;
        SetMessageType(row.messageType);
        SetReward(row.rewardItemType, row.rewardItemAmount);
        SetExpireTime(row.expTime);
        Receive.TakesInput = true;
    }

    void SetMessageType(int type) => labTitle.Text = Title(type);
    void SetExpireTime(long expTime) => labExpire.Text = GlobalData.getReminTime(expTime);

    void SetReward(int id, int amount)
    {
        rewardMgr.SetIcon(id, amount);
        // Set before the spacing is chosen, because an empty text here is the sign that the reward
        // isn't gear.
        labSub.Text = GearName(id);
        // without a name of gear the other two lines move together
        var apart = labSub.Text.Length > 0 ? 24 : 13;
        // Title and expiry stand at 24 and -26 around a gear name, or at 13 and -15 without one.
        // Both are set on every fill, so nothing remains from the mail shown before.
        labTitle.Object.LocalPosition = labTitle.Object.LocalPosition with { Y = apart };
        labExpire.Object.LocalPosition = labExpire.Object.LocalPosition with { Y = -apart - 2 };
    }

    /// <summary>One press; the list that follows brings the button back.</summary>
    public void OnClickReceive(SceneObject button)
    {
        Receive.TakesInput = false;
        Server.GetInboxMail(mail.mailIndex, mail.rewardItemType, mail.rewardItemAmount);
    }

    /// <summary>
    /// Turns a message type into a text number. Types 1 to 10 give texts 10 to 19; 11 to 40 share
    /// text 20 with a number from 1 to 30 put in, so type 15 says 5; 55 to 66 give 27 to 38. A type
    /// outside the table gets the general mail title.
    /// </summary>
    public static string Title(int messageType) => messageType switch
    {
        >= 1 and <= 10 => Texts.GetInBox(messageType + 9),
        >= 11 and <= 40 => Texts.GetInBox(20).Replace("#", (messageType - 10).ToString()),
        51 => Texts.GetInBox(23),
        52 => Texts.GetInBox(25),
        53 => Texts.GetInBox(26),
        54 => Texts.GetInBox(24),
        >= 55 and <= 66 => Texts.GetInBox(messageType - 28),
        _ => Texts.GetInBox_Mail(),
    };

    /// <summary>
    /// The hundreds of the id choose the kind: 150 is a rod, 250 a line, 350 a lure, and any other
    /// range gives an empty name. Gear that the inventory finds no data for counts as grade 0.
    /// </summary>
    static string GearName(int id)
    {
        var gear = Player.Instance.inventory;
        var (name, stars) = id switch
        {
            >= 100 and <= 199 => (Texts.GetRodName(id), gear.GetRodDataFromID(id)?.RodGrade ?? 0),
            >= 200 and <= 299 => (Texts.GetLineName(id), gear.GetLineDataFromID(id)?.LineGrade ?? 0),
            >= 300 and <= 399 => (Texts.GetLureName(id), gear.GetLureDataFromID(id)?.LureGrade ?? 0),
            _ => ("", 0),
        };
        // Grade 3 adds three stars in brackets; grade 0 leaves the bare name without empty
        // brackets.
        return stars > 0 ? $"{name} ({new string('★', stars)})" : name;
    }
}
