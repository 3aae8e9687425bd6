/*
 * Builds the lesson layer, with the manager first because the panel and the quick item window bind
 * their buttons to it. The tension warning must start hidden, since ShowTensionWarning returns
 * early while it is active.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class TutorialMgr
{
    /// <summary>Lessons lie over screens and their windows, and under messages.</summary>
    public static void Build(SceneObject parent)
    {
        var root = MainScene.Layer(parent, "TutorialMgr", MainScene.LessonLayer);
        var lessons = root.Add<TutorialMgr>();
        lessons.goTutorialPanel = TutorialPanel.Build(root, lessons);
        lessons.quickItemInfoGrp = QuickItemInfo_Grp.Build(root, lessons);
        lessons.tensionWaringGrp = root.Sprite("TensionWaring", "glass", (-20, 258), 340, 62).Object;
        lessons.labWaring = lessons.tensionWaringGrp.Label("labWaring", "", (0, 1), TextStyles.OnDark, 316, 54);
        lessons.tensionWaringGrp.SetActive(false);
    }
}
