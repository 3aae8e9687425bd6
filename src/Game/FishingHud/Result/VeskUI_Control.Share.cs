using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

// A picture of the catch, to keep or to show to others.
public sealed partial class VeskUI_Control
{
    const string ShareImage = "ShareImage.png";

    void shareBattleResult() => StartRoutine(shareScreenShot());

    /// <summary>The buttons beside the fish aren't on the picture. A slow machine leaves some frames undrawn; they show nothing.</summary>
    IEnumerator shareScreenShot()
    {
        var buttons = BattleResult_grp!.SideButtons;
        buttons.SetActive(false);
        do
            yield return Wait.EndOfFrame;
        while (GameLoop.Draw is null && Platform.TakePicture is not null);
        var picture = Platform.TakePicture?.Invoke();
        buttons.SetActive(true);
        if (picture is not null)
        {
            Platform.Data.Write(ShareImage, picture);
            Support.SharePhoto(Platform.Data.File(ShareImage));
        }
    }
}
