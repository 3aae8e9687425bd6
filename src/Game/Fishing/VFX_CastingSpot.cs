using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One of the five places on the water that a cast can hit; two of them carry a bonus.</summary>
public sealed class VFX_CastingSpot : Component
{
    /// <summary>Its usual look, and the one under the pointer.</summary>
    public SceneObject _SpotCircle_grp = null!, _SpotCircleOn_grp = null!;
    public Sprite _LabelFrame_Sprite = null!;

    /// <summary>The grade that bites more often, 0 to 6.</summary>
    public int BonusKind { get; private set; }
    public bool IsBonus { get; set; }

    public override void Created()
    {
        SetSpotPos(false);
        _LabelFrame_Sprite.Object.SetActive(false);
    }

    public void SetSpotPos(bool flag)
    {
        _SpotCircle_grp.SetActive(!flag);
        _SpotCircleOn_grp.SetActive(flag);
    }

    public void BonusOnOff() => _LabelFrame_Sprite.Object.SetActive(IsBonus);
    public void SetActive(bool flag) => Object.SetActive(flag);

    public void SetInfo(int kind)
    {
        BonusKind = kind;
        _LabelFrame_Sprite.Name = $"cs_icon{kind}";
    }
}
