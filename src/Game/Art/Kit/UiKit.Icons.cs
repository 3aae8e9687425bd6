namespace Ostrelle.Game.Art;

public static partial class UiKit
{
    static void RegisterIcons()
    {
        foreach (var name in Icons.Names)
            Icon("icon/" + name, name);

        for (var i = 0; i < GradeArt.Names.Length; i++)
        {
            var grade = i;
            Add("grade_" + GradeArt.Names[i], 48, 48, (c, w, h) => GradeArt.Paint(c, w, h, grade), 16);
        }

        for (var i = 0; i < AvatarArt.Count; i++)
        {
            var number = i;
            Add($"avatar/{i}", 56, 56, (c, w, h) => AvatarArt.Paint(c, w, h, number, false), 4);
            Add($"avatar/{i}/own", 56, 56, (c, w, h) => AvatarArt.Paint(c, w, h, number, true), 4);
        }
        Add("avatar/none", 56, 56, AvatarArt.Nobody, 4);
    }

    static void Icon(string name, string icon) =>
        Add(name, 58, 58, (canvas, width, height) => IconPainter.Paint(canvas, width, height, Icons.Find(icon)!), 3);
}
