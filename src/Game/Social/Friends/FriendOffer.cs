/*
 * Builds one row for a person on the search page and handles its buttons. Build picks the form:
 * accept and reject buttons when the person has asked, otherwise one button for asking. OnBtn
 * tells the buttons apart by name and sends the matching call to the server.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Person = Ostrelle.Protocol.Result_3002.Result_3002_Data;

namespace Ostrelle.Game;

/// <summary>Somebody who could become a friend: one to ask, or one who has asked.</summary>
public sealed class FriendOffer : Component
{
    Person person = null!;
    Button addRequest = null!;

    public static void Build(SceneObject rows, float y, Person person, bool hasAsked)
    {
        var row = rows.Group($"Person_{person.userIndex}", (0, y));
        var offer = row.Add<FriendOffer>();
        offer.person = person;
        var card = PersonCard.Build(row, hasPlace: false, hasMedal: false);
        card.Show(0, person.username, person.userLv, person.profileURL, false);
        // Must come after Show, because ShowActivity appends the experience to the level text that
        // Show has set.
        card.ShowActivity(person.totalExp, person.lastPacketTime);
        (card.Card.TakesInput, card.Card.Pressed) = (true, offer.OnClickEquipInfo);
        if (hasAsked)
        {
            row.RoundButton("AcceptAddRequest", "sign/check", (190, 0), "leaf", 54).Pressed = offer.OnBtn;
            row.RoundButton("RejectAddRequest", "sign/close", (254, 0), "coral", 54).Pressed = offer.OnBtn;
            return;
        }
        offer.addRequest = row.Button("SendAddRequestBtn", "", (244, 0), ButtonSkins.Green, 76, 54, "sign/plus");
        offer.addRequest.Pressed = offer.OnBtn;
        offer.ShowWaiting();
    }

    public void OnClickEquipInfo(SceneObject card) => Popups.ShowFriendEquip(person.username, person.userIndex);

    public void OnBtn(SceneObject button)
    {
        if (button.Name == "SendAddRequestBtn")
            Server.AskForFriendship(person, () =>
            {
                person.requestFriend = true;
                // The answer may come when this row is gone. The flag is set on the person first,
                // so a row built later from the same object still shows the request as sent.
                if (this.Alive() is not null)
                    ShowWaiting();
            });
        else
            Server.AnswerFriend(person, button.Name == "AcceptAddRequest", static _ => Friend_Panel.Instance?.ReloadRequests(isAnswered: true));
    }

    void ShowWaiting()
    {
        addRequest.IsDisabled = person.requestFriend;
        // Plus while nothing is sent; after that, friends if the panel's loaded list has this
        // person, else a check mark.
        addRequest.Caption().Icon.Name = !person.requestFriend ? "sign/plus" : Friend_Panel.Instance!.IsGameFriend(person.userIndex) ? "icon/friends" : "sign/check";
    }
}
