using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>How full the fever is.</summary>
public sealed partial class FeverGauge : Component
{
    public void SetValue(float _value) { }
    public void SetChangeValue(float toValue) { }
}
