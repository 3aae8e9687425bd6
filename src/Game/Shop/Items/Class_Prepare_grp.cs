using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window before a trip, and its go buttons.</summary>
public sealed class Class_Prepare_grp : Component
{
    public Widget go_btn_gofishing = null!, go_btn_gofishing_rival = null!;
    public PrepareWindow_New m_PrepareWindow = null!;

    public void EnableGoButtons() => go_btn_gofishing.TakesInput = go_btn_gofishing_rival.TakesInput = true;
}
