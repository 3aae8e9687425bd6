using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Doors of the hub whose screens stand elsewhere.</summary>
public sealed partial class VeskUI_Control
{
    // the fish album
    void OpenFishAlbum() => ComingSoon.Show();
    void TurnFishAlbum(int pages) { }
    bool CheckBackKeyFishAlbum() => false;
}
