using System.Collections;
using Ostrelle.Engine;

namespace Ostrelle.Game;

public sealed partial class VeskUI_Popup_Control
{
    MapFishInfo? mapFish;

    /// <summary>The server has said which species are known.</summary>
    public void ShowSpotAlbum(int mapIndex) => StartRoutine(OpenSpotAlbum(mapIndex));

    /// <summary>A claim has brought the next quest.</summary>
    public void ChangeSpotAlbumQuest() => mapFish.Alive()?.SetMissionInfo();

    IEnumerator OpenSpotAlbum(int mapIndex)
    {
        yield return Wait.EndOfFrame;
        Objects.Destroy(mapFish.Alive()?.Object);
        mapFish = Open<MapFishInfo>("MapFishInfo");
        mapFish.InitItem(mapIndex);
    }
}
