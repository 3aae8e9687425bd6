using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Presents a caught fish step by step.</summary>
public sealed partial class Tween_Result_Fish : Component
{
    /// <summary>Covers the lift's end in white.</summary>
    public void WhiteOut() { }
    public void SetShowFaceCamera(bool show) { }
}
