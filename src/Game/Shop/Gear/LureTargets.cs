/*
 * Turns a lure's table of summed percentages into a row with its lowest grade, its highest grade
 * and the share of the highest. Build makes the row with placeholder icons, and Show fills it
 * through Find, which needs no widgets and can be called by itself.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Which grades of fish a lure attracts, and the best of them with its share.</summary>
public sealed class LureTargets : Component
{
    /// <summary>
    /// Grade 0 stands at index 3 of the table and grade 6 at index 9. Find also reads index 2, so a
    /// table needs at least ten entries.
    /// </summary>
    const int Grades = 7, FirstGrade = 3;

    public Label labMaxRatio = null!;
    public Sprite sprMinGrade = null!, sprMaxGrade = null!, sprTargetMaxGrade = null!;

    /// <summary>Across a card of 584.</summary>
    public static LureTargets Build(SceneObject card, float y)
    {
        var targets = card.Group("Targets", (0, y)).Add<LureTargets>();
        var line = targets.Object;
        line.Icon("Icon", "icon/magnet", (-248, 0), 44);
        line.Label("labTarget", "", (-216, 0), TextStyles.Soft, 120, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(11));
        targets.sprMinGrade = line.Icon("sprMinGrade", "grade_e", (-82, 0), 46);
        line.Label("To", "-", (-49, 0), TextStyles.Head);
        targets.sprMaxGrade = line.Icon("sprMaxGrade", "grade_e", (-16, 0), 46);
        line.Label("labBest", "", (176, 0), TextStyles.Soft, 150, align: TextAlign.Right).Says(static texts => texts.GetStore_Equip(15));
        targets.sprTargetMaxGrade = line.Icon("sprTargetMaxGrade", "grade_e", (202, 0), 40);
        targets.labMaxRatio = line.Label("labMaxRatio", "", (274, 0), TextStyles.Value with { Size = 20 }, 46, align: TextAlign.Right);
        return targets;
    }

    public void Show(LureData lure)
    {
        var (lowest, highest, share) = Find(lure.targetPercentNew);
        sprMinGrade.Name = GlobalData.getGradeSmallIconName(lowest);
        sprMaxGrade.Name = sprTargetMaxGrade.Name = GlobalData.getGradeSmallIconName(highest);
        labMaxRatio.Text = $"{share}%";
    }

    /// <param name="rising">The table adds its percentages up from grade to grade.</param>
    public static (int Lowest, int Highest, int Share) Find(int[] rising)
    {
        // Each share is the step from the entry before. Entries 2 to 9 of 0, 0, 30, 80, 100, 100,
        // 100, 100 give the shares 0, 30, 50, 20, 0, 0, 0.
        var shares = Enumerable.Range(FirstGrade, Grades).Select(i => rising[i] - rising[i - 1]).ToList();
        var (lowest, highest) = (shares.FindIndex(share => share > 0), shares.FindLastIndex(share => share > 0));
        // Those shares give lowest 1, highest 3 and share 20. A single grade counts as 100
        // whatever its step. With no positive step both searches give -1, which also ends in grade
        // 0 with 100, and shares[-1] isn't read.
        return (Math.Max(lowest, 0), Math.Max(highest, 0), lowest == highest ? 100 : shares[highest]);
    }
}
