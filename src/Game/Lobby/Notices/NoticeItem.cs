/*
 * Builds the popup for one notice and fills it. Build binds the picture and the buttons to the
 * handlers of NoticeMgr, so this class only displays and the manager acts on a press. Show then
 * sets the term, the words on the ribbon and the picture, and its two flags decide whether the
 * notice can be followed and whether it can be hidden for the day.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One notice: its picture, when it holds, and what can be done with it.</summary>
public sealed class NoticeItem : Component, IBackKey
{
    const float Width = 490, Height = 779;

    /// <summary>The pictures serve every language, so the game says what they are about. By the notice's number.</summary>
    static readonly Dictionary<int, (Func<string> Name, Func<string> Text)> Words = new()
    {
        [2] = (static () => Texts.getFishName(FishRules.BigGoldFish), static () => Texts.GetRoadAdd(40)),
    };

    public Picture mNoticeTexture { get; set; } = null!;
    public Label labTerm { get; set; } = null!;
    public Label labName { get; set; } = null!;
    public Label labText { get; set; } = null!;
    public SceneObject CloseAlone { get; set; } = null!;
    public SceneObject CloseAndGo { get; set; } = null!;
    public SceneObject goNoMore { get; set; } = null!;

    /// <summary>False when the file is no picture.</summary>
    public bool Show(NoticeData notice, byte[] picture, bool canGo, bool canHide)
    {
        labTerm.Text = $"{DeviceTimeZone.GetDate(notice.stTime)} ~ {DeviceTimeZone.GetDate(notice.endTime)}";
        var ribbon = labName.Object.Parent!;
        // Name and text are both children of the ribbon, so a notice without an entry in Words
        // loses them together with it.
        ribbon.SetActive(Words.TryGetValue(notice.nIndex, out var words));
        // The entries are functions, so the texts are fetched at each showing and not when the
        // table is made.
        if (ribbon.ActiveSelf)
            (labName.Text, labText.Text) = (words.Name(), words.Text());
        SetButton(canGo);
        goNoMore.SetActive(canHide);
        // Comes last, so the rest of the popup is filled even if this gives false; the caller must
        // look at the result.
        return mNoticeTexture.Take(picture);
    }

    /// <summary>One that leads somewhere has a second button, and its picture can be pressed too.</summary>
    void SetButton(bool canGo)
    {
        // The two groups lie in the same place, so exactly one of them may be active.
        CloseAlone.SetActive(!canGo);
        CloseAndGo.SetActive(canGo);
        mNoticeTexture.TakesInput = canGo;
    }

    /// <summary>
    /// The manager decides what the back key does, and its answer is passed on unchanged.
    /// </summary>
    public bool CheckBackKey() => NoticeMgr.Instance!.CheckBackKey();

    [Template("Assets/AB_Prefab/prefabs/notice_item")]
    static SceneObject Build()
    {
        // The manager must be alive before this template is built, because its methods are bound
        // to the buttons here.
        var notices = NoticeMgr.Instance!;
        var window = Ui.Rising("notice_item").Object;
        window.Veil();
        window.OpensWithBounce();
        var item = window.Add<NoticeItem>();
        // The frame is 12 larger than the picture and has the same centre, so a rim of 6 shows on
        // each side.
        window.Sprite("Frame", "framed", (0, 66), Width + 12, Height + 12);
        item.mNoticeTexture = window.Group("mNoticeTexture", (0, 66)).Add<Picture>();
        item.mNoticeTexture.SetSize(Width, Height);
        // Does the same as GoBtn; SetButton turns the picture's input off when the notice leads
        // nowhere.
        item.mNoticeTexture.Pressed = notices.OnClickNotice;
        var ribbon = window.Sprite("Ribbon", "ribbon/coral", (0, -30), 430, 92).Object;
        item.labName = ribbon.Label("labName", "", (0, 10), TextStyles.Banner with { Size = 30 }, 310);
        item.labText = ribbon.Label("labText", "", (0, -74), TextStyles.BodyOver with { Size = 20 }, 430, 54);
        // The picture reaches from 455.5 down to -323.5, so the term at -298 lies on its lower
        // edge, as the ribbon lies on its middle. Both are added after the picture.
        item.labTerm = window.Label("labTerm", "", (0, -298), TextStyles.BodyOver with { Size = 17 }, Width - 40);

        // A lone close button stands in the centre; with a second one beside it, the two stand 124
        // to either side.
        item.CloseAlone = window.Group("Btn_Grp_0", (0, -376));
        item.CloseAlone.Button("CloseBtn", Texts.GetStringByKey("Notice_Close"), default, ButtonSkins.Sea).Pressed = notices.OnClickClose;
        item.CloseAndGo = window.Group("Btn_Grp_1", (0, -376));
        item.CloseAndGo.Button("CloseBtn", Texts.GetStringByKey("Notice_Close"), (-124, 0), ButtonSkins.Grey).Pressed = notices.OnClickClose;
        item.CloseAndGo.Button("GoBtn", Texts.GetStringByKey("Notice_Go"), (124, 0), ButtonSkins.Coral).Pressed = notices.OnClickNotice;

        // The whole area of 300 by 44 takes the press, not just the caption drawn in it.
        var hide = window.Area("goNoMore", (0, -438), 300, 44);
        (hide.TakesInput, hide.Pressed) = (true, notices.OnClickNoMorreToday);
        hide.Object.IconText("Caption", Texts.GetStringByKey("Notice_Nomore"), default, TextStyles.BodyOver, "sign/close", 22, 290);
        // The area itself is kept, so hiding it in Show takes away the caption and the press
        // together.
        item.goNoMore = hide.Object;
        return window;
    }
}
