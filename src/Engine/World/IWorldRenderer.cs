using System.Collections;
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>A way to draw the world: one for graphics cards, one for machines whose processor must draw.</summary>
interface IWorldRenderer
{
    /// <summary>What it wants made before a landscape is first seen, a piece in each step; less when it is built for one picture alone.</summary>
    IEnumerator Prepare(Landscape place, LandscapeShot? only);

    /// <summary>Gives back what it made for a landscape.</summary>
    void Forget(Landscape place);

    /// <summary>No camera is on: what only pictures need can go.</summary>
    void Rest() { }

    void Draw(in WorldPicture wanted);
}

/// <summary>What is to be drawn: a camera's view of a landscape and the things in it.</summary>
readonly ref struct WorldPicture
{
    public required ViewPoint View { get; init; }
    public required Vector3 Eye { get; init; }
    public required float Seconds { get; init; }
    public required ReadOnlySpan<WorldThing> Things { get; init; }
    public Landscape? Landscape { get; init; }
    public ReadOnlySpan<LandscapeView.Ring> Rings { get; init; }

    /// <summary>The landscape is blurred, things on it are not.</summary>
    public bool Soft { get; init; }

    public void DrawThings(in WorldRound round)
    {
        foreach (var thing in Things)
            thing.Try(round, static (thing, round) => thing.Draw(round));
    }
}
