using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>The tabs of a page. The chosen one is taller, and of the same paper as the page.</summary>
public sealed class PageTabs : Component
{
    static readonly TextStyle On = TextStyles.Body with { Size = 19 }, Off = TextStyles.OnDark with { Size = 19 };

    public Sprite[] Tabs { get; set; } = [];

    /// <summary>-1 for none.</summary>
    public int Selected
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < Tabs.Length; i++)
            {
                Tabs[i].Name = i == value ? "tab/on" : "tab";
                Tabs[i].Height = i == value ? 60 : 48;
                Tabs[i].Object.GetInChildren<IconText>(includeHidden: true)!.Label.Style = i == value ? On : Off;
            }
        }
    } = -1;
}
