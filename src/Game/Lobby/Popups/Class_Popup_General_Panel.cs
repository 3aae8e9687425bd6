using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The widgets of the one window that shows every message.</summary>
public sealed partial class Class_Popup_General_Panel : Component, IBackKey
{
    public SceneObject Root = null!;
    public TweenScale Tween_scale_panel = null!;
    public Sprite Picture = null!;

    /// <summary>What the message is about, when it was won.</summary>
    public SceneObject Prizes = null!;
    public RewardIconMgr[] Prize = [];

    /// <summary>A message is shown in one of them: lines that begin at one edge, or centred ones.</summary>
    public Label text_Label = null!, text_Label_Center = null!;

    /// <summary>No, yes, OK. A button that takes no input is there but deaf.</summary>
    public Button[] btn_grp = [];

    // the line under the text: gotcha points that came on top, or what is about to be spent
    public SceneObject goPlusRpoint = null!;
    public IconText labPlusRPoint = null!, labSpendBucksOrCoin = null!;

    /// <summary>How many lots a purchase takes.</summary>
    public int Multiple_BuyCount = 1;

    public Button No => btn_grp[0];
    public Button Yes => btn_grp[1];
    public Button OK => btn_grp[2];

    public void FavourYes() => Favour(Yes);

    public void FavourNo(string text)
    {
        Favour(No);
        No.Caption().Text = text;
    }

    /// <summary>The plain answer is the green one. Enter gives it too, where that costs nothing.</summary>
    void Favour(Button answer)
    {
        foreach (var button in (Button[])[No, Yes])
        {
            button.Skin = (button == answer ? ButtonSkins.Green : ButtonSkins.Grey).At(button.Height);
            button.Caption().Label.Style = button.Skin.Label;
        }
    }

    public bool CheckBackKey()
    {
        Popups.AnswerBackKey();
        return true;
    }
}
