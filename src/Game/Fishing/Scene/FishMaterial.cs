using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Switches a fish model between its own look and the dark shape of a fish not caught yet.</summary>
public sealed class FishMaterial : Component
{
    const int Shadow = 2;

    public void SetMatrialType(int type)
    {
        foreach (var shown in Object.AllInChildren<ModelRenderer>(includeHidden: true))
            shown.Silhouette = type == Shadow;
    }
}
