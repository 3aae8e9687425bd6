/*
 * Lists the gear a box can hold, on one tab for rods and one for lines. Build makes the window
 * empty; OpenPopup then works out both lists once, and Show only switches between them. The grades
 * at the top come from the caller and are not counted from the lists.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The rods and lines that a box can hold for this player.</summary>
public sealed class GotchaList : Component
{
    const float Height = 780, ListHeight = 590;

    GearData[] rods = [], lines = [];
    Segments tabs = null!;
    UIDraggablePanel2 list = null!;
    Label grades = null!;

    [Template("Assets/AB_Prefab/UI/GotchaListPopup")]
    static SceneObject Build()
    {
        var window = Ui.Window("GotchaListPopup", 580, Height, Hub.m_SourceTextData.GetGotchaTime("GachaList"));
        var popup = window.Add<GotchaList>();
        window.CloseButton("2_xBtn_popup", popup.ClosePopup);
        // The order of the captions matters: Show takes tab 0 for rods and any other for lines.
        popup.tabs = window.Segments("Tabs", (-60, 284), 360, Texts.GetRods(), Texts.GetLines());
        popup.tabs.Changed = popup.Show;
        popup.grades = window.Label("Grades", "", (196, 284), TextStyles.Value, 120);
        popup.list = window.Scroll<UIDraggablePanel2>("Scroll View", (0, -46), GotchaListItem.Width, ListHeight);
        (popup.list.CellWidth, popup.list.CellHeight, popup.list.Template) = (GotchaListItem.Width, GotchaListItem.Height, GotchaListItem.Build());
        // The row pattern is kept in the window but inactive, so it isn't seen as a row itself.
        popup.list.Template.SetParent(window);
        popup.list.Template.SetActive(false);
        return window;
    }

    public void OpenPopup(bool isSpecial, (int Lowest, int Highest) range)
    {
        var gear = Player.Instance.inventory;
        (rods, lines) = ([.. GotchaDraw.Inside(gear.rodList, isSpecial)], [.. GotchaDraw.Inside(gear.lineList, isSpecial)]);
        grades.Text = GotchaDraw.Stars(range);
        Show(0);
    }

    void Show(int tab)
    {
        var shown = tab == 0 ? rods : lines;
        // The callback holds on to the array chosen here, so rows filled later still match the tab
        // that Init was called for.
        list.Init(shown.Length, (row, index) => row.Target.Get<GotchaListItem>()!.Show(shown[index]));
    }

    void ClosePopup(SceneObject button) => Objects.Destroy(Object);
}
