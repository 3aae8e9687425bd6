using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window before a trip and its two go buttons.</summary>
public sealed partial class Class_Prepare_grp : Component
{
    public Widget go_btn_gofishing = null!;
    public Widget go_btn_gofishing_rival = null!;
    public PrepareWindow_New m_PrepareWindow = null!;
    public void EnableGoButtons()
    {
    foreach (var button in (Widget[])[go_btn_gofishing, go_btn_gofishing_rival])
    {
    button.Object.SetActive(true);
    button.TakesInput = true;
    }
    }
}
