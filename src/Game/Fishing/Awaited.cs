using Ostrelle.Engine;

namespace Ostrelle.Game;

// What the fishing round tells screens and managers that others write. Whoever lands the real member takes its line out of here.

public sealed partial class VeskUI_Control
{
    /// <summary>The tournament is over: back to the lobby.</summary>
    public void EndTournamentPopup() => popup_control.ShowGeneralPopup(PopupType.OK, m_UI_SystemFont.GetLocalString(14));
}
