/*
 * Takes a lucky draw from the button press to the opened box. OpenGotchaUI asks for the prices and
 * shows the window; OnGotcha or ClickFreeCotcha then stores the choice in current and goes through
 * purse, question or film to Send. The reply reaches GotchaResult, which takes over the balances
 * and opens the result. Mail tickets and bonus boxes skip that path and go to the result view
 * directly.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The lucky draw. The server has the prices, the boxes and what is in them; this asks, pays and opens. While it lives, it covers
/// the screen.
/// </summary>
public sealed partial class GotchaUI : Component, IBackKey
{
    /// <summary>
    /// What Send tells the server about how the draw is paid for.
    /// </summary>
    const int Paid = 0, Free = 1, InLesson = 2;
    const int FilmForDraw = 1;

    Result_5016.Result_5016_Inner state = new();
    /// <summary>
    /// Null until a draw button is pressed. Send, ShowShortage and GotchaResult read it later, so
    /// it must be set before any of them runs.
    /// </summary>
    GotchaDraw? current;

    public static GotchaUI? Instance => Living<GotchaUI>.One;
    public bool IsActive => true;

    /// <summary>The guide gives the first draw away.</summary>
    internal static bool IsLesson => TutorialMgr.Instance is { } lessons && lessons.IsPlayingLesson(LessonRules.Draw);

    /// <summary>It comes with the prices, so it is never seen empty.</summary>
    /// <param name="withOffer">Now and then a package is offered on top.</param>
    public static void OpenGotchaUI(bool withOffer = true) => Server.Ask(Hub, 5016, null, reply =>
    {
        // Two requests may be under way at once; the later reply must not load a second window.
        if (Instance is not null)
            return;
        LoadGotcha().ShowWindow(reply.Read<Result_5016>().data);
        if (withOffer && !IsLesson)
            SpecialPackageMgr.Instance?.ShowSpecialPack();
    });

    /// <summary>A ticket from the mailbox opens its boxes at once.</summary>
    public static void GotchaByMail(int number, GotchaResultInner pack)
    {
        Hub.firend_Manager.CheckBackKeyInBox();
        // A number other than the normal ticket's counts as a special draw.
        var draw = Array.Find(GotchaDraw.All, draw => draw.Type == (number == PrizeIds.NormalTicket ? GOTCHA_TYPE.NORMAL : GOTCHA_TYPE.SPECIAL))!;
        // ShowWindow isn't called here, so the price window stays inactive behind the result. The
        // callback closes the whole draw and brings the inbox back.
        LoadGotcha().result.OpenResult(pack, draw, static () =>
        {
            Instance?.CloseGotchaUI();
            Hub.firend_Manager.ShowInBox_Panel(true);
        });
    }

    public void OnGotcha(SceneObject button)
    {
        current = Array.Find(GotchaDraw.All, draw => draw.Button == button.Name)!;
        var price = current.Price(state);
        // The order matters: the lesson draw comes before the purse test, so an empty purse can't
        // block the guide. The ten-draw skips that test too and relies on the server's TooPoor
        // reply. A purse equal to the price is enough. Bucks and shells are asked about first;
        // friend points are spent without a question.
        if (current.Type == GOTCHA_TYPE.NORMAL && IsLesson)
            Send(InLesson);
        else if (current.Type == GOTCHA_TYPE.NORMAL10)
            Send(Paid);
        else if (current.Purse < price)
            ShowShortage();
        else if (current.CostsBucks || current.CostsShells)
            Popups.OpenReallyPopup(current.CostsBucks ? 1 : 2, price, current.Title(), static yes => Instance?.AfterReallyPopup(yes));
        else
            Send(Paid);
    }

    public void AfterReallyPopup(bool bYes)
    {
        if (bYes)
            Send(Paid);
    }

    /// <summary>A free draw comes after a film, where there is one.</summary>
    public void ClickFreeCotcha(SceneObject button)
    {
        // The free button carries the paid button's name plus "_Free", so both lead to the same
        // draw.
        current = Array.Find(GotchaDraw.All, draw => draw.Button + "_Free" == button.Name)!;
        if (AdManager.Instance!.GetIsReady(true))
            AdManager.Instance.ShowAd(FilmForDraw);
        else
            Send(Free);
    }

    /// <summary>
    /// Goes on with the draw that ClickFreeCotcha stored; an unfinished film sends nothing.
    /// </summary>
    public void AfterShowAd(bool finished)
    {
        if (finished)
            Send(Free);
    }

    /// <summary>A box on top for those who have bought many. No button asks for it.</summary>
    public void BonusGotcha() => Server.Ask(this, 5019, null, BonusGotchaResult);

    /// <summary>
    /// Peels off one layer per press: first the list of contents, then the result, then the draw
    /// itself. The result gets the press as a click, so it leaves by its own way. True comes back
    /// in all three cases.
    /// </summary>
    public bool CheckBackKey()
    {
        if (list.Alive() is { } open)
            Objects.DestroyNow(open.Object);
        else if (result.Object.ActiveSelf)
            result.OnClick(result.Object);
        else
            CloseGotchaUI();
        return true;
    }

    static GotchaUI LoadGotcha() => AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/UI/", "UI Root_prefab_Gotcha_new", Hub.Object).Get<GotchaUI>()!;

    void CloseGotchaUI()
    {
        Objects.DestroyNow(Object);
        ReddotManager.Instance?.SetRedDot(ServerClock.UtcNowMilliseconds);
        ShopInvenMgr.Instance?.ShowChange();
    }

    /// <summary>
    /// Request 5022 shares its body and reply types with 5015. On failure, a missing reply shows no
    /// message here, TooPoor shows the shortage, and other codes show the general failure.
    /// </summary>
    void Send(int free) => Server.Ask(this, 5022,
        new Json_5015 { shopindex = (int)current!.Type, today = VeskFacebook_Json.nowDateToInt(), free = free }, GotchaResult, reply =>
        {
            if (reply is { Code: Json_5015.TooPoor })
                ShowShortage();
            else if (reply is not null)
                Popups.ShowFailed();
        });

    void BonusGotchaResult(Reply reply)
    {
        // Takes over just the bonus points, and shows the box as a special one whatever current
        // holds.
        var pack = reply.Read<Result_5019>().data;
        Player.Instance.GaPoint = pack.gaPoint;
        ReddotManager.Instance!.SetRedDot(ServerClock.UtcNowMilliseconds);
        result.OpenResult(pack, Array.Find(GotchaDraw.All, draw => draw.Type == GOTCHA_TYPE.SPECIAL)!, SetFreeBtn);
    }

    void GotchaResult(Reply reply)
    {
        // The purses are overwritten with the server's totals, not reduced by the price here, so
        // they can't drift apart from the server's count.
        var pack = reply.Read<Result_5015>().data;
        (Player.Instance.bucks, Player.Instance.coins, Player.Instance.GaPoint, Player.Instance.GotchaPoint) = (pack.bucks, pack.SC, pack.gaPoint, pack.token);
        Hub.firend_Manager.SetFriendship_Point(pack.pPoint);
        var times = ReddotManager.Instance!;
        (times.normalGotchaTime, times.specialGotchaTime) = (pack.t1000_time, pack.t1001_time);
        Hub.SetGotchaAlram();
        // SetFreeBtn goes along as the callback, to bring the friend points and free buttons in
        // line with the values stored above.
        result.OpenResult(pack, current!, SetFreeBtn);
    }

    /// <summary>
    /// Bucks get a yes-or-no question, the other currencies a plain notice. Needs current to be
    /// set.
    /// </summary>
    void ShowShortage()
    {
        if (current!.CostsBucks)
            Popups.ShowGeneralPopup(PopupType.YesNo, MessageBook.BucksShort);
        else
            Popups.ShowGeneralPopup(PopupType.OK, current.CostsShells ? MessageBook.ShellsShort : MessageBook.FriendPointsShort);
    }
}
