/*
 * Checks which notices come up, in what number, and what a click on one does. A test fills
 * NoticeMgr, starts the run with Begin and then either clicks the shown notice or closes them one
 * by one with CountToTheEnd. PictureWeb stands in for the network and decides by address whether a
 * picture arrives, and opened collects the links instead of a browser.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using SkiaSharp;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The run of notices when the player comes to the lobby.</summary>
public sealed class NoticeTest : NetTest
{
    const int OpenLink = 1;

    /// <summary>
    /// Field initialisers run before the base constructor, so this holds the links as they were
    /// before the test changed anything; Dispose puts them back.
    /// </summary>
    readonly Links links = Platform.Links;
    readonly List<string> opened = [];

    public NoticeTest()
    {
        Platform.Web = new PictureWeb();
        Platform.Links = new(opened.Add);
    }

    public override void Dispose()
    {
        Platform.Links = links;
        base.Dispose();
    }

    static NoticeMgr Notices => NoticeMgr.Instance!;
    static NoticeItem? Shown => Living<NoticeItem>.One;

    [Fact]
    public void What_the_player_had_enough_of_and_what_has_no_picture_is_left_out()
    {
        Fill((1, "good", 0), (2, "good", 0), (3, "missing", 0), (4, "text", 0), (5, "good", 0));
        Begin();
        // Notices 3 and 4 bring no usable picture, which leaves 1, 2 and 5. Putting 1 off for
        // today leaves two to count.
        Notices.OnClickNoMorreToday(Shown!.Object);
        GameLoop.Step(3);
        Assert.NotNull(Shown);
        Assert.Equal(2, CountToTheEnd());

        Fill((1, "good", 0), (2, "good", 0));
        Begin();
        Assert.Equal(1, CountToTheEnd());
        // Starting again brings back the notice put off for today, so both are counted.
        Notices.ReStartNotice();
        GameLoop.Step(3);
        Assert.Equal(2, CountToTheEnd());
    }

    [Theory]
    [InlineData("https://example.org/news", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("calc.exe", false)]
    public void Only_web_addresses_are_opened_and_the_notice_stays(string link, bool opens)
    {
        Notices.setNotice([new() { nIndex = 1, bodyURL = "good", action = OpenLink, redirectURL = link }]);
        Begin();
        Notices.OnClickNotice(Shown!.Object);
        GameLoop.Step(3);
        Assert.Equal((opens ? 1 : 0, false), (opened.Count, Notices.bEndNotice));
        Assert.NotNull(Shown);
    }

    [Fact]
    public void Asked_for_all_again_a_shown_notice_still_leads_somewhere()
    {
        Notices.setNotice([new() { nIndex = 1, bodyURL = "good", action = OpenLink, redirectURL = "https://example.org/news" }]);
        Begin();
        Notices.ReStartNotice();
        // No step runs between the restart and the click, so the notice still on screen must find
        // its own link.
        Notices.OnClickNotice(Shown!.Object);
        Assert.Single(opened);
    }

    static void Fill(params (int Number, string Picture, int Action)[] rows) =>
        Notices.setNotice([.. rows.Select(row => new Result_2040.NoticeData { nIndex = row.Number, bodyURL = row.Picture, action = row.Action })]);

    static void Begin()
    {
        Notices.nextNotice();
        GameLoop.Step(3);
    }

    /// <summary>Closes one after the other.</summary>
    static int CountToTheEnd()
    {
        var count = 0;
        // Eight steps after each close let the next notice appear or the end be noted before the
        // condition is read again.
        for (; !Notices.bEndNotice; GameLoop.Step(8))
        {
            count++;
            Assert.True(Notices.CheckBackKey());
        }
        Assert.Null(Shown);
        return count;
    }

    sealed class PictureWeb : IWebRequests
    {
        static readonly byte[] Png = MakePng();

        static byte[] MakePng()
        {
            using var bitmap = new SKBitmap(4, 4);
            return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        }

        public WebRequest Get(string address, TimeSpan? limit = null)
        {
            var request = new WebRequest();
            // The outcome goes through Platform.Later instead of being set before the return, as a
            // real answer would come after the request.
            Platform.Later(() =>
            {
                if (address == "missing")
                    request.Fail("404");
                else
                    request.Succeed(address == "good" ? Png : [1, 2, 3]);
            });
            return request;
        }

        /// <summary>
        /// This request is never completed, so packets sent during these tests stay unanswered.
        /// </summary>
        public WebRequest Post(string address, byte[] body, IEnumerable<KeyValuePair<string, string>>? headers = null, TimeSpan? limit = null) => new();
    }
}
