using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A component that cameras draw in the 3D world.</summary>
public abstract class WorldThing : Component
{
    /// <summary>Draws itself in one of the picture's rounds.</summary>
    internal abstract void Draw(in WorldRound round);

    /// <summary>Says where in the picture it will be.</summary>
    internal abstract void Touch(TouchedParts parts);

    /// <summary>Spray, shadows and lines fade out towards their edges and need no smoothing.</summary>
    internal virtual bool HasSoftEdges => true;

    /// <summary>For all that drawing asks of it: what fails is off from then on, and the world around it is drawn.</summary>
    internal void Try<TWith>(TWith with, Action<WorldThing, TWith> call) where TWith : allows ref struct
    {
        if (Enabled && !Guard.Run(this, with, call))
            Enabled = false;
    }
}

/// <summary>One round over all things of a picture: first what is solid, then what is see-through.</summary>
readonly ref struct WorldRound(ModelPainter painter, bool seeThrough, Vector3 eye)
{
    public ModelPainter Painter => painter;
    public bool SeeThrough => seeThrough;

    /// <summary>The viewer's place in the game's world.</summary>
    public Vector3 Eye => eye;
}
