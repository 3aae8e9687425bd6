/*
 * Shows one draw for sale, as a full card (Build) or a low strip (BuildStrip). Both begin in
 * Start, which hands over the draw and the owner that answers the presses. The price texts stay
 * empty until ShowPrice brings the server's state. ShowFree then keeps the free turn's countdown
 * and relies on the amount that ShowPrice stored, so ShowPrice has to come first.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A box on the counter of the lucky draw.</summary>
public sealed class GotchaCard : Component
{
    const float Width = 282, Height = 226, StripWidth = 574, StripHeight = 74, PairX = 67, ButtonY = -74;

    GotchaDraw draw = null!;
    GotchaUI owner = null!;
    Label grades = null!;
    /// <summary>
    /// The written price, kept because ShowFree may replace the caption with the word for free and
    /// has to put the price back.
    /// </summary>
    string amount = "";
    Button price = null!, free = null!, listButton = null!;

    static SourceTextData Words => Hub.m_SourceTextData;

    internal static GotchaCard Build(SceneObject page, (float X, float Y) at, GotchaDraw draw, GotchaUI owner)
    {
        var row = Start(page, at, Width, Height, draw, owner);
        var card = row.Object;
        // The switch binds tighter than the plus, so it maps the colour alone: "violet" gives
        // "showcase/grape", while "sea" passes through as "showcase/sea".
        card.Sprite("Light", "showcase/" + draw.Color switch { "violet" => "grape", "gold" => "sun", var color => color }, (0, 57), Width - 20, 96);
        card.Icon("Box", "icon/gift_" + draw.Color, (0, 57), 86);
        if (draw.Boxes > 1)
            card.Label("Boxes", Words.GetGotchaTime("GaeCount").Replace("{0}", $"{draw.Boxes}"), (84, 30), TextStyles.HeadOver with { Size = 32 }, 80);
        row.listButton = card.RoundButton("List_" + draw.Type, "sign/question", (Width / 2 - 34, 80), "sea", 40);
        row.listButton.Pressed = row.OnClickList;
        card.Label("Title", draw.Title(), (0, -7), TextStyles.Body with { Size = 20 }, Width - 24);
        row.grades = card.Label("Grades", "", (0, -28), TextStyles.Caption with { Size = 15 }, Width - 24);
        row.BuildButtons(card);
        return row;
    }

    /// <summary>Many boxes at once, in one line below the others.</summary>
    internal static GotchaCard BuildStrip(SceneObject page, (float X, float Y) at, GotchaDraw draw, GotchaUI owner)
    {
        var row = Start(page, at, StripWidth, StripHeight, draw, owner);
        var card = row.Object;
        card.Icon("Box", "icon/gift_" + draw.Color, (-246, 1), 58);
        card.Label("Title", $"{draw.Title()} {Words.GetGotchaTime("GaeCount").Replace("{0}", $"{draw.Boxes}")}", (-196, 12), TextStyles.Body with { Size = 20 }, 270, align: TextAlign.Left);
        row.grades = card.Label("Grades", "", (-196, -13), TextStyles.Caption with { Size = 15 }, 270, align: TextAlign.Left);
        row.listButton = card.RoundButton("List_" + draw.Type, "sign/question", (92, 0), "sea", 40);
        row.listButton.Pressed = row.OnClickList;
        // A strip gets no free button, and the field stays null. ShowFree returns before touching
        // it only when the draw has no free turn, so such draws alone belong in a strip.
        row.price = card.Button(draw.Button, "", (200, 0), ButtonSkins.Green, 150, 52, draw.Currency);
        row.price.Pressed = owner.OnGotcha;
        return row;
    }

    static GotchaCard Start(SceneObject page, (float, float) at, float width, float height, GotchaDraw draw, GotchaUI owner)
    {
        var row = page.Card("Card_" + draw.Type, at, width, height).Object.Add<GotchaCard>();
        (row.draw, row.owner) = (draw, owner);
        return row;
    }

    void BuildButtons(SceneObject card)
    {
        var skin = draw.CostsBucks ? ButtonSkins.Green : draw.CostsShells ? ButtonSkins.Violet : ButtonSkins.Pink;
        // Beside a free button the price moves left and narrows: 124 wide at -67 and +67 leaves a
        // gap of 10 between the two. Alone it is centred and 200 wide.
        price = card.Button(draw.Button, "", (draw.HasFreeOne ? -PairX : 0, ButtonY), skin, draw.HasFreeOne ? 124 : 200, 52, draw.Currency);
        price.Pressed = owner.OnGotcha;
        free = card.Button(draw.Button + "_Free", "", (PairX, ButtonY), ButtonSkins.Yellow, 124, 52);
        free.Pressed = owner.ClickFreeCotcha;
        // The free button is made for every full card and hidden where the draw has no free turn.
        free.Object.SetActive(draw.HasFreeOne);
    }

    public void ShowPrice(Result_5016.Result_5016_Inner state)
    {
        grades.Text = draw.HasList ? $"{Words.GetGotchaTime("RodLine")}  {GotchaDraw.Stars(draw.Grades(state))}" : Texts.GetItem();
        // The list opens only if the draw holds gear and the server has switched lists on.
        listButton.Object.SetActive(draw.HasList && state.list_on == 1);
        amount = GlobalData.Amount(draw.Price(state));
        (price.Caption().Icon.Name, price.Caption().Text) = (draw.Currency, amount);
    }

    public void ShowFree()
    {
        if (!draw.HasFreeOne)
            return;
        // During the lesson the normal draw is a gift: the price button itself says so, without an
        // icon and centred, and the separate free button goes away. Its press still leads to
        // OnGotcha.
        var isGift = draw.Type == GOTCHA_TYPE.NORMAL && GotchaUI.IsLesson;
        (price.Caption().Icon.Name, price.Caption().Text) = isGift ? ("", Words.GetGotchaTime("Free")) : (draw.Currency, amount);
        free.Object.SetActive(!isGift);
        price.Object.LocalPosition = new(isGift ? 0 : -PairX, ButtonY, 0);
        var left = TimeSpan.FromMilliseconds(draw.NextFree - ServerClock.UtcNowMilliseconds);
        // Zero or less left means the free turn is due; until then the button is disabled and
        // shows the time left.
        var isFree = left <= TimeSpan.Zero;
        (free.IsDisabled, free.TakesInput) = (!isFree, isFree);
        free.Caption().Text = isFree ? Words.GetGotchaTime("Free") : Write(left);
    }

    static string Write(TimeSpan left)
    {
        // The largest unit that isn't zero picks the wording, and smaller ones beyond minutes are
        // dropped. 26 hours and 5 minutes give "Dhm" with 1, 2, 5; 90 seconds give "M" with 1;
        // half a second gives "S" with 0.
        var (key, parts) = left switch
        {
            { Days: > 0 } => ("Dhm", new object[] { left.Days, left.Hours, left.Minutes }),
            { Hours: > 0 } => ("Hm", [left.Hours, left.Minutes]),
            { Minutes: > 0 } => ("M", [left.Minutes]),
            _ => ("S", [left.Seconds]),
        };
        return string.Format(Words.GetGotchaTime(key), parts);
    }

    void OnClickList(SceneObject button) => owner.OpenGotchaList(draw);
}
