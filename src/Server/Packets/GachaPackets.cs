/*
 * Sells and gives away boxes that bring supplies or gear. Draw settles who may open what: it takes
 * the price or checks the free pause or the lesson, and then has the boxes opened. Paid gear boxes
 * go through OpenPaid, which adds bonus points; free and bonus boxes go straight to Open and add
 * none. DrawBonus later spends those points on a special box. State tells the client the prices,
 * the next free times and the range of grades.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The surprise boxes: for bucks, for points, and sometimes for nothing.</summary>
public sealed class GachaPackets(GameTables tables, Gacha gacha, GameClock clock) : IPackets
{
    /// <summary>
    /// Bucks and gotcha points per single box. State sends these same numbers to the client, so the
    /// shown price and the one taken in Draw stay equal.
    /// </summary>
    const int NormalBucks = 10, SpecialBucks = 30, NormalPoints = 20, SpecialPoints = 60;
    /// <summary>
    /// What the client sends in request.free. It is matched together with the shop index, so a pair
    /// without a case of its own, such as a free ten-draw, is refused.
    /// </summary>
    const int Paid = 0, Free = 1, FreeInLesson = 2;
    const int MostLessonBoxes = 10;
    const int PointsForBonus = 10;

    public static readonly TimeSpan FreePause = TimeSpan.FromHours(8), FreeSpecialPause = TimeSpan.FromDays(1);

    public void Register(PacketTable packets)
    {
        packets.Ask(5016, State);
        packets.Change<Json_5015>(5022, Draw);
        packets.Change(5019, DrawBonus);
    }

    Result_5016 State(Account account)
    {
        var (normal, special) = (gacha.Grades(account, isSpecial: false), gacha.Grades(account, isSpecial: true));
        return new()
        {
            data =
            {
                t1000_time = account.NextFreeDraw, t1001_time = account.NextFreeSpecialDraw, token = account.GotchaPoints,
                no_bucks = NormalBucks, ad_bucks = SpecialBucks, no_token = NormalPoints, ad_token = SpecialPoints,
                n_type1 = normal.Lowest, n_type2 = normal.Highest, a_type1 = special.Lowest, a_type2 = special.Highest, list_on = 1,
            },
        };
    }

    Result_5015 Draw(Account account, Json_5015 request)
    {
        switch (request.free, request.shopindex)
        {
            // This box is paid with friend points and holds supplies instead of gear, so it passes
            // by OpenPaid and earns no bonus points.
            case (Paid, StoreIndex.FriendPointDraw):
                var price = tables.Prices.Of(StoreIndex.FriendPointDraw);
                Rule.Require(account.FriendPoints >= price, "too few friend points", Json_5015.TooPoor);
                account.FriendPoints -= price;
                return Gacha.Describe(account, gacha.DrawSupplies(account));
            case (Paid, StoreIndex.NormalDraw):
                account.PayBucks(NormalBucks, Json_5015.TooPoor);
                return OpenPaid(account, isSpecial: false);
            case (Paid, StoreIndex.TenDraws):
                account.PayBucks(tables.Prices.Of(StoreIndex.TenDraws), Json_5015.TooPoor);
                return OpenPaid(account, isSpecial: false, DrawRules.NormalBoxes);
            case (Paid, StoreIndex.SpecialDraw):
                account.PayBucks(SpecialBucks, Json_5015.TooPoor);
                return OpenPaid(account, isSpecial: true);
            // The price counts PaidOfSpecial boxes while SpecialBoxes are opened, so the two
            // numbers may differ. Bonus points follow the opened boxes.
            case (Paid, StoreIndex.FiveSpecialDraws):
                account.PayBucks(SpecialBucks * DrawRules.PaidOfSpecial, Json_5015.TooPoor);
                return OpenPaid(account, isSpecial: true, DrawRules.SpecialBoxes);
            case (Paid, StoreIndex.NormalDrawForShells):
                account.PayGotchaPoints(NormalPoints, Json_5015.TooPoor);
                return OpenPaid(account, isSpecial: false);
            case (Paid, StoreIndex.SpecialDrawForShells):
                account.PayGotchaPoints(SpecialPoints, Json_5015.TooPoor);
                return OpenPaid(account, isSpecial: true);
            case (Free, StoreIndex.NormalDraw):
                // The free box can be taken from the very moment on. Taken at 9:00, it sets the
                // next one to 17:00, counted from the taking and not from when it fell due.
                Rule.Require(clock.Now >= account.NextFreeDraw, "the next free box has not come yet");
                account.NextFreeDraw = clock.In(FreePause);
                return Open(account, isSpecial: false);
            case (Free, StoreIndex.SpecialDraw):
                Rule.Require(clock.Now >= account.NextFreeSpecialDraw, "the next free box has not come yet");
                account.NextFreeSpecialDraw = clock.In(FreeSpecialPause);
                return Open(account, isSpecial: true);
            // The counter goes up only while the lesson is not done, as && stops before it
            // otherwise. The tenth box still passes and the eleventh is refused.
            case (FreeInLesson, StoreIndex.NormalDraw):
                // The lesson goes on to equip this rod, and uses up the second one to improve it. It starts over when it was broken off.
                Rule.Require(!account.Lessons[LessonRules.Draw] && ++account.LessonBoxes <= MostLessonBoxes, "the lesson's box is open already");
                return Gacha.Describe(account, gacha.Hand(account, LessonRules.Rod, 2));
            default:
                throw new RefusedException($"there is no box {request.shopindex}");
        }
    }

    Result_5015 DrawBonus(Account account)
    {
        Rule.Require(account.BonusPoints >= PointsForBonus, "too few bonus points", Json_5015.TooPoor);
        // Opened with Open and not OpenPaid, or a bonus box would earn a point towards the next
        // one.
        account.BonusPoints -= PointsForBonus;
        return Open(account, isSpecial: true);
    }

    Result_5015 OpenPaid(Account account, bool isSpecial, int boxes = 1)
    {
        account.BonusPoints += boxes;
        return Open(account, isSpecial, boxes);
    }

    Result_5015 Open(Account account, bool isSpecial, int boxes = 1)
    {
        // ToList makes the draws happen here, one per box. A lazy sequence would draw anew
        // whenever it is gone through again.
        var prizes = Enumerable.Range(0, boxes).Select(_ => gacha.DrawGear(account, isSpecial)).ToList();
        return Gacha.Describe(account, prizes);
    }
}
