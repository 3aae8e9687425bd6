using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Trembles about its place.</summary>
public sealed class VFX_Shake : Component
{
    const float StillUpTo = 0.7f, Strength = 30;

    Vector3 _InitPos;

    /// <summary>How far it may stray.</summary>
    public float _ShakeValue { get; private set; }

    public override void Created() => _InitPos = Object.LocalPosition;

    /// <summary>From 0 to 1; only the last third trembles.</summary>
    public void SetShakeVal(float val) => Shake((val - StillUpTo) * Strength);

    public void Shake(float reach)
    {
        if (reach <= 0)
            ResetShakeVal();
        else
            _ShakeValue = reach;
    }

    /// <summary>At rest it stands exactly where it was.</summary>
    public void ResetShakeVal()
    {
        if (_ShakeValue == 0)
            return;
        _ShakeValue = 0;
        Object.LocalPosition = _InitPos;
    }

    public override void Update()
    {
        if (_ShakeValue <= 0)
            return;
        var (sin, cos) = MathF.SinCos(MathF.Tau * Random.Shared.NextSingle());
        Object.LocalPosition = _InitPos + new Vector3(cos, sin, 0) * (_ShakeValue * MathF.Sqrt(Random.Shared.NextSingle()));
    }
}
