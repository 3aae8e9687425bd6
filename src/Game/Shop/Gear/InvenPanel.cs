using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>What the gear screen tells about the chosen piece of one kind, and what can be done with it.</summary>
public abstract class InvenPanel : Component
{
    /// <summary>Why a piece can't be used: its hint lies on its card.</summary>
    public enum Lock { None, Level, Stage, Draw }

    public int m_iSelectedIndex { get; private set; }

    /// <summary>Does the work that this panel asks for.</summary>
    public ShopInven Screen = null!;

    /// <summary>Lies on the chosen card and moves with it.</summary>
    public Widget OnCard = null!;

    // what stands there for a piece of one's own, and for others
    public SceneObject goExistGrp = null!, goNoneExistGrp = null!;
    public SceneObject goEquipGrp = null!, goEquippedGrp = null!;
    public IconText labLock = null!;

    /// <summary>Plays when a piece is taken into use.</summary>
    public SceneObject Tween_Equip_grp = null!;

    protected static Player Player => Player.Instance;
    protected static Inventory Inventory => Player.Instance.inventory;

    /// <summary>The kind as the server counts them: rods, lines, lures, reels.</summary>
    public abstract int Kind { get; }

    /// <summary>All there are, in the order of their list.</summary>
    public abstract IReadOnlyList<GearCard> Cards { get; }
    public abstract int EquippedIndex { get; }

    /// <summary>The server's row of the chosen piece.</summary>
    protected abstract long Row { get; }

    public void ChangeSelectItem(int idx, bool force_change)
    {
        if (idx == m_iSelectedIndex && !force_change || idx < 0 || idx >= Cards.Count)
            return;
        if (idx != m_iSelectedIndex)
            Tween_Equip_grp.SetActive(false);
        m_iSelectedIndex = idx;
        var isOwned = Row > 0;
        goExistGrp.SetActive(isOwned);
        goNoneExistGrp.SetActive(!isOwned);
        SetLock(isOwned ? default : Missing);
        ShowItem();
        ShowEquipped();
    }

    /// <summary>The chosen piece is used from now on; the server hears of it.</summary>
    public void EquipSelected()
    {
        Equip();
        Server.Equip_change(Kind, Row);
        ChangeSelectItem(m_iSelectedIndex, true);
        Tween_Equip_grp.SetActive(true);
    }

    /// <summary>The chosen card has moved so far from the middle.</summary>
    public void FollowCard(float offset)
    {
        OnCard.Object.LocalPosition = OnCard.Object.LocalPosition with { X = offset };
        OnCard.Alpha = 1 - MathF.Min(2 * MathF.Abs(offset) / CardRow.Pitch, 1);
    }

    protected abstract void ShowItem();
    protected abstract void Equip();

    /// <summary>What stands between the player and a piece that isn't theirs: the level or stage, where one is asked for.</summary>
    protected abstract (Lock Reason, int Number) Missing { get; }

    void ShowEquipped()
    {
        var isEquipped = Row > 0 && m_iSelectedIndex == EquippedIndex;
        goEquipGrp.SetActive(!isEquipped);
        goEquippedGrp.SetActive(isEquipped);
    }

    void SetLock((Lock Reason, int Number) missing)
    {
        var (reason, number) = missing;
        labLock.Object.Parent!.SetActive(reason != Lock.None && Screen.ShowsLocks);
        labLock.Icon.Name = reason == Lock.Draw ? "icon/gotcha" : "icon/lock";
        labLock.Text = reason switch
        {
            Lock.Level => $"{Texts.GetLevel()} {number}",
            Lock.Stage => Texts.GetRoadAdd(23).Replace("@", $"{number}"),
            _ => Texts.GetStore_Equip(22),
        };
    }
}
