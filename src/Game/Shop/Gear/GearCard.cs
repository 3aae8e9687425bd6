/*
 * Brings rods, lines, lures and reels into one form and draws them as cards for a CardRow. The Of
 * methods gather id, model, name and stars, and Build lays out the card from these. ShowGear draws
 * just the picture and is used by EquipmentSlot as well; it tells the kind of gear from the range
 * its id lies in.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A piece of gear as its card shows it.</summary>
public sealed record GearCard(int Id, string Model, string Name, int Stars)
{
    static readonly Vector3 RodAngle = new(0, 0, 35);
    /// <summary>
    /// One background per number of stars, from 0 up.
    /// </summary>
    static readonly string[] Waters = ["showcase/sky", "showcase/sea", "showcase/leaf", "showcase/grape", "showcase/sun", "showcase/coral"];

    public static GearCard Of(RodData rod) => new(rod.id, rod.abPrefabPath, rod.RodName_lang, rod.RodGrade);
    public static GearCard Of(LineData line) => new(line.id, line.abPrefabPath, line.LineName_lang, line.LineGrade);
    public static GearCard Of(LureData lure) => new(lure.id, lure.abPrefabPath, lure.LureName_lang, lure.LureGrade);
    /// <summary>
    /// Reels have no model path and no grade, so their card gets the first background and no stars.
    /// </summary>
    public static GearCard Of(ReelData reel) => new(reel.id, "", reel.ReelName_lang, 0);

    public void Build(SceneObject row, int place)
    {
        // CardRow works out positions as child index times Pitch, so cards have to be added in the
        // order of place, starting at 0.
        var card = row.Area($"item_{place:D2}_{Id}", (place * CardRow.Pitch, 0), 352, 375).Object;
        card.Sprite("Card", "card/selected", default, 352, 375);
        // Grades beyond the list take its last picture: 7 stars give index 5.
        card.Sprite("Water", Waters[Math.Clamp(Stars, 0, Waters.Length - 1)], (0, 68), 328, 214);
        ShowGear(card, Id, Model, (0, 68), 322, 208);
        card.Label("Name", Name, (0, -64), TextStyles.Head, 320);
        if (Stars > 0)
            card.Stars("Stars", (0, -94), 26).Show(Stars);
    }

    /// <summary>Rods are long and thin: only the lower part with the handle and the reel is shown, cut at the rectangle's edge.</summary>
    public static void ShowGear(SceneObject parent, int id, string model, (float X, float Y) at, float width, float height)
    {
        // Reels have the highest ids and are drawn from their number alone, FirstReel being 0.
        if (id >= GearRules.FirstReel)
        {
            parent.Reel("Model", id - GearRules.FirstReel, at, height * 0.92f);
            return;
        }
        var frame = parent.Group("Frame", at).Add<Panel>();
        (frame.Clips, frame.ClipSize) = (true, new(width, height));
        var isRod = id < GearRules.FirstLine;
        // A rod's view is moved up and to the right, so its lower end comes into the frame: on a
        // card of 322 by 208 by 161 and 124.8.
        var view = frame.Object.Group("Model", isRod ? (width * 0.5f, height * 0.6f) : default).Add<ModelView>();
        // At 2.3 times the frame most of a rod lies outside and is clipped; other gear fits with a
        // small margin.
        var size = isRod ? 2.3f : 0.94f;
        view.SetSize(width * size, height * size);
        (view.Model, view.Rotation) = (model, isRod ? RodAngle : default);
    }
}
