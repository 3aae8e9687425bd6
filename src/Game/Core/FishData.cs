using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One particular fish: on the hook, in a preview, in a tank.</summary>
public sealed class FishData : Component
{
    public int id, index;

    /// <summary>For a hooked fish, the grade chosen for this catch.</summary>
    public int level;
    public float str, ccStr, hp, baseSize, priceRatio, recover, speed, guard;
    public float scale = 0.4f;
    public SceneObject? prefabObject;

    /// <summary>The stamina it was hooked with.</summary>
    public float fullHp;
    public string prefabPath = "";
    public int dailyRType, dailyRValue;
    public int map1, map2;

    public float Size { get; set; }
    public float Power { get; set; }
    public string Fishname => Texts.getFishName(id);

    public void CloneData(FishData clone)
    {
        (clone.id, clone.index, clone.level) = (id, index, level);
        (clone.str, clone.ccStr, clone.hp, clone.fullHp) = (str, ccStr, hp, fullHp);
        (clone.baseSize, clone.priceRatio, clone.Size) = (baseSize, priceRatio, Size);
        (clone.recover, clone.speed, clone.guard, clone.scale) = (recover, speed, guard, scale);
        clone.prefabObject = prefabObject;
    }
}
