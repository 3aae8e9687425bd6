using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Moves the lure's holder: hanging, flying, on the water, lifted out with the catch.</summary>
public sealed partial class lureControl : Component
{
    const float FlightTime = 2.1f;

    bool bShot;
    float shotTimer;

    public SceneObject rodEdge = null!;
    public SceneObject? lureObject;

    /// <summary>The lure met a bound of the water; the fish turns round.</summary>
    public bool LureCollision { get; set; }

    public void Cast() => (bShot, shotTimer) = (true, 0);
    public void InitLurePosition() { }
    public void ResetLurePos() { }

    /// <summary>Puts the lure where the present distance has it, and aside by <paramref name="dirv"/> when a fish (<paramref name="dir"/> 1 or 2) pulls.</summary>
    public void SetLurePosition(int dir, float dirv)
    {
        if (dir < 1)
            return;
        var x = Object.Position.X + dirv;
        LureCollision |= x is < -4 or > 4;
        Object.Position = Object.Position with { X = Math.Clamp(x, -4, 4) };
    }

    public override void FixedUpdate()
    {
        if (!bShot || (shotTimer += GameTime.Delta) <= FlightTime)
            return;
        bShot = false;
        StateManager.Instance!.ChangeState(eState.Lure);
    }
}
