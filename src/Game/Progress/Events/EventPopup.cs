using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The window of a live event. It stands when the event's pictures have come.</summary>
public abstract class EventPopup : Component, IBackKey, IDayWindow
{
    const int Rewarded = 7, NotReached = 8;

    /// <summary>The pictures are mostly there before, and the sign would only flicker.</summary>
    const float LoadingSignAfter = 0.3f;

    /// <summary>What each picture shows, and where.</summary>
    protected (Picture Place, string Url)[] pictures = [];

    public SceneObject goLoading { get; set; } = null!;
    public SceneObject eventWindow { get; set; } = null!;
    public Label labRemainTimeValue { get; set; } = null!;

    /// <summary>An answer is awaited, or something moves: nothing else can be done.</summary>
    protected bool IsBusy { get; set; }

    protected static EventManager Events => EventManager.Instance!;

    protected abstract EventBase Event { get; }

    /// <summary>Fills the window.</summary>
    protected abstract void Show();

    /// <summary>The event's time has passed while the window is open.</summary>
    protected virtual void ShowEnd() { }

    public static void Open(string name) => AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", name, Hub.UI_Root_prefab_Popup);

    public override void Start()
    {
        StartRoutine(Load());
        After(LoadingSignAfter, () => goLoading.SetActive(!eventWindow.ActiveSelf));
    }

    public override void Update()
    {
        if (!eventWindow.ActiveSelf)
            return;
        labRemainTimeValue.Text = GlobalData.GetRemainTime(Event.lEndtime, false);
        if (Event.IsEndEvent())
            ShowEnd();
    }

    /// <summary>It stays while a die or wheel rolls.</summary>
    public void BeginDay() => OnClickClose(Object);

    public void OnClickClose(SceneObject button)
    {
        if (!IsBusy)
            Objects.Destroy(Object);
    }

    public virtual bool CheckBackKey()
    {
        OnClickClose(Object);
        return true;
    }

    /// <summary>The codes that all claims of the events share. True when it was granted.</summary>
    protected bool IsGranted(Reply reply)
    {
        switch (reply.Code)
        {
            case 1:
                return true;
            case EventRules.Over:
                Event.End();
                Objects.Destroy(Object);
                EventBase.TellThatItIsOver();
                break;
            case EventRules.NotYet:
                Popups.ShowGeneralPopup(PopupType.OK, Texts.GetGoldBarEvent(NotReached));
                break;
            default:
                Popups.ShowFailed();
                break;
        }
        return false;
    }

    /// <summary>It comes by mail, so this is the moment to see it.</summary>
    protected static void ShowWon(params (int Id, int Count)[] prizes) => Popups.ShowPrizes(Texts.GetGoldBarEvent(Rewarded), prizes);

    /// <summary>A window with a title, a way out, the time that is left, and a sign that it is on its way.</summary>
    protected static T Hull<T>(string name, float height, Func<UI_SystemFont, string> title, string color = "sea") where T : EventPopup, new()
    {
        var root = new SceneObject(name);
        root.Add<Panel>();
        root.Veil();
        var popup = root.Add<T>();
        popup.goLoading = root.Icon("goLoading", "sign/refresh", default, 70).Object;
        popup.goLoading.Add<csRotateEvent>().IsFlat = true;
        popup.goLoading.SetActive(false);
        var window = popup.eventWindow = Ui.Window("eventWindow", 600, height, color: color);
        window.Find("Veil")!.SetActive(false);
        window.SetParent(root);
        window.Title().Says(title);
        window.CloseButton("2_close_btn", popup.OnClickClose);
        window.SetActive(false);
        return popup;
    }

    protected void BuildTime(float y)
    {
        var time = eventWindow.Sprite("Time", "chip/sea", (0, y), 230, 32).Object;
        time.Icon("Clock", "icon/clock", (-96, 1), 34);
        labRemainTimeValue = time.Label("labRemainTimeValue", "", (14, 1), TextStyles.ButtonOn(Palette.Sea5) with { Size = 17 }, 180);
    }

    IEnumerator Load()
    {
        foreach (var (place, url) in pictures)
        {
            var request = Platform.Web.Get(url);
            yield return Wait.For(request);
            if (request.Error is null && place.Take(request.Bytes))
                continue;
            Popups.ShowFailed();
            Objects.Destroy(Object);
            yield break;
        }
        goLoading.SetActive(false);
        Show();
        eventWindow.SetActive(true);
    }
}
